/*
 * Places a sheet's content between `Sheet`, which handles opening, swipes and Back, and
 * `SheetBox`, which gets the layout props. The signature sorts the props: the named ones are used
 * here or go to the box, and the rest reach `Sheet` through `sheet`. That spread comes after the
 * defaults worked out here, so a caller's own `swipeDirection` or `followsKeyboard` wins. `onBack`
 * comes after the spread and can't be replaced that way.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native';
import { useAddCrashlyticsBreadCrumbForModal } from '#/core/analytics/crash';
import { useWindowSize } from '#/platform/window';
import { Box } from '../Box';
import { Sheet, type SheetProps } from './Sheet';
import { SheetBox, type SheetBoxProps, SheetHandle } from './SheetBox';

interface SwipeableModalProps extends Omit<SheetProps, 'onBack'>, SheetBoxProps {
  /** For scrolling content: no swipe closes the sheet. */
  haveScrollableComp?: boolean;
  isKeyboardViewRequired?: boolean;
  /** 85 % of the screen. */
  halfHeight?: boolean;
  /**
   * Applied last, so a height in it wins over that of `halfHeight`.
   */
  modalHeight?: StyleProp<ViewStyle>;
  /**
   * Not the same as a tap outside or a swipe: those have their own handlers among the `Sheet`
   * props.
   */
  handleBackButton?: () => void;
}

/** The app's standard sheet. Back doesn't close it unless `handleBackButton` is set. */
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
  const screenHeight = useWindowSize().height;
  return (
    <Sheet
      swipeDirection={haveScrollableComp ? null : 'down'}
      isDraggedByTop={halfHeight}
      followsKeyboard={isKeyboardViewRequired}
      {...sheet}
      onBack={handleBackButton}
    >
      <SheetHandle marginBottom={10} />
      <Box style={[styles.content, halfHeight && { height: screenHeight * 0.85 }, modalHeight]}>
        <SheetBox
          fullWidth={fullWidth}
          topPaddingNone={topPaddingNone}
          removeBottomSpacing={removeBottomSpacing}
          noBorderRad={noBorderRad}
          blueBackgroundColor={blueBackgroundColor}
          isVisibileModalOverlyTitle={isVisibileModalOverlyTitle}
          alignItems={alignItems}
          height={height}
          scrollsWhenTall={!haveScrollableComp && !halfHeight}
        >
          {children}
        </SheetBox>
      </Box>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  // Lets a sheet that is too tall shrink, so that its scrolling part can work.
  content: { width: '100%', flexShrink: 1 },
});
