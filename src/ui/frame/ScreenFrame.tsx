import { useIsFocused, useRoute } from '@react-navigation/native';
import { Suspense, type ReactNode } from 'react';
import { isRecord } from '@/api/ResponseEnvelope';
import { ErrorBoundary } from './ErrorBoundary';
import { failure } from './failure';
import { Loader } from './Loader';

/** Which record a screen was opened for, wherever it leads on to. What a stack is told is for the screen inside. */
function recordIn(params: unknown) {
  if (!isRecord(params) || params.screen || params.state) return '';
  const { backRoute: _back, redirectTo: _on, ...told } = params;
  return Object.values(told).map((value) => (isRecord(value) ? value._id : value)).join();
}

interface Props {
  /** Lays the header that the screen will have over what stands in for it. */
  framed?: (content: ReactNode) => ReactNode;
  children: ReactNode;
}

/** Around each screen: a loader until its script is there, and a way on when it fails. For another record it starts anew. */
export function ScreenFrame({ framed = (content) => content, children }: Props) {
  const isOpen = useIsFocused();
  const { params } = useRoute();
  return (
    <ErrorBoundary key={recordIn(params)} subject={isOpen} fallback={(tryAgain) => framed(failure(tryAgain))}>
      <Suspense fallback={framed(<Loader isLoading />)}>{children}</Suspense>
    </ErrorBoundary>
  );
}
