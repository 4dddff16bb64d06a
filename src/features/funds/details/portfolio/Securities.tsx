import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import type { SchemeHolding } from '#/bank/funds/fundQueries';
import { ClickableText } from '#/components/global/buttons/ClickableText';
import { SimpleDataTable } from '#/components/global/lists/SimpleDataTable';
import { BottomSheetModal } from '#/components/global/sheets/BottomSheetModal';
import { Text } from '#/components/global/Text';
import { testIds } from '#/components/global/testIds';
import { scale } from '#/components/global/theme/scale';
import { spacing } from '#/components/global/theme/spacing';
import { toFixedNumber } from '#/core/money/money';
import { InstrumentTypeIcon } from '#/icons';
import { OTHERS } from '../../slices';
import { SectionCard } from '../SectionCard';

const ids = testIds.fundDetailsFlow.fund_details_securites;

const SHOWN_ON_CARD = 5;

interface SecuritiesProps {
  /** The largest first. */
  holdings: SchemeHolding[];
  effectiveDate: string;
}

/** The fund's largest holdings, and all of them in a sheet. */
export function Securities({ holdings, effectiveDate }: SecuritiesProps) {
  const { t } = useTranslation();
  const [isOpen, setIsOpen] = useState(false);
  return (
    <SectionCard
      Icon={InstrumentTypeIcon}
      title={t('fund_details.securities')}
      note={t('fund_details.top_5')}
      subTitle={effectiveDate}
      titleKey={ids.fund_details_securities}
      subTitleKey={ids.fund_details_securities_date}
    >
      <SecuritiesDataTable data={holdings.slice(0, SHOWN_ON_CARD)} />
      {holdings.length > SHOWN_ON_CARD && (
        <ClickableText
          variant="text14SB"
          color="primaryColor"
          textAlign="center"
          containerStyle={styles.link}
          onPress={() => setIsOpen(true)}
        >
          {t('fund_details.view_all_securities_exposure')}
        </ClickableText>
      )}
      <BottomSheetModal
        visible={isOpen}
        snapPoints={['90%']}
        isVisibileModalOverlyTitle
        onDismiss={() => setIsOpen(false)}
      >
        <Text accessibilityRole="header" variant="text18SB" color="primaryText" padding="spacing20">
          {t('fund_details.securities')}
        </Text>
        <SecuritiesDataTable isBottomSheet data={holdings} />
      </BottomSheetModal>
    </SectionCard>
  );
}

const percent = ({ securityExposure: weight }: SchemeHolding) =>
  weight ? `${toFixedNumber(weight, 2)}%` : '0%';

const assetOf = ({ childAssetName: name }: SchemeHolding) =>
  name?.toLowerCase() === OTHERS.toLowerCase() ? 'Other' : name;

function SecuritiesDataTable({ data, isBottomSheet }: { data: SchemeHolding[]; isBottomSheet?: boolean }) {
  const { t } = useTranslation();
  return (
    <SimpleDataTable
      data={data}
      columns={['childInstrumentName', 'childAssetName', 'securityExposure']}
      columnWidth={{ childInstrumentName: '50%', childAssetName: '26%', securityExposure: '20%' }}
      columnGap="2%"
      headerFormatters={{
        childInstrumentName: t('fund_details.instrument'),
        childAssetName: t('fund_details.asset'),
        securityExposure: t('fund_details.weight_percentage'),
      }}
      dataFormatters={{ childAssetName: assetOf, securityExposure: percent }}
      textNoOfLines={1}
      textVariant={isBottomSheet ? 'text14' : 'text12'}
      virtualized={isBottomSheet}
      modalTestKey={isBottomSheet ? ids.fund_details_securities_modal : ids.fund_details_securities}
      headerContainerStyle={[styles.row, isBottomSheet && styles.inSheet]}
      rowContainerStyle={[styles.row, isBottomSheet && styles.inSheet]}
    />
  );
}

const styles = StyleSheet.create({
  row: { padding: scale(8) },
  inSheet: { paddingVertical: scale(12), paddingHorizontal: spacing.spacing20 },
  link: { alignSelf: 'center', marginTop: spacing.spacing12 },
});
