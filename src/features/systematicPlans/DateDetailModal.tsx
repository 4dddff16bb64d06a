import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import type { PlanKind } from '#/bank/plans/planSettings';
import type { CalendarFundRow } from '#/bank/plans/types';
import { Box } from '#/components/global/Box';
import { Button } from '#/components/global/buttons/Button';
import { Separator } from '#/components/global/layout/separators';
import { ChipListRow } from '#/components/global/lists/ChipListRow';
import { LabelValue } from '#/components/global/lists/LabelValue';
import FontIcon from '#/components/global/pictures/FontIcon';
import { ScrollableSwipeableModal } from '#/components/global/sheets/ScrollableSwipeableModal';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { getMaskedString } from '#/components/global/text/masks';
import { colors } from '#/components/global/theme/colors';
import { getScreenWidth, scale } from '#/components/global/theme/scale';
import { spacing } from '#/components/global/theme/spacing';
import { dateSuffix } from '#/core/dates/formatDate';
import { shorthandFormatterWithCurrency } from '#/core/money/money';
import { isTransfer, PLAN_TEXTS, statusText } from './planTexts';
import { SIP_TXN_STATUS_MAP } from './rules';

const ids = testIds.sipCalendar;

interface DateDetailModalProps {
  funds: CalendarFundRow[];
  day: number;
  txnType: PlanKind;
  isVisible: boolean;
  onClose: () => void;
  isAmountVisible: boolean;
}

/** The plans of one day of the month. */
export function DateDetailModal({
  funds,
  day,
  txnType,
  isVisible,
  onClose,
  isAmountVisible,
}: DateDetailModalProps) {
  const { t, i18n } = useTranslation();
  const heading = (
    <Text
      variant="text18SB"
      color="primaryText"
      marginHorizontal="spacing20"
      marginBottom="spacing16"
      {...testID(ids.date_details_title_text)}
    >
      {t('dashboard.sip_detail_title', {
        txnType: t(PLAN_TEXTS[txnType].singular),
        // Only English adds an ending to the day, such as "5th".
        sip_date: i18n.language === 'en' ? `${day}${dateSuffix(day)}` : day,
      })}
    </Text>
  );
  return (
    <ScrollableSwipeableModal
      isVisible={isVisible}
      onBackdropPress={onClose}
      onSwipeComplete={onClose}
      swipeDirection="down"
      isDraggedByTop
      fullWidth
      height={funds.length > 1 ? '85%' : '55%'}
      handleBackButton={onClose}
      header={heading}
      footer={
        <Box style={styles.footer}>
          <Button label={t('common.okay')} onPress={onClose} />
        </Box>
      }
    >
      {funds.map((fund, i) => (
        <FundRow key={i} fund={fund} position={i} txnType={txnType} isAmountVisible={isAmountVisible} />
      ))}
    </ScrollableSwipeableModal>
  );
}

interface FundRowProps {
  fund: CalendarFundRow;
  position: number;
  txnType: PlanKind;
  isAmountVisible: boolean;
}

function FundRow({ fund, position, txnType, isAmountVisible }: FundRowProps) {
  const { t } = useTranslation();
  const { fundName, toInstrumentFundName, sipType, amount, folioNumber } = fund;
  return (
    <Box style={styles.row}>
      <StatusChip status={fund.labelStatusType} txnType={txnType} />
      <Text variant="text14SB" color="primaryText" {...testID(ids.date_details_fund_name + position)}>
        {fundName}
      </Text>
      {isTransfer(sipType) && toInstrumentFundName && (
        <>
          <FontIcon name="arrow-down" size={scale(14)} color={colors.darkGrayText} />
          <Text variant="text14SB" color="primaryText" {...testID(ids.date_details_to_fund_name + position)}>
            {toInstrumentFundName}
          </Text>
        </>
      )}
      <Box flexDirection="row" marginTop="spacing4">
        <LabelValue
          label={t('sip_calendar.txnType_amount', { txnType: t(PLAN_TEXTS[txnType].singular) })}
          value={isAmountVisible ? shorthandFormatterWithCurrency(amount) : getMaskedString()}
          labelTestId={ids.date_details_amount_label + position}
          valueTestId={ids.date_details_amount_value + position}
          style={styles.amount}
        />
        <LabelValue
          label={t('common.folio_number')}
          value={folioNumber ?? t('common.new')}
          labelTestId={ids.date_details_folio_label + position}
          valueTestId={ids.date_details_folio_value + position}
          style={styles.folio}
        />
      </Box>
      <Separator />
    </Box>
  );
}

function StatusChip({ status, txnType }: { status: number; txnType: PlanKind }) {
  const { t } = useTranslation();
  const text = statusText(status, txnType, t);
  if (!text) return null;
  const statusStyle = SIP_TXN_STATUS_MAP[status as keyof typeof SIP_TXN_STATUS_MAP];
  return (
    <ChipListRow
      arrData={[text]}
      color={statusStyle.textColor}
      backgroundColor={statusStyle.backgroundColor}
      labelTestId={ids.date_details_sip_status}
    />
  );
}

const styles = StyleSheet.create({
  row: { gap: scale(6), marginHorizontal: spacing.spacing20 },
  footer: { marginHorizontal: spacing.spacing20, paddingTop: scale(12) },
  // Keeps the folios aligned, even with long amounts.
  amount: { minWidth: getScreenWidth(30) - spacing.spacing20, maxWidth: '60%', paddingRight: scale(12) },
  folio: { flex: 1 },
});
