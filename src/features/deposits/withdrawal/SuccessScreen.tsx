import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Box } from '#/components/global/Box';
import { useBackButton } from '#/components/global/bars/useBackButton';
import { Button } from '#/components/global/buttons/Button';
import { ScreenFrame } from '#/components/global/layout/ScreenFrame';
import { LabelValue } from '#/components/global/lists/LabelValue';
import { Note } from '#/components/global/notices/Note';
import FontIcon from '#/components/global/pictures/FontIcon';
import { Text } from '#/components/global/Text';
import { accountMaskFormat } from '#/components/global/text/masks';
import { colors } from '#/components/global/theme/colors';
import { scale } from '#/components/global/theme/scale';
import { spacing } from '#/components/global/theme/spacing';
import { usePageLoad } from '#/core/analytics/analytics';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import { HYPHEN_PLACEHOLDER } from '#/core/constants';
import { navigate, useParams } from '#/core/navigation/navigation';
import { amountText, isRecurring } from '../rules';
import { successText } from './DepositBrokeSuccessModal';

const { pages, cta } = analyticsKeys;

const goToDashboard = () => navigate('landing', { screen: 'dashboard' });

/** The page that says that a deposit was broken. */
export function SuccessScreen() {
  const { t } = useTranslation();
  const { verifiedData, instrumentName } = useParams<'success_screen'>();
  const { handleClickEvent } = usePageLoad(pages.Liquidation_success_page);
  useBackButton(() => {
    goToDashboard();
    return true;
  });
  const { totRedeemAmt, codAcctNoBenef } = verifiedData.confirmation ?? {};
  const finish = () => {
    handleClickEvent(cta.Done);
    goToDashboard();
  };
  return (
    <ScreenFrame
      header={null}
      contentStyle={styles.content}
      footer={<Button size="large" label={t('common.done')} onPress={finish} />}
    >
      <Box style={styles.circle}>
        <FontIcon name="check" type="solid" size={scale(65)} color={colors.whiteText} />
      </Box>
      <Text accessibilityRole="header" variant="text20B" textAlign="center">
        {t(successText({ instrumentName }))}
      </Text>
      {!isRecurring({ instrumentName }) && (
        <>
          <Note tone="warning">{t('dashboard.bank_warning_msg')}</Note>
          <Box style={styles.figures}>
            <LabelValue
              label={t('common.amount_paid')}
              value={amountText(totRedeemAmt)}
              style={styles.figure}
            />
            <LabelValue
              label={t('common.settled_to_ac')}
              value={codAcctNoBenef ? accountMaskFormat(codAcctNoBenef) : HYPHEN_PLACEHOLDER}
              style={styles.figure}
            />
          </Box>
        </>
      )}
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', justifyContent: 'center', gap: spacing.spacing24 },
  circle: {
    width: scale(120),
    height: scale(120),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: scale(60),
    backgroundColor: colors.successTextColor,
  },
  figures: {
    width: '100%',
    flexDirection: 'row',
    paddingTop: spacing.spacing16,
    borderTopWidth: 1,
    borderColor: colors.separatorColor,
  },
  figure: { width: '50%' },
});
