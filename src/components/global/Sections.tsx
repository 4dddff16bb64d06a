import { Children, Component, type ReactNode } from 'react';
import { reportUndrawn } from '#/core/crash';
import { Box } from './Box';
import { LoadFailed } from './notices/LoadFailed';

/** Parts of a screen that stand alone: one that can't be drawn leaves the others as they are, and says so itself. */
export const Sections = ({ children }: { children: ReactNode }) =>
  Children.map(children, section => <Section>{section}</Section>);

/** Only a class hears of errors in what it draws. */
class Section extends Component<{ children: ReactNode }, { isBroken: boolean }> {
  override state = { isBroken: false };

  static getDerivedStateFromError = () => ({ isBroken: true });

  override componentDidCatch(failure: Error) {
    reportUndrawn(failure);
  }

  override render() {
    if (!this.state.isBroken) return this.props.children;
    return (
      <Box paddingVertical="spacing20" justifyContent="center">
        <LoadFailed isBrief onRetry={() => this.setState({ isBroken: false })} />
      </Box>
    );
  }
}
