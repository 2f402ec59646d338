import { createContext, useContext, useEffect, useState, useSyncExternalStore, type ComponentType, type ReactNode } from 'react';
import { setPageLanguage } from '@/platform/device/pageLanguage';
import { renewPage } from '@/platform/device/renewPage';
import type { LanguageCode } from './LanguageCode';
import type { LanguageDictionary, ServerWords } from './LanguageDictionary';
import { loadedLanguages, loadLanguage, onLanguageLoaded } from './languages';
import { getStoredLanguage, knownLanguage, onLanguageStored, setLanguage } from './storedLanguage';
import { currentDictionary, textCatalogue, type TextCatalogue } from './textCatalogue';

export interface LanguageContextValue {
  /** The language chosen; its dictionary may still be on its way. */
  langId: LanguageCode;
  language: LanguageDictionary;
  setLanguage: (code: LanguageCode) => void;
}

// Asked for before the first drawing, which waits for it.
void loadLanguage(getStoredLanguage());

const LanguageContext = createContext<LanguageContextValue | undefined>(undefined);

const pause = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

/** The old dictionary stays until the new one is there. At the start a moment without texts is better than a flash of German. */
function useDictionary(catalogue: TextCatalogue, code: LanguageCode) {
  const ready = useSyncExternalStore(onLanguageLoaded, () => (loadedLanguages[code] ? catalogue.dictionary(code) : undefined));
  const [shown, setShown] = useState(ready);
  if (ready && ready !== shown) setShown(ready);

  useEffect(() => {
    let wanted = true;
    const load = async () => {
      while (wanted && !(await loadLanguage(code))) {
        await renewPage();
        await pause(5000);
      }
    };
    void load();
    return () => {
      wanted = false;
    };
  }, [code]);

  useEffect(() => {
    if (shown) return;
    const timer = setTimeout(() => setShown(currentDictionary()), 1000);
    return () => clearTimeout(timer);
  }, [shown]);

  return ready ?? shown;
}

interface Props {
  settings: Partial<ServerWords>;
  /** Of the own record: wins over the language stored on the device. */
  ownLanguage?: string;
  /** Shown until there are texts. */
  waiting?: ReactNode;
  children: ReactNode;
}

export function LanguageContextProvider({ settings, ownLanguage, waiting, children }: Props) {
  const stored = useSyncExternalStore(onLanguageStored, getStoredLanguage);
  const langId = knownLanguage(ownLanguage || stored);
  const language = useDictionary(textCatalogue(settings), langId);
  useEffect(() => {
    if (language) setPageLanguage(language.key2);
  }, [language]);
  return language ? <LanguageContext value={{ langId, language, setLanguage }}>{children}</LanguageContext> : waiting;
}

/** For the switch that picks a language. */
export function useLanguageContext(): LanguageContextValue {
  const value = useContext(LanguageContext);
  if (!value) throw new Error('Texts are read inside LanguageContextProvider.');
  return value;
}

export const useLanguage = () => useLanguageContext().language;

/** Hands the component the current dictionary as `language`. */
export function withLanguage<Props extends { language: LanguageDictionary }>(Component: ComponentType<Props>) {
  return function Speaking(props: Omit<Props, 'language'>) {
    return <Component {...({ ...props, language: useLanguage() } as Props)} />;
  };
}
