/*
 * Shows a drawer over 80% of the width and an area over the rest that closes it when pressed.
 * Whether it is open is local state that nothing sets back to true, so it opens again only after a
 * new mount.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet } from 'react-native';
import { Box } from '../Box';
import { Text } from '../Text';

/** A side drawer that fills its container. It is open at first, and closes when the customer taps outside it. */
export function DrawerScreen() {
  const { t } = useTranslation();
  const [isOpen, setIsOpen] = useState(true);
  // This return has to stay below the hooks, which must run in each render.
  if (!isOpen) return null;
  return (
    <Box style={styles.page}>
      <Box style={styles.drawer}>
        <Text variant="text30" color="splashBg">
          ABc
        </Text>
        <Text variant="text30" color="splashBg">
          ABc
        </Text>
      </Box>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={t('common.close')}
        style={styles.beside}
        onPress={() => setIsOpen(false)}
      />
    </Box>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, flexDirection: 'row' },
  drawer: {
    width: '80%',
    justifyContent: 'center',
    backgroundColor: 'red',
    boxShadow: '0 0 3px rgba(0, 0, 0, 0.8)',
  },
  beside: { flex: 1 },
});
