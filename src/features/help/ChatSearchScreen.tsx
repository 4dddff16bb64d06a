import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { PageNavBar } from '#/components/global/bars/PageNavBar';
import { ScreenFrame } from '#/components/global/layout/ScreenFrame';
import { NoDataFound } from '#/components/global/notices/NoDataFound';
import { QueryGate } from '#/components/global/notices/QueryGate';
import { usePageLoadPerVisit } from '#/core/analytics/analytics';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import { useDebouncedValue } from '#/core/hooks/useDebouncedValue';
import { sanitizeInput } from './faqText';
import { QuestionAnswerAccordion } from './QuestionAnswerAccordion';
import { useFaqSearch, useGetChatQuestions } from './queries';
import { SearchBar } from './SearchBar';

const { pages, cta } = analyticsKeys;
const SEARCH_DELAY = 1000;

/** Frequently asked questions (FAQ), with a search. */
export function ChatSearchScreen() {
  const { t } = useTranslation();
  const { handleClickEvent } = usePageLoadPerVisit(pages.need_help_find_answers);
  const [query, setQuery] = useState('');
  const debounced = useDebouncedValue(query, SEARCH_DELAY);

  const change = (text: string) => {
    const sanitized = sanitizeInput(text);
    setQuery(sanitized.trim() ? sanitized : '');
  };
  const clear = () => {
    handleClickEvent(cta.CLEAR_SEARCH_BOX);
    setQuery('');
  };
  return (
    <ScreenFrame
      header={
        <>
          <PageNavBar
            title={t('chatBot.need_help_find_answer')}
            background="primaryColorDark"
            color="whiteText"
          />
          <SearchBar query={query} onQueryChange={change} onClear={clear} />
        </>
      }
    >
      {query ? <SearchResults searched={debounced === query ? query : ''} /> : <DefaultQuestions />}
    </ScreenFrame>
  );
}

function DefaultQuestions() {
  const { data, ...load } = useGetChatQuestions();
  return (
    <QueryGate queries={[load]} data={data}>
      {reply => <QuestionAnswerAccordion data={reply.data} />}
    </QueryGate>
  );
}

/** Shows nothing while the customer types: the results would belong to an earlier text. */
function SearchResults({ searched }: { searched: string }) {
  const { data, isWanted, ...load } = useFaqSearch(searched);
  if (!isWanted) return null;
  return (
    <QueryGate queries={[load]} data={data}>
      {({ success, data: found, default_message }) =>
        success && found?.qna_output?.length ? (
          <QuestionAnswerAccordion key={searched} data={found.qna_output} message={default_message} />
        ) : (
          <NoDataFound message dynamicMessage="errors.NoSuggestionFound" />
        )
      }
    </QueryGate>
  );
}
