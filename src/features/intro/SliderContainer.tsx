import type { ComponentType } from 'react';
import { StyleSheet } from 'react-native';
import type { SvgProps } from 'react-native-svg';
import { Box } from '#/components/global/Box';
import { Text } from '#/components/global/Text';
import { scale } from '#/components/global/theme/scale';
import { spacing } from '#/components/global/theme/spacing';

interface SliderContainerProps {
  title: string;
  description: string;
  subtext?: string;
  backgroundIcon: ComponentType<SvgProps>;
}

/** A slide with a picture and a text. On a small screen, the picture shrinks to make room for the text. */
export function SliderContainer({
  title,
  description,
  subtext = '',
  backgroundIcon: Picture,
}: SliderContainerProps) {
  return (
    <Box flex={1} justifyContent="center" paddingHorizontal="spacing20">
      <Box style={styles.picture}>
        <Picture width="100%" height="100%" />
      </Box>
      <Box style={styles.texts}>
        <Text variant="text24B" color="primaryText" textAlign="center">
          {title}
        </Text>
        <Text variant="text14SB" color="greyText" textAlign="center" marginTop="spacing15">
          {description}
        </Text>
        <Text variant="text14SB" color="greyText" textAlign="center">
          {subtext}
        </Text>
      </Box>
    </Box>
  );
}

const styles = StyleSheet.create({
  picture: { height: scale(260), flexShrink: 1, marginBottom: spacing.spacing20 },
  texts: { paddingHorizontal: scale(15) },
});
