import {
  ActivityIndicator,
  type GestureResponderEvent,
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { Text } from '#/components/packages/Text';
import { useSdkTheme } from '#/components/packages/theme';
import { clickEvent } from '../../events/events';
import { getTestIdProps } from '../../settings/testIds';
import { getIcons, type Icon } from '../icons';

interface ButtonWithRightArrowProps {
  label?: string;
  onPress?: (event: GestureResponderEvent) => void;
  loading?: boolean;
  disabled?: boolean;
  /** The button is only visual: the view around it handles the touch. */
  disableTouch?: boolean;
  /** Also the name of the click event. */
  testID?: string;
  analyticsData?: object;
  rightIcon?: Icon;
  arrowWidth?: number;
  arrowHeight?: number;
  style?: StyleProp<ViewStyle>;
  buttonTextStyle?: StyleProp<TextStyle>;
}

/** A short text with an arrow, on banners and cards. */
export function ButtonWithRightArrow({
  label = 'Next',
  onPress,
  loading = false,
  disabled = false,
  disableTouch = false,
  testID = '',
  analyticsData = {},
  rightIcon,
  arrowWidth = 10,
  arrowHeight = 10,
  style,
  buttonTextStyle,
}: ButtonWithRightArrowProps) {
  const { theme } = useSdkTheme();
  const { PRIMARY, NEUTRAL, SHADES } = theme.colors;
  const Arrow = rightIcon ?? getIcons(theme.dark).RightIconWhite;
  const press = (event: GestureResponderEvent) => {
    if (testID) clickEvent(testID, analyticsData);
    onPress?.(event);
  };
  return (
    <Pressable
      accessible={!disableTouch}
      accessibilityRole={disableTouch ? 'none' : 'button'}
      tabIndex={disableTouch ? -1 : undefined}
      aria-busy={loading}
      android_ripple={{ color: NEUTRAL.DEFAULT }}
      disabled={disabled}
      onPress={press}
      pointerEvents={disableTouch ? 'none' : 'auto'}
      style={[styles.row, { backgroundColor: disabled ? NEUTRAL[300] : SHADES.WHITE_00 }, style]}
      {...getTestIdProps(testID)}
    >
      {loading ? (
        <ActivityIndicator aria-hidden size="small" color={PRIMARY[50]} />
      ) : (
        <>
          <Text
            color="PRIMARY.50"
            style={buttonTextStyle}
            {...getTestIdProps(testID && `${testID}_${label}`)}
          >
            {label}
          </Text>
          <Arrow width={arrowWidth} height={arrowHeight} />
        </>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    width: '100%',
    flexDirection: 'row',
    gap: 6,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
  },
});
