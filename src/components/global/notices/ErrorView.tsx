import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Box } from '../Box';
import { Button, type ButtonProps } from '../buttons/Button';
import { Text } from '../Text';
import testID from '../testID';
import { spacing } from '../theme/spacing';

interface ErrorViewProps extends ButtonProps {
  icon?: ReactNode;
  title?: ReactNode;
  titleKey?: string;
  description?: ReactNode;
  descriptionKey?: string;
}

/** A full-page notice: a picture, a text, and a button. */
export default function ErrorView({
  icon,
  title,
  titleKey,
  description,
  descriptionKey,
  ...button
}: ErrorViewProps) {
  return (
    <Box style={styles.page}>
      <Box style={styles.message}>
        {icon}
        {title && (
          <Text
            accessibilityRole="header"
            variant="text20B"
            textAlign="center"
            marginTop="spacing20"
            {...testID(titleKey)}
          >
            {title}
          </Text>
        )}
        {description && (
          <Text
            variant="text14M"
            color="greyText"
            textAlign="center"
            marginTop="spacing8"
            {...testID(descriptionKey)}
          >
            {description}
          </Text>
        )}
      </Box>
      <Button addBottomSpacing {...button} />
    </Box>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'space-between' },
  message: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: spacing.pageSpacing,
  },
});
