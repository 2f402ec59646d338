import { Component, type ReactNode } from 'react';
import { captureException } from '@/platform/crash';

interface Props {
  /** As a rule `failure`, a sentence with another try. */
  fallback: (tryAgain: () => void) => ReactNode;
  /** Of a screen: what has failed is tried again with the next visit. */
  isOpen?: boolean;
  children: ReactNode;
}

/** What can't be drawn ends here, and takes nothing else with it. */
export class ErrorBoundary extends Component<Props, { failed: boolean }> {
  override state = { failed: false };

  static getDerivedStateFromError = () => ({ failed: true });

  override componentDidCatch(error: unknown) {
    captureException(error);
  }

  override componentDidUpdate({ isOpen }: Props) {
    if (this.state.failed && this.props.isOpen && !isOpen) this.tryAgain();
  }

  private tryAgain = () => this.setState({ failed: false });

  override render() {
    return this.state.failed ? this.props.fallback(this.tryAgain) : this.props.children;
  }
}
