/*
 * Shows a sheet that tells the customer which details to keep at hand, with a single button to go
 * on. The parent owns the visibility: the component keeps no state of its own and reports the
 * press through `handleProceed`. The analytics hook follows the same `isVisible` flag as the
 * sheet, and the button's click is logged through it before control goes back to the parent.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import type { SvgProps } from 'react-native-svg';
import { usePageLoad } from '#/core/analytics/analytics';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import type { TextKey } from '#/core/i18n/i18n';
import { CheckSvg, DebitCardSvg, NetBankingSvg } from '#/icons';
import { Box } from '../Box';
import { Button } from '../buttons/Button';
import { SwipeableModal } from '../sheets/SwipeableModal';
import { Text } from '../Text';
import { scale } from '../theme/scale';

const { cta, pages, channel } = analyticsKeys;

interface DebitCardDetailProps {
  isVisible: boolean;
  /** Has to hide the sheet and open the bank's page. There is no other way to continue. */
  handleProceed: () => void;
}

/** Asks the customer to have their debit card ready: the bank's own sign-in will need it. */
export function DebitCardDetail({ isVisible, handleProceed }: DebitCardDetailProps) {
  const { t } = useTranslation();
  // A hook can't be called conditionally, so this one also runs while the sheet is hidden and gets
  // `undefined` as its page then. A fixed page name would tie the page to the mounting of the
  // component, not to the sheet being shown.
  const { handleClickEvent } = usePageLoad(
    isVisible ? pages.KERVO_Authentication_Intimation : undefined,
    channel.Onboarding,
  );

  // The click is logged first, because `handleProceed` hides the sheet, and from then on the hook
  // above has no page.
  const onProceed = () => {
    handleClickEvent(cta.Proceed);
    handleProceed();
  };
  return (
    <SwipeableModal isVisible={isVisible} alignItems="center">
      <Box style={styles.badge} backgroundColor="successful">
        <CheckSvg />
      </Box>
      <Text variant="text20SB" textAlign="center" marginTop="spacing12">
        {t('auth.great')}
      </Text>
      <Text variant="text14" color="lightPlaceHolder" textAlign="center" marginTop="spacing4">
        {t('auth.need_few_more_details')}
      </Text>
      <Box
        width="100%"
        backgroundColor="balanceBlueBox"
        borderRadius="radius12"
        padding="spacing16"
        marginVertical="spacing24"
      >
        <Text variant="text14" textAlign="center">
          {t('auth.please_keep_these_details_handy_for')}
        </Text>
        <Text variant="text14SB" textAlign="center">
          {t('auth.securely_logging_in_VELTRA_BANK')}
        </Text>
        <Box flexDirection="row" gap={12} marginTop="spacing16">
          <Item Picture={NetBankingSvg} name="auth.net_banking" />
          <Item Picture={DebitCardSvg} name="auth.debit_card" />
        </Box>
      </Box>
      <Button label={t('common.proceed')} onPress={onProceed} style={styles.button} />
    </SwipeableModal>
  );
}

/**
 * `Picture` is a component, not an element, and is rendered here without props. `flex={1}` gives
 * both items the same width, however long their names are.
 */
function Item({ Picture, name }: { Picture: (props: SvgProps) => React.ReactNode; name: TextKey }) {
  const { t } = useTranslation();
  return (
    <Box flex={1} alignItems="center">
      <Picture />
      <Text variant="text14" color="expiredStatusText" textAlign="center" marginTop="spacing8">
        {t(name)}
      </Text>
      <Text variant="text14" color="expiredStatusText" textAlign="center">
        {t('auth.details')}
      </Text>
    </Box>
  );
}

/**
 * The radius is half of the side (20 of 40), which makes the badge a circle. Change the three
 * numbers together.
 */
const styles = StyleSheet.create({
  badge: {
    width: scale(40),
    height: scale(40),
    borderRadius: scale(20),
    alignItems: 'center',
    justifyContent: 'center',
  },
  button: { width: '100%' },
});
