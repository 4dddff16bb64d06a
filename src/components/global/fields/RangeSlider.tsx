import Slider, { type SliderProps } from '@react-native-community/slider';
import { colors } from '../theme/colors';

const primary = {
  thumbTintColor: colors.primaryBtn,
  minimumTrackTintColor: colors.primaryBtn,
  maximumTrackTintColor: colors.loginBg,
};

interface RangeSliderProps extends SliderProps {
  color?: string;
  /** What a screen reader says of the value: "₹5,000". */
  valueText: string;
}

/** The phone's slider, in the app's colours when `color` is "primary". */
export function RangeSlider({ color, valueText, ...slider }: RangeSliderProps) {
  const { minimumValue: min, maximumValue: max, value: now } = slider;
  return (
    <Slider
      {...(color === 'primary' && primary)}
      accessibilityValue={{ text: valueText }}
      aria-valuemin={min}
      aria-valuemax={max}
      aria-valuenow={now}
      aria-valuetext={valueText}
      {...slider}
    />
  );
}
