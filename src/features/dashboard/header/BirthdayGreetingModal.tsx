import { LinearGradient } from 'expo-linear-gradient';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { Box } from '#/components/global/Box';
import { Button } from '#/components/global/buttons/Button';
import { Sheet } from '#/components/global/sheets/Sheet';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { scale } from '#/components/global/theme/scale';
import { defaultTheme } from '#/components/global/theme/theme';
import { useStore } from '#/core/store';
import { BirthdayCakeIcon, ConfettiIcon, GiftBoxIcon } from '#/icons';
import { useWindowSize } from '#/platform/window';

const ids = testIds.dashboardFlow;

interface BirthdayGreetingModalProps {
  visible: boolean;
  onClose: () => void;
}

/** Fills the screen with the bank's good wishes. */
export function BirthdayGreetingModal({ visible, onClose }: BirthdayGreetingModalProps) {
  const { t } = useTranslation();
  const { height } = useWindowSize();
  const shortName = useStore(state => state.user?.shortName);
  return (
    <Sheet isVisible={visible} onBack={onClose} style={styles.frame}>
      <LinearGradient
        colors={defaultTheme.colorArrays.birthdayModalGradientColors}
        style={[styles.page, { height }]}
      >
        <MultiLayerWaves />
        <GiftBoxIcon width={scale(110)} height={scale(110)} style={[styles.gift, styles.left]} />
        <GiftBoxIcon width={scale(110)} height={scale(110)} style={[styles.gift, styles.right]} />
        <Box flex={1} alignItems="center" justifyContent="center" paddingHorizontal="spacing20">
          <Box alignItems="center" justifyContent="center">
            <ConfettiIcon width={scale(340)} height={scale(276)} style={StyleSheet.absoluteFill} />
            <Box width={scale(340)} height={scale(276)} alignItems="center" justifyContent="center">
              <BirthdayCakeIcon width={scale(210)} height={scale(210)} />
            </Box>
          </Box>
          <Text
            variant="text32_Berkshire"
            color="whiteText"
            textAlign="center"
            marginTop="spacing20"
            {...testID(ids.dashboard_flow_birthday_greeting)}
          >
            {[t('dashboard.happy_birthday'), shortName].filter(Boolean).join(' ')}
          </Text>
          <Text
            variant="text16"
            color="whiteText"
            textAlign="center"
            marginTop="spacing8"
            {...testID(ids.dashboard_flow_birthday_sub_greeting)}
          >
            {t('dashboard.birthday_wish')}
          </Text>
        </Box>
        <Button label={t('common.thanks')} onPress={onClose} addBottomSpacing />
      </LinearGradient>
    </Sheet>
  );
}

/** A translucent band of waves over the upper edge. */
function MultiLayerWaves() {
  const { width } = useWindowSize();
  return (
    <Svg width={width} height={(width * 160) / 360} viewBox="0 0 360 160" style={styles.waves}>
      <Path fill="#FF94A5" opacity={0.3} d="M0 0h360v92c-42 34-92 30-140 6S104 62 62 92 0 132 0 132z" />
      <Path fill="#FF94A5" opacity={0.3} d="M0 0h360v58c-52 40-96 14-150 10S96 108 0 78z" />
      <Path fill="none" stroke="#FCADA9" d="M0 146c46-8 62-44 112-46s74 34 130 32 82-22 118-48" />
    </Svg>
  );
}

const styles = StyleSheet.create({
  frame: { paddingTop: 0 },
  page: { width: '100%', overflow: 'hidden' },
  waves: { position: 'absolute', top: 0, left: 0 },
  gift: { position: 'absolute', bottom: scale(96) },
  left: { left: -scale(24) },
  right: { right: -scale(24), transform: [{ scaleX: -1 }] },
});
