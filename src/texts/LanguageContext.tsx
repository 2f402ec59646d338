import { createContext, useContext, useEffect, useState, useSyncExternalStore, type ComponentType, type ReactNode } from 'react';
import { setPageLanguage } from '@/platform/device/pageLanguage';
import { renewPage } from '@/platform/device/renewPage';
import type { LanguageCode } from './LanguageCode';
import type { LanguageDictionary, ServerWords } from './LanguageDictionary';
import { loadedLanguages, loadLanguage, onLanguageLoaded } from './languages';
import { getStoredLanguage, knownLanguage, onLanguageStored, setLanguage } from './storedLanguage';
import { currentDictionary, textCatalogue, type TextCatalogue } from './textCatalogue';

export interface LanguageContextValue {
  /** The chosen language. Its dictionary may still be loading. */
  langId: LanguageCode;
  language: LanguageDictionary;
  setLanguage: (code: LanguageCode) => void;
}

// Begins to load before the first drawing, which waits for it.
void loadLanguage(getStoredLanguage());

const LanguageContext = createContext<LanguageContextValue | undefined>(undefined);

const pause = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

/** Keeps the old dictionary until the new one has loaded. At the start it shows no texts rather than German ones. */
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
  /** From the own record. It counts more than the language of the device. */
  ownLanguage?: string;
  /** Shown until the first texts are there. */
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

export function useLanguageContext(): LanguageContextValue {
  const value = useContext(LanguageContext);
  if (!value) throw new Error('Texts are read inside LanguageContextProvider.');
  return value;
}

export const useLanguage = () => useLanguageContext().language;

/** Passes the dictionary to the component as `language`. */
export function withLanguage<Props extends { language: LanguageDictionary }>(Component: ComponentType<Props>) {
  return function Speaking(props: Omit<Props, 'language'>) {
    return <Component {...({ ...props, language: useLanguage() } as Props)} />;
  };
}
