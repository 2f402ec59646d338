import { Component, type ReactNode } from 'react';
import { captureException } from '@/platform/device/crash';

interface Props {
  /** As a rule `failure`, a sentence with another try. */
  fallback: (tryAgain: () => void) => ReactNode;
  /** What is drawn: a new one is tried again. For a screen, whether it's open: each visit is a new one. */
  subject?: unknown;
  children: ReactNode;
}

/** What can't be drawn ends here, and takes nothing else with it. */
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
