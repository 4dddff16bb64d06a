/*
 * Shows the fund house's name, picture and contact details on a gradient panel, with a note under
 * it. The contacts are gathered into label and value pairs first and then drawn by one loop, so a
 * new line of details needs just another pair. Values that are missing show a placeholder, so the
 * panel keeps its four rows for any fund.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import type { FundDetailData } from '#/bank/funds/fundRecord';
import { Box } from '#/components/global/Box';
import { Text } from '#/components/global/Text';
import { colors } from '#/components/global/theme/colors';
import { scale } from '#/components/global/theme/scale';
import { borderRadii, spacing } from '#/components/global/theme/spacing';
import { HYPHEN_PLACEHOLDER } from '#/core/constants';
import { SVGIcon } from '#/icons';
import { addressOf } from '../figures';

/** The fund house, and the source of the page's figures. */
export function AMCInfo({ fund }: { fund: FundDetailData }) {
  const { t } = useTranslation();
  // The labels double as React keys and must differ. The default in the loop's destructuring
  // stands in for undefined only: a null would get past it to `trim`, so each value has to be a
  // string or undefined by then.
  const rows = [
    ['Email :', fund.email],
    ['Phone :', fund.phone],
    ['Website :', fund.website],
    ['Address :', addressOf(fund)],
  ];
  // Panel and note are siblings in a fragment, so the gap between them is up to the parent. The
  // gradient runs from the top left corner to the bottom right.
  return (
    <>
      <LinearGradient
        colors={[colors.darkBlueBg, colors.darkSkyBlueBg]}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 1 }}
        style={styles.panel}
      >
        <Box flexDirection="row" alignItems="center" gap={12} paddingBottom="spacing12">
          <Box flex={1}>
            <Text variant="text16SB" color="whiteText">
              {fund.serviceProviderName ?? HYPHEN_PLACEHOLDER}
            </Text>
            <Text variant="text12" color="whiteText">
              {t('diy.asset_management_company')}
            </Text>
          </Box>
          <SVGIcon xml={fund.serviceProviderId} width={scale(40)} height={scale(40)} />
        </Box>
        {rows.map(([label, value = HYPHEN_PLACEHOLDER]) => (
          <Box key={label} style={styles.row}>
            <Text variant="text12" color="whiteText" style={styles.label}>
              {label}
            </Text>
            <Text variant="text12M" color="whiteText" flex={1}>
              {value.trim()}
            </Text>
          </Box>
        ))}
      </LinearGradient>
      <Text variant="text10" color="greyText" textAlign="center">
        {t('fund_details.amc_info_text')}
      </Text>
    </>
  );
}

/**
 * The hairline is on top of each row: the first one divides the contacts from the name, and none
 * is left below the last. Labels take a fifth of the width, so a long address wraps inside its own
 * column.
 */
const styles = StyleSheet.create({
  panel: { padding: spacing.spacing16, borderRadius: borderRadii.cardBorderRadius },
  row: {
    flexDirection: 'row',
    paddingVertical: spacing.spacing10,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: colors.greyText,
  },
  label: { width: '20%' },
});
