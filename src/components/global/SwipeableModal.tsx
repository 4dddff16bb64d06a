import type { ReactNode } from 'react';
import {
  type DimensionValue,
  Keyboard,
  KeyboardAvoidingView,
  type StyleProp,
  StyleSheet,
  TouchableWithoutFeedback,
  type ViewStyle,
} from 'react-native';
import { useAddCrashlyticsBreadCrumbForModal } from '#/core/crash';
import { isIOS } from '#/platform/build';
import { Box } from './Box';
import ModalOverlay from './ModalOverlay';
import { Sheet, type SheetProps } from './Sheet';
import { scale } from './theme/scale';
import { borderRadii } from './theme/spacing';
import { useBottomInsets } from './useBottomInsets';

export interface SheetBoxProps {
  fullWidth?: boolean;
  topPaddingNone?: boolean;
  removeBottomSpacing?: boolean;
  noBorderRad?: boolean;
  blueBackgroundColor?: boolean;
  /** The decorative strip on the sheet's top edge. */
  isVisibileModalOverlyTitle?: boolean;
  alignItems?: ViewStyle['alignItems'];
  height?: DimensionValue;
}

export interface SwipeableModalProps extends Omit<SheetProps, 'onBack'>, SheetBoxProps {
  /** The content scrolls: no swipe closes the sheet. */
  haveScrollableComp?: boolean;
  isKeyboardViewRequired?: boolean;
  /** 85 % of the screen. */
  halfHeight?: boolean;
  modalHeight?: StyleProp<ViewStyle>;
  handleBackButton?: () => void;
}

/** The app's standard sheet. Back leaves it open unless `handleBackButton` says otherwise. */
export function SwipeableModal({
  children,
  haveScrollableComp = false,
  isKeyboardViewRequired = true,
  halfHeight,
  modalHeight,
  handleBackButton,
  fullWidth,
  topPaddingNone,
  removeBottomSpacing,
  noBorderRad,
  blueBackgroundColor,
  isVisibileModalOverlyTitle,
  alignItems,
  height,
  ...sheet
}: SwipeableModalProps) {
  useAddCrashlyticsBreadCrumbForModal(children, Boolean(sheet.isVisible));
  const box = (
    <SheetBox
      {...{ fullWidth, topPaddingNone, removeBottomSpacing, noBorderRad, blueBackgroundColor }}
      {...{ isVisibileModalOverlyTitle, alignItems, height }}
    >
      {children}
    </SheetBox>
  );
  const frame = [styles.full, halfHeight && styles.halfHeight, modalHeight];
  const tapHidesKeyboard = (
    <TouchableWithoutFeedback onPress={Keyboard.dismiss}>{box}</TouchableWithoutFeedback>
  );
  return (
    <Sheet swipeDirection={haveScrollableComp ? null : 'down'} {...sheet} onBack={handleBackButton}>
      <SheetHandle lift={10} />
      {isKeyboardViewRequired ? (
        <KeyboardAvoidingView behavior={isIOS ? 'position' : undefined} style={frame}>
          {haveScrollableComp ? box : tapHidesKeyboard}
        </KeyboardAvoidingView>
      ) : (
        <Box style={frame}>{tapHidesKeyboard}</Box>
      )}
    </Sheet>
  );
}

/** The small bar that floats above a sheet's edge. */
export const SheetHandle = ({ lift }: { lift: number }) => (
  <Box
    width={scale(40)}
    height={scale(5)}
    alignSelf="center"
    borderRadius="inputBorder"
    backgroundColor="mainBackground"
    style={{ marginBottom: lift }}
  />
);

/** The white panel of a sheet, with its corners and its room to the edges. */
export function SheetBox({
  children,
  fullWidth,
  topPaddingNone,
  removeBottomSpacing,
  noBorderRad,
  blueBackgroundColor,
  isVisibileModalOverlyTitle,
  alignItems,
  height,
  style,
}: SheetBoxProps & { children?: ReactNode; style?: StyleProp<ViewStyle> }) {
  const { bottomInset } = useBottomInsets();
  return (
    <Box
      width="100%"
      backgroundColor={blueBackgroundColor ? 'balanceBlueBox' : 'mainBackground'}
      paddingHorizontal={fullWidth ? 'spacing0' : 'spacing20'}
      paddingTop={topPaddingNone ? 'spacing0' : 'spacing30'}
      overflow={fullWidth ? 'hidden' : undefined}
      alignItems={alignItems}
      height={height}
      style={[
        !noBorderRad && styles.rounded,
        { paddingBottom: removeBottomSpacing ? 0 : bottomInset },
        style,
      ]}
    >
      {isVisibileModalOverlyTitle && <ModalOverlay />}
      {children}
    </Box>
  );
}

const styles = StyleSheet.create({
  full: { width: '100%' },
  halfHeight: { height: '85%' },
  rounded: { borderTopLeftRadius: borderRadii.modalBorder, borderTopRightRadius: borderRadii.modalBorder },
});
