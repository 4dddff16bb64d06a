import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { LottieAnimation } from '#/components/animation/LottieAnimation';
import { Box } from '#/components/packages/Box';
import { LightColors } from '#/components/packages/palettes';
import { Text } from '#/components/packages/Text';
import { getTestIdProps, TestID } from '../../settings/testIds';
import { useTranslations } from '../../store/hooks';
import { ButtonWithRightArrow } from '../buttons/ButtonWithRightArrow';
import { getIcons } from '../icons';

interface SpendAnalyserCardProps {
  title?: string;
  onPress?: () => void;
  loading?: boolean;
  style?: StyleProp<ViewStyle>;
  testId?: string;
}

const picture = () => require('#/assets/animations/spendAnalysis.json');

/** Leads to an analyser. */
export function SpendAnalyserCard({
  title,
  onPress,
  loading = false,
  style,
  testId = TestID.spendAnalyserCard,
}: SpendAnalyserCardProps) {
  const { analyseSpends, viewNow } = useTranslations();
  const { RightIconColorPrimary } = getIcons();
  if (loading)
    return (
      <Box style={styles.card} backgroundColor="NEUTRAL.100">
        <Box gap={8}>
          <Box width={170} height={20} borderRadius={8} backgroundColor="NEUTRAL.200" />
          <Box width={80} height={16} borderRadius={8} backgroundColor="NEUTRAL.200" />
        </Box>
        <Box width={56} height={56} borderRadius={8} backgroundColor="NEUTRAL.200" />
      </Box>
    );
  return (
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      style={[styles.card, { backgroundColor: LightColors.TERTIARY.VIOLET[100] }, style]}
      {...getTestIdProps(testId)}
    >
      <Box flexShrink={1} alignItems="flex-start" gap={4}>
        <Text font="semibold" size="medium" {...getTestIdProps(`${testId}_${TestID.spendAnalyserTitle}`)}>
          {title ?? analyseSpends}
        </Text>
        <ButtonWithRightArrow
          disableTouch
          label={viewNow}
          rightIcon={RightIconColorPrimary}
          style={styles.link}
          buttonTextStyle={{ color: LightColors.PRIMARY.DEFAULT }}
        />
      </Box>
      <LottieAnimation document={picture()} size={70} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: {
    minHeight: 86,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderRadius: 16,
  },
  link: { width: 'auto', alignSelf: 'flex-start', backgroundColor: 'transparent' },
});
