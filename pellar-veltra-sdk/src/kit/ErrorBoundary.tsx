import { Component, type ComponentType, type ErrorInfo, type ReactNode } from 'react';
import { errorEvent } from '../events/events';
import { Message } from './Message';

/** Shows a message in place of content that fails to render. Its button renders the content again. */
export class ErrorBoundary extends Component<{ children: ReactNode }, { error: unknown }> {
  state = { error: undefined };

  static getDerivedStateFromError = (error: unknown) => ({ error: error ?? 'Unknown' });

  componentDidCatch(error: unknown, log: ErrorInfo) {
    errorEvent('ErrorBoundary', { error, log });
  }

  resetError = () => this.setState({ error: undefined });

  render() {
    return this.state.error === undefined ? this.props.children : <Message onPress={this.resetError} />;
  }
}

/** Returns the same component, with an error boundary of its own. */
export const withErrorBoundary =
  <Props extends object>(Content: ComponentType<Props>) =>
  (props: Props) => (
    <ErrorBoundary>
      <Content {...props} />
    </ErrorBoundary>
  );
