import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { Box } from '#/components/global/Box';
import { CollapsibleHeading } from '#/components/global/buttons/CollapsibleHeading';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { colors } from '#/components/global/theme/colors';
import { borderRadii, spacing } from '#/components/global/theme/spacing';
import { useHandleAdobeEvents } from '#/core/analytics/analytics';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import { DynamicMessage } from './DynamicMessage';
import { sendVote } from './sendVote';
import type { FaqEntry } from './types';

const ids = testIds.chatBotKey;
const { pages, cta } = analyticsKeys;

interface QuestionAnswerAccordionProps {
  data: FaqEntry[];
  message?: string;
}

/** Questions with collapsible answers, of which only one is open at a time. */
export function QuestionAnswerAccordion({ data, message }: QuestionAnswerAccordionProps) {
  const [activeIndex, setActiveIndex] = useState<number>();
  return (
    <Box>
      {data.map((item, index) => (
        <Question
          key={index}
          item={item}
          index={index}
          isOpen={index === activeIndex}
          onToggle={() => setActiveIndex(index === activeIndex ? undefined : index)}
        />
      ))}
      {message && <DynamicMessage message={message} />}
    </Box>
  );
}

interface QuestionProps {
  item: FaqEntry;
  index: number;
  isOpen: boolean;
  onToggle: () => void;
}

function Question({ item, index, isOpen, onToggle }: QuestionProps) {
  const { t } = useTranslation();
  const { handleClickEvent } = useHandleAdobeEvents(pages.need_help_find_answers);
  const [vote, setVote] = useState<'sent' | 'accepted'>();
  const id = item.master_question_id;

  const submit = async (hasHelped: boolean) => {
    handleClickEvent(cta.LIKE_DISLIKE);
    if (id === undefined) return;
    setVote('sent');
    const isAccepted = await sendVote(id, hasHelped);
    setVote(isAccepted ? 'accepted' : undefined);
  };
  return (
    <Box style={styles.card}>
      <CollapsibleHeading
        isOpen={isOpen}
        onPress={onToggle}
        style={styles.question}
        {...testID(`${ids.chat_bot_question_btn}_${index}`)}
      >
        <Text
          variant="text14SB"
          color="primaryText"
          flex={1}
          {...testID(`${ids.chat_bot_question}_${index}`)}
        >
          {item.question || t('errors.NoQuestionAvailable')}
        </Text>
      </CollapsibleHeading>
      {isOpen && (
        <Box style={styles.answer}>
          <Text variant="text14" color="infoText" {...testID(`${ids.chat_bot_answer}_${index}`)}>
            {item.answer || t('errors.NoAnswerAvailable')}
          </Text>
          <Box style={styles.votes}>
            {(['👍', '👎'] as const).map(emoji => (
              <TouchableOpacity
                key={emoji}
                accessibilityRole="button"
                disabled={vote !== undefined}
                hitSlop={6}
                onPress={() => submit(emoji === '👍')}
                style={[styles.vote, vote === 'accepted' && styles.accepted]}
                {...testID(`${ids.chat_bot_feedback_btn}_${index}`)}
              >
                <Text
                  variant="text14"
                  color={vote === 'accepted' ? 'greyText' : 'primaryColor'}
                  {...testID(`${ids.chat_bot_feedback}_${index}`)}
                >
                  {emoji}
                </Text>
              </TouchableOpacity>
            ))}
          </Box>
        </Box>
      )}
    </Box>
  );
}

const styles = StyleSheet.create({
  card: { borderBottomWidth: 1, borderColor: colors.separatorColor },
  question: { paddingVertical: spacing.spacing16 },
  answer: { gap: spacing.spacing12, paddingBottom: spacing.spacing16 },
  votes: { flexDirection: 'row', gap: spacing.spacing12 },
  vote: {
    paddingHorizontal: spacing.spacing14,
    paddingVertical: spacing.spacing6,
    borderWidth: 1,
    borderColor: colors.primaryColor,
    borderRadius: borderRadii.radius20,
  },
  accepted: { borderColor: colors.greyText, opacity: 0.5 },
});
