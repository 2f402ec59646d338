import { useIsFocused, useRoute } from '@react-navigation/native';
import { Suspense, type ReactNode } from 'react';
import { isRecord } from '@/api/ResponseEnvelope';
import { ErrorBoundary } from './ErrorBoundary';
import { failure } from './failure';
import { Loader } from './Loader';

/** The id of the record that a screen shows. Params of inner screens don't count. */
function recordIn(params: unknown) {
  if (!isRecord(params) || params.screen || params.state) return '';
  const { backRoute: _back, redirectTo: _on, ...told } = params;
  return Object.values(told).map((value) => (isRecord(value) ? value._id : value)).join();
}

interface Props {
  /** Puts the screen's header above the loader and the failure. */
  framed?: (content: ReactNode) => ReactNode;
  children: ReactNode;
}

const unframed = (content: ReactNode) => content;

/** Shows a loader until the screen's script is there, and a way on when it fails. The screen starts anew for another record. */
export function ScreenFrame({ framed = unframed, children }: Props) {
  const isOpen = useIsFocused();
  const { params } = useRoute();
  return (
    <ErrorBoundary key={recordIn(params)} subject={isOpen} fallback={(tryAgain) => framed(failure(tryAgain))}>
      <Suspense fallback={framed(<Loader isLoading />)}>{children}</Suspense>
    </ErrorBoundary>
  );
}
