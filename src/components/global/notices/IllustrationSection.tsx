import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { SvgText } from '#/icons';
import { Box } from '../Box';
import { Button } from '../buttons/Button';
import { Text } from '../Text';
import { colors } from '../theme/colors';
import { scale } from '../theme/scale';
import { borderRadii, spacing } from '../theme/spacing';

interface IllustrationSectionProps {
  title?: ReactNode;
  description?: ReactNode;
  /** An SVG string, which is drawn across the card's top edge, or an element, which is shown inside the card. */
  illustration?: ReactNode;
  style?: StyleProp<ViewStyle>;
  illustrationStyle?: StyleProp<ViewStyle>;
  getUser?: () => void;
}

/** A card with a result, a picture, and a button to accept it. */
export function IllustrationSection({
  title,
  description,
  illustration,
  style,
  illustrationStyle,
  getUser,
}: IllustrationSectionProps) {
  const { t } = useTranslation();
  return (
    <Box style={[styles.card, style]}>
      {typeof illustration === 'string' ? (
        <Box style={[styles.illustration, illustrationStyle]}>
          <SvgText xml={illustration} width={240} height={150} />
        </Box>
      ) : (
        illustration
      )}
      <Text variant="text18Bold" color="primaryText" textAlign="center" marginTop="spacing35">
        {title}
      </Text>
      {description && (
        <Text
          variant="text14"
          color="textLight"
          textAlign="center"
          marginTop="spacing15"
          style={styles.description}
        >
          {description}
        </Text>
      )}
      <Box flex={1} width="100%" justifyContent="flex-end" marginTop="spacing20">
        <Button label={t('common.save_continue')} onPress={getUser} />
      </Box>
    </Box>
  );
}

const styles = StyleSheet.create({
  card: {
    width: '100%',
    alignItems: 'center',
    padding: spacing.spacing20,
    paddingTop: spacing.spacing50,
    borderWidth: 1,
    borderColor: colors.primaryColor,
    borderRadius: borderRadii.cardBorder,
  },
  illustration: { position: 'absolute', top: -100 },
  description: { lineHeight: scale(21), letterSpacing: scale(0.21) },
});
