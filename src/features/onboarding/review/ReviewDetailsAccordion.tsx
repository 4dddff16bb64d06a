import { type ReactNode, useState } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { Box } from '#/components/global/Box';
import { outlinedCard } from '#/components/global/commonStyles';
import FontIcon from '#/components/global/FontIcon';
import { Text } from '#/components/global/Text';
import { colors } from '#/components/global/theme/colors';

/** A section that can be folded away. It starts open. */
export function ReviewDetailsAccordion({ title, children }: { title: string; children: ReactNode }) {
  const [isOpen, setIsOpen] = useState(true);
  return (
    <Box style={styles.card}>
      <TouchableOpacity
        accessibilityRole="button"
        aria-expanded={isOpen}
        onPress={() => setIsOpen(!isOpen)}
        style={styles.head}
      >
        <Text variant="text16SB" color="primaryText" flex={1}>
          {title}
        </Text>
        <FontIcon name={isOpen ? 'chevron-up' : 'chevron-down'} size={12} color={colors.primaryText} />
      </TouchableOpacity>
      {isOpen && (
        <Box gap={16} paddingTop="spacing12">
          {children}
        </Box>
      )}
    </Box>
  );
}

const styles = StyleSheet.create({
  card: {
    ...outlinedCard,
  },
  head: { flexDirection: 'row', alignItems: 'center' },
});
