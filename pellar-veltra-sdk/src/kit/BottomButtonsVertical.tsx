/*
 * Stacks a primary button over a secondary one in a panel with rounded upper corners. Both are the
 * kit's `Button`; the secondary gets its inverted look purely from styles laid over that button's
 * defaults.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { Box } from '#/components/packages/Box';
import { useControlSize, useSdkTheme } from '#/components/packages/theme';
import { TestID } from '../settings/testIds';
import { useTranslations } from '../state/SdkContext';
import { Button } from './Button';

interface BottomButtonsVerticalProps {
  /**
   * Falls back to the translated "continue" when undefined; an empty string is kept and gives a
   * button without a text. The secondary label works likewise with "goBack".
   */
  primaryButtonLabel?: string;
  secondaryButtonLabel?: string;
  primaryButtonOnPress?: () => void;
  secondaryButtonOnPress?: () => void;
  disablePrimaryButton?: boolean;
  disableSecondaryButton?: boolean;
  /** What the primary button is waiting for. Screen readers read it with the button's label. */
  hint?: string;
  style?: StyleProp<ViewStyle>;
}

/** Two buttons, one above the other, at the bottom of a screen. */
export function BottomButtonsVertical({
  primaryButtonLabel,
  secondaryButtonLabel,
  primaryButtonOnPress,
  secondaryButtonOnPress,
  disablePrimaryButton,
  disableSecondaryButton,
  hint,
  style,
}: BottomButtonsVerticalProps) {
  const translate = useTranslations();
  // The secondary button needs both colours together: `Button` makes its text white by default,
  // which is meant for a filled background.
  const { SHADES, PRIMARY } = useSdkTheme().theme.colors;
  // Shared by the two buttons so that they line up. The maximum of 100% keeps them inside the
  // panel where it is narrower than the control size.
  const size = { width: useControlSize(320), maxWidth: '100%' } as const;
  return (
    <Box
      gap={8}
      padding={16}
      borderWidth={1}
      borderBottomWidth={0}
      borderColor="NEUTRAL.200"
      borderTopLeftRadius={12}
      borderTopRightRadius={12}
      backgroundColor="SHADES.DEFAULT"
      style={style}
    >
      <Button
        label={primaryButtonLabel ?? translate('continue')}
        onPress={primaryButtonOnPress}
        disabled={disablePrimaryButton}
        hint={hint}
        testID={TestID.primaryButton}
        style={size}
      />
      <Button
        label={secondaryButtonLabel ?? translate('goBack')}
        onPress={secondaryButtonOnPress}
        disabled={disableSecondaryButton}
        testID={TestID.secondaryButton}
        style={[size, { backgroundColor: SHADES.DEFAULT }]}
        buttonTextStyle={{ color: PRIMARY.DEFAULT }}
      />
    </Box>
  );
}
