/*
 * Splits a sheet into a modal frame, which handles visibility and dismissal, and its contents,
 * which know nothing of either. Inside, the picture, texts and children scroll, while the buttons
 * stay below the scrolling part and remain in view. The sheet holds no state, so closing it is up
 * to the parent, which changes `visible`.
 */
import { cloneElement, type ReactElement, type ReactNode } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { SvgProps } from 'react-native-svg';
import { AboveKeyboard } from '#/components/packages/AboveKeyboard';
import { Box } from '#/components/packages/Box';
import { GradientBarContainer } from '#/components/packages/GradientBarContainer';
import { ModalView } from '#/components/packages/ModalView';
import { Text } from '#/components/packages/Text';
import { useSdkTheme } from '#/components/packages/theme';
import { Image } from '#/platform/Image';
import { ScrollView } from '#/platform/lists';
import { getTestIdProps, TestID } from '../settings/testIds';
import { Button } from './Button';

export interface BottomSheetProps {
  visible: boolean;
  /**
   * Cloned with a new width and height, so any size set on the element itself is replaced by
   * `iconSize`.
   */
  icon?: ReactElement<SvgProps> | null;
  /** Width and height of the icon, in layout units. */
  iconSize?: number;
  /** A URL. */
  imageSource?: string;
  /**
   * Stands above the title. Like the title and subtitle, it is left out when empty, not just when
   * undefined.
   */
  note?: string;
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  subtitle?: string;
  children?: ReactNode;
  /** A button shows if it has a text. Neither closes the sheet by itself. */
  primaryActionText?: string;
  secondaryActionText?: string;
  onPrimaryAction?: () => void;
  onSecondaryAction?: () => void;
  /**
   * Goes to the modal frame and not to the contents, so a button that should close the sheet needs
   * a handler that does so.
   */
  dismiss?: () => void;
  /**
   * The texts and buttons add their own endings; the note's is `_message` and the subtitle's
   * `_description`.
   */
  testId?: string;
}

/** A sheet at the bottom of the screen: a picture, texts, any other content, and up to two buttons. */
export const BottomSheetModal = ({ visible, dismiss, ...sheet }: BottomSheetProps) => (
  <ModalView visible={visible} dismiss={dismiss} containerStyle={BOTTOM} style={SHRINKING}>
    <Sheet {...sheet} />
  </ModalView>
);

/**
 * Pushes the sheet to the lower edge of the modal's container.
 */
const BOTTOM = { justifyContent: 'flex-end' } as const;
/**
 * The height is a limit, not a fixed size: short contents make a low sheet. Once the limit is
 * reached, `flexShrink` on the scroll view lets that part give way, and the texts scroll instead
 * of pushing the buttons off the screen.
 */
const SHRINKING = { width: '100%', maxHeight: '92%' } as const;

/**
 * The theme is read here and handed to both buttons, because the kit's `Button` would otherwise
 * switch to its default theme inside a sheet that uses another.
 */
function Sheet({
  icon,
  iconSize = 80,
  imageSource,
  note,
  title,
  titleStyle,
  subtitle,
  children,
  primaryActionText,
  secondaryActionText,
  onPrimaryAction,
  onSecondaryAction,
  testId = TestID.bottomSheet,
}: Omit<BottomSheetProps, 'visible' | 'dismiss'>) {
  const { theme, scale } = useSdkTheme();
  // Becomes a margin under the buttons, which keeps them clear of the system's area at the bottom
  // edge.
  const { bottom } = useSafeAreaInsets();
  // One square for image and icon alike. If both are given, both show, the image first.
  const size = { width: scale(iconSize), height: scale(iconSize) };
  // Background of the secondary button, whose text then takes the primary colour in place of the
  // default white.
  const { DEFAULT } = theme.colors.SHADES;
  return (
    <AboveKeyboard>
      <Box
        width={40}
        height={5}
        borderRadius={5}
        marginBottom={8}
        alignSelf="center"
        backgroundColor="PRIMARY.500"
      />
      <GradientBarContainer>
        {/* A tap beside the controls doesn't close the keyboard. */}
        <ScrollView keyboardShouldPersistTaps="always" style={{ flexShrink: 1 }}>
          <Box alignItems="center" gap={8} paddingHorizontal={20} paddingTop={20}>
            {imageSource && <Image source={{ uri: imageSource }} style={size} />}
            {icon && <Box marginBottom={12}>{cloneElement(icon, size)}</Box>}
            {note && (
              <Text font="semibold" size="medium" align="center" {...getTestIdProps(`${testId}_message`)}>
                {note}
              </Text>
            )}
            {title && (
              <Text
                accessibilityRole="header"
                font="semibold"
                size="large"
                align="center"
                style={titleStyle}
                {...getTestIdProps(`${testId}_title`)}
              >
                {title}
              </Text>
            )}
            {subtitle && (
              <Text color="NEUTRAL.700" align="center" {...getTestIdProps(`${testId}_description`)}>
                {subtitle}
              </Text>
            )}
          </Box>
          {children}
        </ScrollView>
        <Box gap={8} paddingHorizontal={20} paddingVertical={20} style={{ marginBottom: bottom }}>
          {primaryActionText && (
            <Button
              theme={theme}
              label={primaryActionText}
              onPress={onPrimaryAction}
              testID={`${testId}_${TestID.primaryButton}`}
            />
          )}
          {secondaryActionText && (
            <Button
              theme={theme}
              label={secondaryActionText}
              onPress={onSecondaryAction}
              testID={`${testId}_${TestID.secondaryButton}`}
              style={{ backgroundColor: DEFAULT }}
              buttonTextStyle={{ color: theme.colors.PRIMARY[500] }}
            />
          )}
        </Box>
      </GradientBarContainer>
    </AboveKeyboard>
  );
}
