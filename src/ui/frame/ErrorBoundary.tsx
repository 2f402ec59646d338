import { Component, type ReactNode } from 'react';
import { captureException } from '@/platform/crash';

interface Props {
  fallback: ReactNode;
  children: ReactNode;
}

export class ErrorBoundary extends Component<Props, { failed: boolean }> {
  override state = { failed: false };

  static getDerivedStateFromError = () => ({ failed: true });

  override componentDidCatch(error: unknown) {
    captureException(error);
  }

  override render() {
    return this.state.failed ? this.props.fallback : this.props.children;
  }
}
