import { Component, type ReactNode } from 'react';
import { captureException } from '@/platform/device/crash';

interface Props {
  /** Usually `failure`, a sentence with a button for another try. */
  fallback: (tryAgain: () => void) => ReactNode;
  /** The record that is drawn: a changed one is tried again. For a screen, whether it is open: each visit is another try. */
  subject?: unknown;
  children: ReactNode;
}

/** Keeps a part that can't be drawn from taking the whole screen with it. */
export class ErrorBoundary extends Component<Props, { failed: boolean }> {
  override state = { failed: false };

  static getDerivedStateFromError = () => ({ failed: true });

  override componentDidCatch(error: unknown) {
    captureException(error);
  }

  override componentDidUpdate({ subject: last }: Props) {
    const { subject } = this.props;
    if (this.state.failed && subject && subject !== last) this.tryAgain();
  }

  private tryAgain = () => this.setState({ failed: false });

  override render() {
    return this.state.failed ? this.props.fallback(this.tryAgain) : this.props.children;
  }
}
