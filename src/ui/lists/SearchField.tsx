import { useEffect, useEffectEvent, useState } from 'react';
import { useLanguage } from '@/texts/LanguageContext';
import { SearchHeader } from './SearchHeader';

export interface SearchFieldProps {
  /** Asks for what was typed; for an emptied field at once. */
  onSearch: (text: string) => void;
  /** How long nothing is typed before it asks, in milliseconds. Without it, each letter asks. */
  pause?: number;
  /** Called with each letter, and whether the text will be asked for. */
  onType?: (isAsked: boolean) => void;
  /** Why a text is not asked for, such as too few letters. */
  errorOf?: (text: string) => string | undefined;
  placeholder?: string;
  /** What was searched for at an earlier visit. */
  defaultText?: string;
}

/** A search field that keeps its own text, so that a letter draws no list again. */
export function SearchField({ onSearch, pause = 0, onType, errorOf, placeholder, defaultText = '' }: SearchFieldProps) {
  const { searchInput } = useLanguage();
  const [text, setText] = useState(defaultText);
  const [error, setError] = useState<string>();
  const [waiting, setWaiting] = useState<string>();

  const ask = useEffectEvent((typed: string) => onSearch(typed));
  useEffect(() => {
    if (waiting === undefined) return;
    const timer = setTimeout(() => ask(waiting), pause);
    return () => clearTimeout(timer);
  }, [waiting, pause]);

  const clear = () => {
    setText('');
    setError(undefined);
    setWaiting(undefined);
    onSearch('');
  };
  const type = (typed: string) => {
    if (!typed) return clear();
    const refusal = errorOf?.(typed);
    setText(typed);
    setError(refusal);
    setWaiting(refusal ? undefined : typed);
    onType?.(!refusal);
  };

  return <SearchHeader value={text} onChangeText={type} clearSearch={clear} placeholder={placeholder ?? searchInput.placeholder} error={error} />;
}
