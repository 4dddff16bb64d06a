import { Children, Component, type ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { reportRenderError } from '#/core/analytics/crash';
import { Box } from '../Box';
import { ClickableText } from '../buttons/ClickableText';
import { Text } from '../Text';
import { scale } from '../theme/scale';

/**
 * Puts an error boundary around each part of a screen. If one fails to render, a notice takes its place, and the others
 * stay.
 */
export const SectionErrorBoundaries = ({ children }: { children: ReactNode }) =>
  Children.map(children, section => <Section>{section}</Section>);

/** React reports errors in children to class components only. */
class Section extends Component<{ children: ReactNode }, { isBroken: boolean }> {
  override state = { isBroken: false };

  static getDerivedStateFromError = () => ({ isBroken: true });

  override componentDidCatch(failure: Error) {
    reportRenderError(failure);
  }

  override render() {
    if (!this.state.isBroken) return this.props.children;
    return <SectionError onRetry={() => this.setState({ isBroken: false })} />;
  }
}

function SectionError({ onRetry }: { onRetry: () => void }) {
  const { t } = useTranslation();
  return (
    <Box padding="spacing20" gap={scale(8)} alignItems="center" justifyContent="center">
      <Text variant="text14" color="greyText" textAlign="center">
        {t('common.errors.general_error')}
      </Text>
      <ClickableText variant="text14SB" color="primaryColor" onPress={onRetry}>
        {t('account_postlogin.try_again')}
      </ClickableText>
    </Box>
  );
}
