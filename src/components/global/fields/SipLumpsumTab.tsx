import { useTranslation } from 'react-i18next';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { Box } from '../Box';
import { Text } from '../Text';
import testID from '../testID';
import { testIds } from '../testIds';
import { colors } from '../theme/colors';
import { lineWidth, scale } from '../theme/scale';

type Purchase = 'sip' | 'lumpsum';

interface SipLumpsumTabProps {
  isSipAllowed?: boolean;
  isLumpsumAllowed?: boolean;
  /** False: the SIP half is the active one. */
  lumpsumTabActive?: boolean;
  cartType?: string;
  /** The caller has to check whether the scheme allows such a purchase. */
  onPressTab: (purchase: Purchase) => void;
}

const { sip_amount_modal_sip_tab, sip_amount_modal_lumpsum_tab } = testIds.diyFlow;

/** The switch between a monthly SIP and a single purchase. */
export function SipLumpsumTab({
  isSipAllowed,
  isLumpsumAllowed,
  lumpsumTabActive = false,
  cartType,
  onPressTab,
}: SipLumpsumTabProps) {
  const { t } = useTranslation();
  const half = (purchase: Purchase, label: string, allowed: boolean, active: boolean, key: string) => {
    const background = allowed ? (active ? 'primaryBg' : 'semiTransparentColor') : 'disabledColor';
    return (
      <TouchableOpacity
        accessibilityRole="tab"
        aria-selected={active}
        // Not `disabled`: a screen reader would then call the chosen half unavailable.
        activeOpacity={active ? 1 : undefined}
        hitSlop={{ top: 6, bottom: 6 }}
        onPress={() => active || onPressTab(purchase)}
        style={[styles.half, { backgroundColor: colors[background] }]}
      >
        <Text
          variant="text12SB"
          color={allowed && active ? 'whiteText' : 'textLight'}
          textAlign="center"
          {...testID(`${cartType}_${key}`)}
        >
          {label}
        </Text>
      </TouchableOpacity>
    );
  };
  return (
    <Box accessibilityRole="tablist" marginTop="spacing10" style={styles.frame}>
      {half('sip', t('diy.sip'), Boolean(isSipAllowed), !lumpsumTabActive, sip_amount_modal_sip_tab)}
      {half(
        'lumpsum',
        t('diy.lump_sum'),
        Boolean(isLumpsumAllowed),
        lumpsumTabActive,
        sip_amount_modal_lumpsum_tab,
      )}
    </Box>
  );
}

const styles = StyleSheet.create({
  frame: {
    flexDirection: 'row',
    alignSelf: 'center',
    overflow: 'hidden',
    borderWidth: lineWidth,
    borderColor: colors.cardBorderColor,
    borderRadius: scale(18),
  },
  half: { minWidth: scale(100), paddingVertical: scale(10), paddingHorizontal: scale(14) },
});
