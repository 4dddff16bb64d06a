import { Component, type ReactNode } from 'react';
import { errorEvent } from '../../events/events';
import { Navigation } from '../../navigation/Navigation';
import { EnglishStrings } from '../../settings/strings';
import { Message } from './Message';

/** Shows a message in place of a passbook that fails to render. Its button closes the passbook. */
export class ErrorBoundary extends Component<{ children: ReactNode }, { error?: unknown }> {
  state: { error?: unknown } = {};

  static getDerivedStateFromError = (error: unknown) => ({ error: error ?? 'Unknown' });

  componentDidCatch(error: unknown) {
    errorEvent('ErrorBoundary', { error });
  }

  /** Navigates away first: if it rendered again, the passbook would begin a visit only to end it. */
  resetError = () => {
    if (Navigation.canGoBack()) Navigation.back();
    else this.setState({ error: undefined });
  };

  render() {
    if (this.state.error === undefined) return this.props.children;
    return <Message onPress={this.resetError} buttonLabel={EnglishStrings.goBack} />;
  }
}
