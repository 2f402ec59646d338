import { useIsFocused } from '@react-navigation/native';
import { createContext, use, useEffect, type ComponentType, type ReactNode } from 'react';
import { View } from 'react-native';
import type { BackRoute } from '@/navigation/Routes';
import { useLanguage } from '@/texts/LanguageContext';
import type { LanguageDictionary } from '@/texts/LanguageDictionary';
import { BackButton } from './BackButton';
import { HeaderBar } from './HeaderBar';
import { Layout } from './Layout';
import { ScreenFrame } from './ScreenFrame';
import { UnmountOnBlur } from './UnmountOnBlur';

/** What the menu's navigator, a stack or tabs show under one name. */
export interface ScreenEntry {
  screen: ComponentType & { screens?: Screens };
  /** What is inside of it, where that isn't a stack of `stackOf`, which says so itself. */
  screens?: Screens;
  /** The header's, as long as the screen itself isn't there to draw it. */
  title?: (texts: LanguageDictionary) => string;
  /** The header leads back, not to the menu. */
  hasArrow?: boolean;
  /** Where the arrow leads, for screens that always lead to the same one. */
  backRoute?: BackRoute;
  /** Starts afresh with every visit. */
  fresh?: boolean;
  /** A guest's app doesn't have it. */
  membersOnly?: boolean;
}

export type Screens = Readonly<Record<string, ScreenEntry>>;

/** Tabs lie under the header of the screen that holds them. */
export const UnderHeader = createContext(false);

/** Called when the open screen has been drawn, not what stands in for it until its script comes. */
export const OnceThere = createContext(() => {});

function Arrival() {
  const tell = use(OnceThere);
  const isOpen = useIsFocused();
  useEffect(() => {
    if (isOpen) tell();
  }, [isOpen, tell]);
  return null;
}

function StandIn({ title, hasArrow, backRoute, children }: Pick<ScreenEntry, 'title' | 'hasArrow' | 'backRoute'> & { children: ReactNode }) {
  const texts = useLanguage();
  const name = title?.(texts);
  const content = <View className="flex-1 justify-center">{children}</View>;
  return use(UnderHeader) ? content : <Layout headerComponent={hasArrow ? <BackButton title={name} route={backRoute} /> : <HeaderBar title={name} />}>{content}</Layout>;
}

/** A screen in its frame: its header is there before the screen itself, and when that fails. */
export const ListedScreen = ({ entry, children }: { entry: ScreenEntry; children: ReactNode }) => (
  <ScreenFrame framed={(content) => <StandIn {...entry}>{content}</StandIn>}>
    {entry.fresh ? <UnmountOnBlur>{children}</UnmountOnBlur> : children}
    {!entry.screen.screens && <Arrival />}
  </ScreenFrame>
);
