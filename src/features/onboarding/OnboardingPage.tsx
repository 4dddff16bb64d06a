import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Container from '#/components/global/Container';
import { SafeArea } from '#/components/global/SafeArea';
import testID from '#/components/global/testID';
import { scale } from '#/components/global/theme/scale';
import { spacing } from '#/components/global/theme/spacing';

interface OnboardingPageProps {
  header: ReactNode;
  children: ReactNode;
  /** Stays at the lower edge. */
  foot?: ReactNode;
  testIdKey?: string;
}

/** A step of the way in: its header, what there is to fill in, and the button that leads on. */
export const OnboardingPage = ({ header, children, foot, testIdKey }: OnboardingPageProps) => (
  <SafeArea flex={1} backgroundColor="whiteText" edges={['left', 'right']} {...testID(testIdKey)}>
    {header}
    <Container contentContainerStyle={styles.body}>{children}</Container>
    {foot}
  </SafeArea>
);

const styles = StyleSheet.create({
  body: { paddingHorizontal: spacing.spacing20, paddingTop: scale(12), paddingBottom: scale(24) },
});
