import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Box } from '../Box';
import { ScrollSeparator } from '../bars/ScrollSeparator';
import { scale } from '../theme/scale';
import { BottomSpacing, Button, type ButtonProps } from './Button';

type Prefixed<Side extends string, T> = { [K in keyof T as `${Side}${Capitalize<string & K>}`]?: T[K] };

interface SideProps {
  buttonLabel: ButtonProps['label'];
  buttonType: ButtonProps['type'];
  buttonPrefix: ReactNode;
  buttonSuffix: ReactNode;
  buttonDisabled: boolean;
  buttonIsLoading: boolean;
  buttonBoldText: boolean;
  buttonBgColor: string;
  buttonColor: ButtonProps['color'];
  buttonSliderBtnBorder: boolean;
  buttonBorderColor: string;
  buttonStyle: StyleProp<ViewStyle>;
}

interface PairProps {
  size?: ButtonProps['size'];
  smallVariant?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  showScrollSeparator?: boolean;
  addBottomSpacing?: boolean;
  bgContainerStyle?: StyleProp<ViewStyle>;
}

export interface DualHorizontalButtonsProps extends PairProps, Prefixed<'left' | 'right', SideProps> {
  onPressLeftButton?: () => void;
  onPressRightButton?: () => void;
  leftButtonKey?: string;
  rightButtonKey?: string;
}

interface DualVerticalButtonsProps extends PairProps, Prefixed<'top' | 'bottom', SideProps> {
  onPressTopButton?: () => void;
  onPressBottomButton?: () => void;
  topButtonTestIdKey?: string;
  bottomButtonTestIdKey?: string;
  topButtonVisible?: boolean;
  bottomButtonVisible?: boolean;
}

/** The properties of one side, under the names that `Button` uses. */
function buttonPropsOf(
  props: object,
  side: 'left' | 'right' | 'top' | 'bottom',
  defaultType?: ButtonProps['type'],
): ButtonProps {
  const read = (name: string) => (props as Record<string, never>)[`${side}Button${name}`];
  return {
    label: read('Label'),
    type: read('Type') ?? defaultType,
    prefix: read('Prefix'),
    suffix: read('Suffix'),
    disabled: read('Disabled'),
    isLoading: read('IsLoading'),
    boldText: read('BoldText'),
    bgColor: read('BgColor'),
    color: read('Color'),
    sliderBtnBorder: read('SliderBtnBorder'),
    borderColor: read('BorderColor'),
  };
}

/** Two buttons side by side: the alternative on the left, the main one on the right. */
export function DualHorizontalButtons(props: DualHorizontalButtonsProps) {
  const { size, smallVariant, onPressLeftButton, onPressRightButton, leftButtonKey, rightButtonKey } = props;
  const shared = { size, smallVariant };
  return (
    <ButtonPair row {...props}>
      <Button
        {...shared}
        {...buttonPropsOf(props, 'left', 'outlined')}
        onPress={onPressLeftButton}
        buttonKey={leftButtonKey}
        style={[styles.left, props.leftButtonStyle]}
      />
      <Button
        {...shared}
        {...buttonPropsOf(props, 'right')}
        onPress={onPressRightButton}
        buttonKey={rightButtonKey}
        style={[styles.right, props.rightButtonStyle]}
      />
    </ButtonPair>
  );
}

/** Two buttons, one above the other, the main one on top. */
export function DualVerticalButtons(props: DualVerticalButtonsProps) {
  const { size, smallVariant, topButtonVisible = true, bottomButtonVisible = true } = props;
  const shared = { size, smallVariant };
  return (
    <ButtonPair {...props}>
      {topButtonVisible && (
        <Button
          {...shared}
          {...buttonPropsOf(props, 'top')}
          onPress={props.onPressTopButton}
          buttonKey={props.topButtonTestIdKey}
          style={[styles.top, props.topButtonStyle]}
        />
      )}
      {bottomButtonVisible && (
        <Button
          {...shared}
          {...buttonPropsOf(props, 'bottom', 'ternary')}
          onPress={props.onPressBottomButton}
          buttonKey={props.bottomButtonTestIdKey}
          style={props.bottomButtonStyle}
        />
      )}
    </ButtonPair>
  );
}

function ButtonPair({ children, row, ...pair }: PairProps & { children: ReactNode; row?: boolean }) {
  const { containerStyle, showScrollSeparator, addBottomSpacing, bgContainerStyle } = pair;
  const isSpaced = addBottomSpacing && !containerStyle;
  const Frame = isSpaced ? BottomSpacing : Box;
  const frameStyle = isSpaced
    ? [showScrollSeparator && styles.underSeparator, bgContainerStyle]
    : containerStyle;
  return (
    <>
      {showScrollSeparator && <ScrollSeparator />}
      <Frame backgroundColor="mainBackground" style={[row && styles.row, frameStyle]}>
        {children}
      </Frame>
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', width: '100%' },
  underSeparator: { paddingTop: 0 },
  left: { flex: 1, marginRight: scale(16) },
  right: { flex: 1 },
  top: { marginBottom: scale(16) },
});
