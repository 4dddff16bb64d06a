import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Box } from '#/components/global/Box';
import { TextInputField } from '#/components/global/fields/TextInputField';
import { ScreenFrame } from '#/components/global/layout/ScreenFrame';
import { ListRow } from '#/components/global/lists/ListRow';
import { PagedList } from '#/components/global/lists/PagedList';
import { NoDataFound } from '#/components/global/notices/NoDataFound';
import { QueryGate } from '#/components/global/notices/QueryGate';
import testID from '#/components/global/testID';
import { useAnnounceResultCount } from '#/core/hooks/useAnnounceResultCount';
import { useDebouncedValue } from '#/core/hooks/useDebouncedValue';
import { goBack } from '#/core/navigation/navigation';
import type { ScreenParams } from '#/core/navigation/routes';
import { schemeName, type TargetKind, useTargetSchemes } from './search';

interface SelectSchemeProps extends ScreenParams<'stp_journey', 'select_scheme'> {
  kind: TargetKind;
  rowKey?: string;
  boxKey?: string;
  fieldKey?: string;
}

/** The choice of a scheme on a page of its own. A press on one returns it, and goes back. */
export function SelectScheme({ kind, holding, onSelect, rowKey, boxKey, fieldKey }: SelectSchemeProps) {
  const { t } = useTranslation();
  const [text, setText] = useState('');
  const keyword = useDebouncedValue(text, 1000);
  const { schemes, ...list } = useTargetSchemes(kind, holding, keyword);
  useAnnounceResultCount(keyword, schemes?.length);
  return (
    <ScreenFrame isList title={t('stp.select_scheme')} background="splashBg" color="mainBackground">
      <Box padding="spacing20" {...testID(boxKey)}>
        <TextInputField
          label={t('common.search_for_scheme')}
          value={text}
          onChangeText={setText}
          autoCorrect={false}
          testId={fieldKey}
        />
      </Box>
      <QueryGate queries={[list]} data={schemes} empty={<NoDataFound message />}>
        {found => (
          <PagedList
            list={list}
            data={found}
            keyExtractor={({ instrumentId }) => String(instrumentId)}
            renderItem={({ item }) => (
              <Box paddingHorizontal="spacing20">
                <ListRow
                  title={schemeName(item)}
                  titleTestId={rowKey}
                  onPress={() => {
                    onSelect(item);
                    goBack();
                  }}
                />
              </Box>
            )}
          />
        )}
      </QueryGate>
    </ScreenFrame>
  );
}
