import { LinearGradient } from 'expo-linear-gradient';
import { Animated, StyleSheet, View } from 'react-native';
import { colors } from '../theme/colors';
import { getScreenHeight } from '../theme/scale';
import { interpolateScroll, PageHeader, type PageHeaderProps } from './PageHeader';

interface HeaderWithGradientBGProps extends PageHeaderProps {
  /** The coloured band reaches below the bar, and the page's first card overlaps it. */
  isDoubleHeight?: boolean;
}

/** The page header on a band that grows lighter to the right. */
export function HeaderWithGradientBG({ isDoubleHeight, scrollY, ...header }: HeaderWithGradientBGProps) {
  const overlapHeight = isDoubleHeight ? getScreenHeight(6.5) : 0;
  // The band below the bar moves up with the page.
  const transform = scrollY && [
    { translateY: interpolateScroll(scrollY, [0, overlapHeight], [0, -overlapHeight]) },
  ];
  return (
    <View>
      <Animated.View style={[styles.band, { bottom: -overlapHeight, transform }]}>
        <LinearGradient
          colors={[colors.darkSkyBlueBg, colors.darkBlueBg]}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 1 }}
          style={styles.gradient}
        />
      </Animated.View>
      <PageHeader background="transparent" {...header} />
    </View>
  );
}

const styles = StyleSheet.create({
  band: { position: 'absolute', top: 0, left: 0, right: 0 },
  gradient: { flex: 1 },
});
