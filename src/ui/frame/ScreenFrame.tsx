import { useIsFocused, useRoute } from '@react-navigation/native';
import { createContext, Suspense, use, type ComponentType, type ReactElement, type ReactNode } from 'react';
import { View } from 'react-native';
import { isRecord } from '@/api/ResponseEnvelope';
import { useLanguage } from '@/texts/LanguageContext';
import type { LanguageDictionary } from '@/texts/LanguageDictionary';
import { BackButton } from './BackButton';
import { ErrorBoundary } from './ErrorBoundary';
import { failure } from './failure';
import { HeaderBar } from './HeaderBar';
import { Layout } from './Layout';
import { Loader } from './Loader';
import { UnmountOnBlur } from './UnmountOnBlur';

/** What a navigator shows under one name. */
export interface ScreenEntry {
  screen: ComponentType & { screens?: Screens };
  /** What is inside of it, where that isn't a stack of `stackOf`, which says so itself. */
  screens?: Screens;
  /** The header's, as long as the screen itself isn't there to draw it. */
  title?: (texts: LanguageDictionary) => string;
  /** The header leads back, not to the menu. */
  hasArrow?: boolean;
  /** Starts afresh with every visit. */
  fresh?: boolean;
  /** A guest's app doesn't have it. */
  membersOnly?: boolean;
}

export type Screens = Readonly<Record<string, ScreenEntry>>;

/** Tabs lie under the header of the screen that holds them, and before the sign-in there is none. */
export const WithoutHeader = createContext(false);

/** Which record a screen was opened for. What a stack is told is for the screen inside. */
function recordIn(params: unknown) {
  if (!isRecord(params) || params.screen || params.state) return '';
  const { backRoute: _way, ...told } = params;
  return Object.values(told).map((value) => (isRecord(value) ? value._id : value)).join();
}

function StandIn({ title, hasArrow, children }: Pick<ScreenEntry, 'title' | 'hasArrow'> & { children: ReactNode }) {
  const texts = useLanguage();
  const name = title?.(texts);
  const content = <View className="flex-1 justify-center">{children}</View>;
  if (use(WithoutHeader)) return content;
  return (
    <Layout headerComponent={hasArrow ? <BackButton title={name} /> : <HeaderBar title={name} />}>
      {content}
    </Layout>
  );
}

interface Props {
  entry?: Pick<ScreenEntry, 'title' | 'hasArrow' | 'fresh'>;
  children: ReactElement;
}

/** Around each screen: header and loader until its script is there, and a way on when it fails. For another record it starts anew. */
export function ScreenFrame({ entry = {}, children }: Props) {
  const isOpen = useIsFocused();
  const { params } = useRoute();
  const standIn = (content: ReactNode) => <StandIn {...entry}>{content}</StandIn>;
  return (
    <ErrorBoundary key={recordIn(params)} isOpen={isOpen} fallback={(tryAgain) => standIn(failure(tryAgain))}>
      <Suspense fallback={standIn(<Loader isLoading />)}>{entry.fresh ? <UnmountOnBlur>{children}</UnmountOnBlur> : children}</Suspense>
    </ErrorBoundary>
  );
}
