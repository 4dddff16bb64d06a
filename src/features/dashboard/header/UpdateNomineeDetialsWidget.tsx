import { useTranslation } from 'react-i18next';
import { ActivityIndicator, StyleSheet, TouchableOpacity } from 'react-native';
import { getNomineeDetails } from '#/bank/nominees/api';
import { Box } from '#/components/global/Box';
import { ArrowRight } from '#/components/global/buttons/ArrowRight';
import { Text } from '#/components/global/Text';
import { colors } from '#/components/global/theme/colors';
import { scale, scaleByWidth } from '#/components/global/theme/scale';
import { useBankLookup } from '#/core/hooks/useBankCall';
import { pushOnce } from '#/core/navigation/navigation';
import { refreshUser } from '#/core/session/customer';
import { widgetStyles } from './widgetStyles';

/** Asks for details of nominees that have become mandatory. */
export function UpdateNomineeDetialsWidget({ accountId }: { accountId: number }) {
  const { t } = useTranslation();
  const [handlePress, isLoading] = useBankLookup(async () => {
    const nominees = await getNomineeDetails(accountId, true);
    const allMFNomineeList = nominees.filter(({ isMfNominee }) => isMfNominee);
    const nomineeItems = allMFNomineeList.filter(({ isNomineeUpdated }) => isNomineeUpdated === false);
    const params = { nomineeItems, isUpdateNomineeWidget: true, allMFNomineeList };
    if (nomineeItems.length) return () => pushOnce('update_nominee', { params });
    // The customer has completed them on another phone. Now the card disappears.
    await refreshUser();
  });

  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-busy={isLoading}
      disabled={isLoading}
      onPress={handlePress}
      style={[widgetStyles.card, styles.card]}
    >
      <Box style={widgetStyles.title}>
        <Text variant="text14SB" color="primaryText">
          {t('nominee_update.update_nominee_details')}
        </Text>
        {isLoading ? (
          <ActivityIndicator aria-hidden size="small" color={colors.primaryColor} />
        ) : (
          <ArrowRight width={scale(16)} height={scale(16)} strokeColor={colors.primaryColor} />
        )}
      </Box>
      <Text variant="text12" color="darkGrayText" marginTop="spacing8">
        {t('nominee_update.sebi_mandate_widget_subheading')}
      </Text>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({ card: { maxWidth: scaleByWidth(330) } });
