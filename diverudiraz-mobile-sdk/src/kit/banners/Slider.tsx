import { type ComponentRef, useRef, useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LottieAnimation } from '#/components/animation/LottieAnimation';
import { Box } from '#/components/packages/Box';
import { Text } from '#/components/packages/Text';
import { useSdkTheme } from '#/components/packages/theme';
import { ScrollView } from '#/platform/lists';
import { useWindowSize } from '#/platform/window';
import type { StringKey } from '../../settings/strings';
import { getTestIdProps, TestID } from '../../settings/testIds';
import { useTranslations } from '../../store/hooks';
import { getIcons } from '../icons';

export interface Slide {
  id: number;
  title: StringKey;
  subTitle: StringKey;
  /** The name of the animation. */
  image: string;
}

const pictures = {
  accounts: () => require('#/assets/animations/banksDiscovery.json'),
  equities: () => require('#/assets/animations/dematDiscovery.json'),
  security: () => require('#/assets/animations/consentShield.json'),
};

const pictureOf = ({ image }: Slide) => {
  if (image.endsWith('bundle_store/slider2.json')) return pictures.equities();
  return image.endsWith('bundle_store/slider3.json') ? pictures.security() : pictures.accounts();
};

/** A carousel of what the passbook offers, above the button that starts the enrolment. */
export function Slider({ data = [], onButtonPress }: { data?: Slide[]; onButtonPress?: () => void }) {
  const { sliderButtonLabel } = useTranslations();
  const { bottom } = useSafeAreaInsets();
  const { PRIMARY } = useSdkTheme().theme.colors;
  return (
    <Box flex={1} alignItems="center" backgroundColor="SHADES.WHITE_00">
      <SliderList data={data} />
      <Pressable
        accessibilityRole="button"
        onPress={onButtonPress}
        style={[styles.enrol, { backgroundColor: PRIMARY.DEFAULT, marginBottom: bottom + 20 }]}
      >
        <Text font="semibold" size="medium" color="SHADES.WHITE_00" align="center">
          {sliderButtonLabel}
        </Text>
      </Pressable>
    </Box>
  );
}

function SliderList({ data }: { data: Slide[] }) {
  const { width } = useWindowSize();
  const { IconLeftDefault, IconLeftActive, IconRightDefault, IconRightActive } = getIcons();
  const [index, setIndex] = useState(0);
  const list = useRef<ComponentRef<typeof ScrollView>>(null);
  const isFirst = index === 0;
  const isLast = index === data.length - 1;
  const showSlide = (next: number) => {
    if (data[next]) list.current?.scrollTo({ x: next * width, animated: true });
  };
  const Left = isFirst ? IconLeftDefault : IconLeftActive;
  const Right = isLast ? IconRightDefault : IconRightActive;
  return (
    <Box flex={1} width={width}>
      <ScrollView
        ref={list}
        horizontal
        pagingEnabled
        bounces={false}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => setIndex(Math.floor(nativeEvent.contentOffset.x / width + 0.01))}
      >
        {data.map(item => (
          <SliderCard key={item.id} item={item} width={width} />
        ))}
      </ScrollView>
      <Box flexDirection="row" justifyContent="center" alignItems="center" gap={24} paddingBottom={24}>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="Previous"
          aria-disabled={isFirst}
          hitSlop={12}
          onPress={() => showSlide(index - 1)}
          testID={TestID.sliderBannerClickLeft}
        >
          <Left />
        </Pressable>
        <SliderIndicator count={data.length} index={index} />
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="Next"
          aria-disabled={isLast}
          hitSlop={12}
          onPress={() => showSlide(index + 1)}
          {...getTestIdProps(TestID.sliderBannerClickRight)}
        >
          <Right />
        </Pressable>
      </Box>
    </Box>
  );
}

function SliderCard({ item, width }: { item: Slide; width: number }) {
  const texts = useTranslations();
  return (
    <ScrollView
      style={{ width }}
      contentContainerStyle={styles.card}
      {...getTestIdProps(TestID.sliderCardClick)}
    >
      <LottieAnimation document={pictureOf(item)} size={200} />
      <Text font="semibold" size="h4" align="center" style={styles.text}>
        {/* Spaces beside a line break would move the centred lines aside. */}
        {texts[item.title].replace(/ *\n */g, '\n')}
      </Text>
      <Text align="center" style={styles.text}>
        {texts[item.subTitle]}
      </Text>
    </ScrollView>
  );
}

/** A mark for each slide. The current one is filled. */
const SliderIndicator = ({ count, index }: { count: number; index: number }) => (
  <Box flexDirection="row" borderRadius={3} overflow="hidden" backgroundColor="NEUTRAL.300">
    {Array.from({ length: count }, (_, slide) => (
      <Box
        key={slide}
        width={16}
        height={6}
        borderRadius={3}
        backgroundColor={slide === index ? 'PRIMARY.DEFAULT' : 'transparent'}
      />
    ))}
  </Box>
);

const styles = StyleSheet.create({
  card: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 16, paddingHorizontal: 24 },
  text: { maxWidth: 312 },
  enrol: {
    width: 320,
    maxWidth: '90%',
    minHeight: 50,
    paddingHorizontal: 14,
    borderRadius: 12,
    justifyContent: 'center',
  },
});
