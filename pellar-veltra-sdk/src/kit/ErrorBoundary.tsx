import { Component, type ErrorInfo, type ReactNode } from 'react';
import { errorEvent } from '../events/events';
import { Message } from './Message';

/** Shows a message in place of what can't be drawn; its button draws it afresh. */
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
