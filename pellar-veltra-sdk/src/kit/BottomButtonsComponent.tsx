/*
 * Lays out two equally wide buttons, the secondary on the left and the primary on the right, both
 * drawn by one private component. The outer component turns its options into colours, border and
 * disabled state; the inner one resolves the colour names against the current theme and wires up
 * accessibility and test ids.
 */
import { type ComponentRef, useRef } from 'react';
import { Pressable, type StyleProp, type ViewStyle } from 'react-native';
import { Box } from '#/components/packages/Box';
import { Text } from '#/components/packages/Text';
import { type ColorName, colorOf, useControlSize, useSdkTheme } from '#/components/packages/theme';
import { useAccessibilityHint } from '#/platform/accessibilityHint';
import { getTestIdProps, TestID } from '../settings/testIds';

interface BottomButtonsProps {
  secondaryButtonText: string;
  primaryButtonText: string;
  onSecondaryButtonPress: () => void;
  onPrimaryButtonPress: () => void;
  /** Removes the border of the left button, despite its name. */
  showSecondaryButtonBorder?: boolean;
  /** Disables the right button, which is the primary one, despite its name. */
  disableSecondaryButton?: boolean;
  /** What the right button is waiting for. Screen readers read it with the button's label. */
  hint?: string;
  /**
   * Root of the ids below it: each button appends its own part after an underscore, and the
   * button's text appends one more to that.
   */
  testId?: string;
  style?: StyleProp<ViewStyle>;
}

/** Two buttons side by side at the bottom of a screen. */
export const BottomButtonsComponent = ({
  secondaryButtonText,
  primaryButtonText,
  onSecondaryButtonPress,
  onPrimaryButtonPress,
  showSecondaryButtonBorder = false,
  disableSecondaryButton = false,
  hint,
  testId = TestID.bottomButtons,
  style,
}: BottomButtonsProps) => (
  <Box
    flexDirection="row"
    gap={10}
    paddingVertical={8}
    paddingHorizontal={20}
    borderTopWidth={1}
    borderColor="NEUTRAL.300"
    borderRadius={12}
    style={style}
    {...getTestIdProps(testId)}
  >
    <FooterButton
      text={secondaryButtonText}
      color="NEUTRAL.400"
      backgroundColor="SHADES.DEFAULT"
      hasBorder={!showSecondaryButtonBorder}
      onPress={onSecondaryButtonPress}
      testId={`${testId}_${TestID.secondaryButton}`}
    />
    <FooterButton
      text={primaryButtonText}
      color="SHADES.WHITE_00"
      backgroundColor={disableSecondaryButton ? 'NEUTRAL.300' : 'PRIMARY.DEFAULT'}
      disabled={disableSecondaryButton}
      hint={hint}
      onPress={onPrimaryButtonPress}
      testId={`${testId}_${TestID.primaryButton}`}
    />
  </Box>
);

interface FooterButtonProps {
  text: string;
  /**
   * Passed on as a name, since `Text` resolves it itself; the background goes into a plain style
   * object and has to pass through `colorOf` first.
   */
  color: ColorName;
  backgroundColor: ColorName;
  /**
   * Left out for the primary button, which gives it a border width of 0.
   */
  hasBorder?: boolean;
  disabled?: boolean;
  hint?: string;
  onPress: () => void;
  testId: string;
}

/**
 * Both buttons have `flex: 1`, so they share the row's width evenly whatever their texts. The
 * height is a minimum, which lets a button grow when its text wraps.
 */
function FooterButton({
  text,
  color,
  backgroundColor,
  hasBorder,
  disabled,
  hint,
  onPress,
  testId,
}: FooterButtonProps) {
  const { theme, scale } = useSdkTheme();
  const minHeight = useControlSize(44);
  // Gives the hook below access to the mounted button. The hint goes to that hook as well as to
  // the `accessibilityHint` prop, so a change to the hint must reach both.
  const button = useRef<ComponentRef<typeof Pressable>>(null);
  useAccessibilityHint(button, hint);
  return (
    <Pressable
      ref={button}
      accessibilityRole="button"
      accessibilityHint={hint}
      disabled={disabled}
      onPress={onPress}
      style={{
        flex: 1,
        minHeight,
        padding: scale(8),
        alignItems: 'center',
        justifyContent: 'center',
        borderRadius: 12,
        borderWidth: hasBorder ? scale(1) : 0,
        borderColor: theme.colors.PRIMARY[500],
        backgroundColor: colorOf(theme, backgroundColor),
      }}
      {...getTestIdProps(testId)}
    >
      <Text
        font="semibold"
        size="medium"
        align="center"
        color={color}
        {...getTestIdProps(`${testId}_${TestID.text}`)}
      >
        {text}
      </Text>
    </Pressable>
  );
}
