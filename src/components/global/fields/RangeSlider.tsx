import Slider, { type SliderProps } from '@react-native-community/slider';
import { colors } from '../theme/colors';

const primary = {
  thumbTintColor: colors.primaryBtn,
  minimumTrackTintColor: colors.primaryBtn,
  maximumTrackTintColor: colors.loginBg,
};

/** The phone's slider, in the app's colours when `color` is "primary". */
export const RangeSlider = ({ color, ...slider }: SliderProps & { color?: string }) => (
  <Slider {...(color === 'primary' && primary)} {...slider} />
);
