import { Pressable, StyleSheet } from 'react-native';
import { type Slide, Slider } from '../kit/banners/Slider';
import { getIcons } from '../kit/icons';
import { SafeArea } from '../kit/SafeArea';
import { Navigation } from '../navigation/Navigation';
import { Screens } from '../navigation/Screens';

const SLIDES: Slide[] = [
  { id: 13, title: 'sliderTitleOne', subTitle: 'sliderSubTitleOne', image: 'bundle_store/slider1.json' },
  {
    id: 14,
    title: 'equitysliderTitle',
    subTitle: 'equitySliderSubTitle',
    image: 'bundle_store/slider2.json',
  },
  { id: 15, title: 'sliderTitleThree', subTitle: 'sliderSubTitleThree', image: 'bundle_store/slider3.json' },
];

/** Presents the passbook to customers who have never shared an account. */
export function Onboarding() {
  const { Cross } = getIcons(true);
  return (
    <SafeArea
      statusBarColor="SHADES.WHITE_00"
      statusBarStyle="dark-content"
      bottomBarColor="SHADES.WHITE_00"
      backgroundColor="SHADES.WHITE_00"
    >
      <Slider data={SLIDES} onButtonPress={() => Navigation.resetStack(Screens.ENROLLMENT_STEPS_SCREEN)} />
      <Pressable
        accessibilityRole="button"
        accessibilityLabel="Close"
        onPress={Navigation.back}
        style={styles.close}
      >
        <Cross width={20} height={20} color="#111827" />
      </Pressable>
    </SafeArea>
  );
}

const styles = StyleSheet.create({ close: { position: 'absolute', top: 0, right: 0, padding: 16 } });
