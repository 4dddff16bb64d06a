import { LinearGradient } from 'expo-linear-gradient';
import { useTranslation } from 'react-i18next';
import { StyleSheet, TouchableOpacity, type ViewProps } from 'react-native';
import { useHandleAdobeEvents } from '#/core/analytics/analytics';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import { STATEMENT_DOWNLOAD_STATUS } from '#/core/constants';
import { pushOnce } from '#/core/navigation/navigation';
import { CapitalGainModalIcon, CloseIcon, StatementReadyIcon } from '#/icons';
import { Box } from '../Box';
import { Button } from '../buttons/Button';
import { Text } from '../Text';
import testID from '../testID';
import { testIds } from '../testIds';
import { colors } from '../theme/colors';
import { scaleByWidth } from '../theme/scale';
import { borderRadii, spacing } from '../theme/spacing';

const ids = testIds.capital_gain_feature;
const { pages, cta } = analyticsKeys;

interface CapitalGainFeatureModalProps extends Pick<ViewProps, 'onLayout'> {
  isVisible: boolean;
  /**
   * Called however the card is closed. Receives whether the card stays, whether the customer opened the statement, and
   * which of the two cards it was.
   */
  capitalGainPopupCallback: (
    staysVisible: boolean,
    isExplored: boolean,
    isStatementDownloaded: boolean,
  ) => void;
  /** True: a statement is ready. False: announces that capital-gains statements are available. */
  isStatementDownloaded?: boolean;
  /** The statement is about to open. */
  isOpening?: boolean;
  popupShowingForTenure?: string;
  /** The period, as customers read it. */
  tenureName?: string;
  /** The URL of the ready statement, or the status for one without data. */
  mfCentralReportURL?: string;
  setPopupShowingForTenure?: (tenure: string) => void;
  setMFCentralReportURL?: (url: string) => void;
}

/** The small card above the tabs that leads to the capital-gains statement. */
export function CapitalGainFeatureModal({
  isVisible,
  capitalGainPopupCallback,
  isStatementDownloaded = false,
  isOpening,
  popupShowingForTenure,
  tenureName = popupShowingForTenure,
  mfCentralReportURL,
  setPopupShowingForTenure,
  setMFCentralReportURL,
  onLayout,
}: CapitalGainFeatureModalProps) {
  const { t } = useTranslation();
  const { handleClickEvent } = useHandleAdobeEvents(pages.capital_gain_feature_popup_page);

  const close = () => {
    handleClickEvent(cta.capital_gain_feature_popup_close);
    capitalGainPopupCallback(false, false, isStatementDownloaded);
  };
  const explore = () => {
    capitalGainPopupCallback(!isVisible, true, isStatementDownloaded);
    handleClickEvent(cta.capital_gain_feature_popup_explore);
    // The caller opens the ready statement itself.
    const hasNoData = mfCentralReportURL === STATEMENT_DOWNLOAD_STATUS.STATUS_GENERATION_NO_DATA;
    if (hasNoData || !isStatementDownloaded) {
      pushOnce('reports', {
        screen: 'mf_central_cg_statment',
        params: { tenureForViewReport: popupShowingForTenure },
      });
    }
    setMFCentralReportURL?.('');
    setPopupShowingForTenure?.('');
  };
  return (
    <LinearGradient
      colors={[colors.homeIconColor, colors.capitalgainBannerColor]}
      style={styles.card}
      onLayout={onLayout}
    >
      <Box flexDirection="row" justifyContent="space-between" alignItems="flex-start">
        {isStatementDownloaded ? <StatementReadyIcon /> : <CapitalGainModalIcon />}
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={t('common.close')}
          hitSlop={12}
          onPress={close}
          {...testID(ids.close_btn)}
        >
          <CloseIcon />
        </TouchableOpacity>
      </Box>
      <Text
        variant="text12SemiBold"
        color="whiteText"
        numberOfLines={2}
        marginTop="spacing12"
        {...testID(ids.feature_title_text)}
      >
        {t('common.explore_capital_gain_statement_feature_title')}
      </Text>
      <Text
        variant="text12Medium"
        color="whiteText"
        marginTop="spacing4"
        marginBottom="spacing12"
        {...testID(ids.capital_gain_statement_feature_desc)}
      >
        {isStatementDownloaded
          ? t('common.open_downloaded_mf_central_desc', { duration: tenureName })
          : t('common.explore_capital_gain_statement_feature_desc')}
      </Text>
      <Button
        type="outlined"
        size="xs"
        bgColor={colors.whiteText}
        label={t(isStatementDownloaded ? 'common.open_now_report' : 'common.explore_btn')}
        isLoading={isOpening}
        onPress={explore}
        buttonKey={ids.explore_btn}
        style={styles.button}
      />
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    zIndex: 4,
    left: spacing.spacing20,
    bottom: spacing.spacing56,
    width: scaleByWidth(156),
    padding: spacing.spacing16,
    borderRadius: borderRadii.radius12,
  },
  button: {
    minHeight: spacing.spacing32,
    paddingVertical: spacing.spacing4,
    // Leaves room for the spinner.
    paddingHorizontal: spacing.spacing8,
    borderRadius: borderRadii.radius16,
  },
});
