import { NavigationContext } from '@react-navigation/native';
import {
  type ComponentRef,
  type ReactNode,
  type Ref,
  type RefObject,
  useContext,
  useEffect,
  useImperativeHandle,
  useRef,
} from 'react';
import { type StyleProp, StyleSheet, type TextInput, View, type ViewStyle } from 'react-native';
import { CodeField, useBlurOnFulfill, useClearByFocusCell } from 'react-native-confirmation-code-field';
import { isAndroid } from '#/platform/build';
import { clearClipboard } from '#/platform/clipboard';
import { Text } from './Text';
import testID from './testID';
import { testIds } from './testIds';
import { getNumericText as formatOTP } from './text/shaping';
import { colors } from './theme/colors';
import { scale } from './theme/scale';

export { formatOTP };

export interface CodeInput {
  /** Opens the keyboard, when the field is still there to be typed into. */
  focusInput: () => void;
}

interface PinValidationCodeProps {
  value: string;
  setValue: (code: string) => void;
  /** "pin" has four cells; "otp" six, which the phone may fill from a message. */
  type?: string;
  /** Light marks for the dark sign-in page. */
  isFromMpinScreen?: boolean;
  /** No copying and pasting; the clipboard is emptied. */
  contextMenuHidden?: boolean;
  disableCodeField?: boolean;
  autoFocus?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
  ref?: Ref<CodeInput>;
}

const id = testIds.casUploadFlow.signup_otp_verify_sent_number_input;

/** The one place where codes are typed. It shows a dot for every digit, never the digit. */
export function PinValidationCode({
  value,
  setValue,
  type = 'pin',
  isFromMpinScreen = false,
  contextMenuHidden = false,
  disableCodeField = false,
  autoFocus = true,
  containerStyle,
  children,
  ref,
}: PinValidationCodeProps) {
  const cellCount = type === 'pin' ? 4 : 6;
  const change = (text: string) => setValue(formatOTP(text));
  const field = useBlurOnFulfill({ value, cellCount }) as RefObject<ComponentRef<typeof TextInput> | null>;
  const [clearByCell, getCellOnLayout] = useClearByFocusCell({ value, setValue: change });
  // A sheet stands outside every screen; there the field counts as in front.
  const navigation = useContext(NavigationContext);
  const pending = useRef<ReturnType<typeof setTimeout>>(undefined);

  const focusInput = () => {
    if (navigation && !navigation.isFocused()) return;
    // After the current frame: a screen that is still sliding in would swallow the focus.
    pending.current = setTimeout(() => field.current?.focus(), 50);
  };
  useImperativeHandle(ref, () => ({ focusInput }));
  useEffect(() => {
    if (autoFocus) focusInput();
    return () => clearTimeout(pending.current);
  }, [autoFocus]);

  // Only on Android: elsewhere reading the clipboard asks the customer for leave.
  const emptyClipboard = () => void (contextMenuHidden && isAndroid && clearClipboard().catch(() => {}));
  useEffect(emptyClipboard, []);

  const look = isFromMpinScreen ? signInLook : plainLook;
  return (
    <View style={containerStyle} {...testID(id)}>
      <CodeField
        ref={field as never}
        {...clearByCell}
        value={value}
        onChangeText={change}
        cellCount={cellCount}
        editable={!disableCodeField}
        autoFocus={false}
        keyboardType="number-pad"
        textContentType={type === 'otp' ? 'oneTimeCode' : undefined}
        autoComplete={type === 'otp' ? 'one-time-code' : 'off'}
        contextMenuHidden={contextMenuHidden}
        onFocus={emptyClipboard}
        onSelectionChange={emptyClipboard}
        accessibilityLabel={type === 'pin' ? 'mPIN' : 'OTP'}
        rootStyle={styles.row}
        renderCell={({ index, symbol, isFocused }) => (
          <View
            key={index}
            onLayout={getCellOnLayout(index)}
            style={[
              styles.cell,
              { marginRight: scale(cellCount > 4 ? 8 : 10) },
              { backgroundColor: look.background, borderColor: isFocused ? look.focused : look.border },
            ]}
            {...testID(`${id}_outer_box_${index}`)}
          >
            {Boolean(symbol) && (
              <Text variant={look.mark} color={look.markColor}>
                •
              </Text>
            )}
          </View>
        )}
      />
      {children}
    </View>
  );
}

const signInLook = {
  background: colors.transparent,
  focused: colors.whiteText,
  border: colors.inactiveCellColor,
  mark: 'text42B',
  markColor: 'whiteText',
} as const;

const plainLook = {
  background: colors.mainBackground,
  focused: colors.primaryColor,
  border: colors.greyBackground,
  mark: 'text26B',
  markColor: 'primaryText',
} as const;

const styles = StyleSheet.create({
  row: { marginTop: scale(20), justifyContent: 'space-between' },
  cell: {
    width: scale(56),
    height: scale(56),
    flexShrink: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: scale(1),
    borderRadius: scale(12),
  },
});
