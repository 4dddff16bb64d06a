import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

/** The blue card at the top of an equity screen. Its content is white. */
export const BlueCard = ({ children, style }: { children: ReactNode; style?: StyleProp<ViewStyle> }) => (
  <LinearGradient colors={['#4F6FDF', '#1B317C']} locations={[0.09, 1]} style={[styles.card, style]}>
    {children}
  </LinearGradient>
);

const styles = StyleSheet.create({ card: { padding: 16, borderRadius: 16 } });
