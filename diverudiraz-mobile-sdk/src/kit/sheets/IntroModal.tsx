import type { StyleProp, ViewStyle } from 'react-native';
import { Box } from '#/components/packages/Box';
import { Text } from '#/components/packages/Text';
import { type ColorName, useSdkTheme } from '#/components/packages/theme';
import { getInvestmentText } from '../../accounts/offer';
import type { StringKey } from '../../settings/strings';
import { getTestIdProps, TestID } from '../../settings/testIds';
import { useTranslations } from '../../store/hooks';
import { Button } from '../buttons/Button';
import { getIcons, type IconName } from '../icons';
import { GradientText } from '../text/GradientText';
import { Sheet } from './Sheet';

interface IntroModalProps {
  visible?: boolean;
  dismiss?: () => void;
  primaryButtonLabel?: string;
  primaryButtonOnPress?: () => void;
  secondaryButtonLabel?: string;
  secondaryButtonOnPress?: () => void;
  style?: StyleProp<ViewStyle>;
  testId?: string;
}

interface Tile {
  icon: IconName;
  title: StringKey;
  description: StringKey;
  color: ColorName;
  backgroundColor: ColorName;
}

const introData = (): Tile[] => [
  {
    icon: 'Message',
    title: 'introSubtitle1',
    description: 'introDescription1',
    color: 'TERTIARY.VIOLET.500',
    backgroundColor: 'TERTIARY.VIOLET.50',
  },
  {
    icon: 'Stats',
    ...getInvestmentText<Pick<Tile, 'title' | 'description'>>(
      { title: 'introSubtitle2', description: 'introDescription2' },
      { title: 'introSubtitle2Equities', description: 'introDescription2Equities' },
      { title: 'introSubtitle2Etf', description: 'introDescription2Etf' },
    ),
    color: 'TERTIARY.PURPLE.500',
    backgroundColor: 'TERTIARY.PURPLE.50',
  },
];

/** Introduces demat accounts to customers who haven't linked one. */
export function IntroModal({
  visible,
  dismiss,
  primaryButtonLabel,
  primaryButtonOnPress,
  secondaryButtonLabel,
  secondaryButtonOnPress = dismiss,
  style,
  testId = TestID.bottomSheet,
}: IntroModalProps) {
  const texts = useTranslations();
  const { colors, fonts, style: textStyles } = useSdkTheme().theme;
  const icons = getIcons();
  return (
    <Sheet visible={visible} dismiss={dismiss} testId={testId} style={style}>
      <Box padding={20} gap={8} alignItems="center">
        <Text font="semibold" {...getTestIdProps(`${testId}_message`)}>
          {texts.introModalTitle1}
        </Text>
        <GradientText
          text={getInvestmentText(
            texts.introModalTitle2,
            texts.introModalTitle2Equities,
            texts.introModalTitle2Etf,
          )}
          gradientColors={['#3F2AAE', '#7454F2']}
          style={[fonts.bold, textStyles.heading.h5, { textAlign: 'center' }]}
        />
        <icons.Underline width={200} />
        <Box flexDirection="row" gap={12} marginVertical={12}>
          {introData().map(({ icon, title, description, color, backgroundColor }, index) => {
            const TileIcon = icons[icon];
            return (
              <Box
                key={title}
                flex={1}
                gap={8}
                padding={12}
                borderRadius={12}
                backgroundColor={backgroundColor}
                {...getTestIdProps(`${testId}_child_${index}`)}
              >
                <Box
                  width={36}
                  height={36}
                  alignItems="center"
                  justifyContent="center"
                  borderRadius={8}
                  backgroundColor={color}
                >
                  <TileIcon color="#FFFFFF" width={20} height={20} />
                </Box>
                <Text font="semibold" {...getTestIdProps(`${testId}_title`)}>
                  {texts[title]}
                </Text>
                <Text size="xsmall" {...getTestIdProps(`${testId}_description`)}>
                  {texts[description]}
                </Text>
              </Box>
            );
          })}
        </Box>
        <Text size="xsmall" align="center" {...getTestIdProps(`${testId}_text`)}>
          {texts.introStats}
        </Text>
      </Box>
      <Box
        gap={4}
        padding={16}
        borderWidth={1}
        borderBottomWidth={0}
        borderTopLeftRadius={20}
        borderTopRightRadius={20}
        borderColor="NEUTRAL.200"
      >
        {primaryButtonLabel && <Button label={primaryButtonLabel} onPress={primaryButtonOnPress} />}
        {secondaryButtonLabel && (
          <Button
            label={secondaryButtonLabel}
            onPress={secondaryButtonOnPress}
            style={{ backgroundColor: colors.SHADES.WHITE_00 }}
            buttonTextStyle={{ color: colors.PRIMARY.DEFAULT }}
          />
        )}
      </Box>
    </Sheet>
  );
}
