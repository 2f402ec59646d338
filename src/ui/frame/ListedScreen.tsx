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

export interface ScreenEntry {
  screen: ComponentType & { screens?: Screens };
  /** The screens within it. Those of a `stackOf` needn't be named. */
  screens?: Screens;
  /** Stands in the header until the screen's script is there. */
  title?: (texts: LanguageDictionary) => string;
  hasArrow?: boolean;
  /** Where the arrow leads, if always to the same screen. */
  backRoute?: BackRoute;
  fresh?: boolean;
  membersOnly?: boolean;
}

export type Screens = Readonly<Record<string, ScreenEntry>>;

/** Tabs stand under the header of the screen around them. */
export const UnderHeader = createContext(false);

/** Called when the open screen itself is drawn, not only its loader. */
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

/** A screen with its header, which is there while the screen loads and when it fails. */
export const ListedScreen = ({ entry, children }: { entry: ScreenEntry; children: ReactNode }) => (
  <ScreenFrame framed={(content) => <StandIn {...entry}>{content}</StandIn>}>
    {entry.fresh ? <UnmountOnBlur>{children}</UnmountOnBlur> : children}
    {!entry.screen.screens && <Arrival />}
  </ScreenFrame>
);
