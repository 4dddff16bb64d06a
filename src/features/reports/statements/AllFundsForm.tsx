import { type ReactNode, useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { Box } from '#/components/global/Box';
import { PageHeader } from '#/components/global/bars/PageHeader';
import { Button } from '#/components/global/buttons/Button';
import { DropDownControl } from '#/components/global/fields/DropDownControl';
import { ScreenFrame } from '#/components/global/layout/ScreenFrame';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { colors } from '#/components/global/theme/colors';
import { scale } from '#/components/global/theme/scale';
import { borderRadii, spacing } from '#/components/global/theme/spacing';
import { useHandleAdobeEvents } from '#/core/analytics/analytics';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import { cacheService } from '#/core/cache';
import { CG_STATEMENT_KEYS } from '#/core/cacheKeys';
import type { TextKey } from '#/core/i18n/i18n';
import { pushOnce } from '#/core/navigation/navigation';
import { boolean } from '#/core/schema';
import { useStore } from '#/core/store';
import { CloseIcon, MFCentralCapitalGainHistoryIconWhite } from '#/icons';
import { financialYearOf, nameOfYear } from '../financialYears';
import { StatementChoice } from './StatementChoice';

const ids = testIds.reportsFlow.reportCapitalGain;
const { pages, cta } = analyticsKeys;

/** MF Central has statements for this financial year and the two before. */
const YEARS_BACK = [0, 1, 2];

const openHistory = () => pushOnce('reports', { screen: 'mf_central_cg_history' });

interface AllFundsFormProps {
  title: TextKey;
  /** Shown above the form. */
  children: ReactNode;
  isRequesting: boolean;
  onRequest: (year: number) => void;
  /** The chosen financial year: 0 is the current one. */
  yearsBack: number;
  setYearsBack: (yearsBack: number) => void;
  isChoosing: boolean;
  setIsChoosing: (isOpen: boolean) => void;
}

/** Requests the statement of a financial year from MF Central. It covers all funds, wherever they are held. */
export function AllFundsForm({
  title,
  children,
  isRequesting,
  onRequest,
  yearsBack,
  setYearsBack,
  isChoosing,
  setIsChoosing,
}: AllFundsFormProps) {
  const { t } = useTranslation();
  const { handleClickEvent } = useHandleAdobeEvents(pages.Report_Details_selection_Capital_Gain);
  const thisYear = financialYearOf();
  const year = thisYear - yearsBack;
  const isInProgress = useStore(state => Boolean(state.bgDownloadDataCG.downloadData[year]?.isDownloading));

  const download = () => {
    handleClickEvent(cta.Continue);
    onRequest(year);
  };
  return (
    <>
      <ScreenFrame
        header={
          <PageHeader
            title={t(title)}
            suffix={
              <MFCentralCapitalGainHistoryIconWhite accessibilityLabel={t('reports.download_history')} />
            }
            onPressSuffix={openHistory}
          />
        }
        footer={
          <>
            {isInProgress && (
              <Text
                variant="text12"
                color="greyText"
                textAlign="center"
                {...testID(ids.report_capital_gain_bottom_text)}
              >
                {t('reports.download_in_progress_message')}
              </Text>
            )}
            <Button
              label={t('common.download')}
              disabled={isInProgress}
              isLoading={isRequesting}
              onPress={download}
              buttonKey={ids.report_capital_gain_continue_btn}
            />
          </>
        }
      >
        <HistoryTip />
        {children}
        <Text
          variant="text16SB"
          color="primaryText"
          marginBottom="spacing12"
          {...testID(ids.mf_capital_gain_title_select_tenure)}
        >
          {t('reports.select_tenure')}
        </Text>
        <DropDownControl value={nameOfYear(year, t)} onPress={() => setIsChoosing(true)} />
        {yearsBack === 0 && (
          <Text
            variant="text12"
            color="greyText"
            marginTop="spacing8"
            {...testID(ids.mf_capital_gain_selected_duration)}
          >
            {t('reports.from_date', { year })}
          </Text>
        )}
      </ScreenFrame>
      <StatementChoice
        isVisible={isChoosing}
        title={t('reports.select_tenure')}
        options={YEARS_BACK.map(back => nameOfYear(thisYear - back, t))}
        chosen={yearsBack + 1}
        onSave={chosen => {
          setYearsBack(chosen - 1);
          setIsChoosing(false);
        }}
        onClose={() => setIsChoosing(false)}
        link={{
          label: t('reports.access_old_statment'),
          onPress: () => {
            setIsChoosing(false);
            openHistory();
          },
          testId: ids.statement_tenure_selection_modal_history_clickable_text,
        }}
        page={pages.capital_gain_statement_tenure_page}
        ids={{
          title: ids.statement_tenure_selection_title,
          option: ids.statement_tenure_selection_radio_btn,
          cancel: ids.statement_tenure_selection_cancel_btn,
          done: ids.statement_tenure_selection_done_btn,
        }}
      />
    </>
  );
}

/** A tooltip for the history button. It is shown until the customer has closed it once. */
function HistoryTip() {
  const { t } = useTranslation();
  const [isShown, setIsShown] = useState(false);
  useEffect(() => {
    cacheService.get(CG_STATEMENT_KEYS.TOOL_TIP_CLOSED, boolean).then(isNew => setIsShown(isNew === true));
  }, []);
  const close = () => {
    setIsShown(false);
    cacheService.set(CG_STATEMENT_KEYS.TOOL_TIP_CLOSED, false);
  };
  if (!isShown) return null;
  return (
    <Box style={styles.tip}>
      <Box style={styles.arrow} />
      <Text variant="text12M" color="whiteText" flex={1}>
        {t('reports.mf_central_history_tooltip')}
      </Text>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={t('common.close')}
        hitSlop={12}
        onPress={close}
        {...testID(ids.mf_central_close_tooltip_btn)}
      >
        <CloseIcon />
      </TouchableOpacity>
    </Box>
  );
}

const styles = StyleSheet.create({
  tip: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: scale(12),
    marginBottom: spacing.spacing20,
    padding: spacing.spacing12,
    borderRadius: borderRadii.radius12,
    backgroundColor: colors.homeIconColor,
  },
  arrow: {
    position: 'absolute',
    top: -scale(8),
    right: scale(8),
    borderWidth: scale(8),
    borderTopWidth: 0,
    borderColor: colors.transparent,
    borderBottomColor: colors.homeIconColor,
  },
});
