import { useEffect, useEffectEvent, useState } from 'react';
import { useLanguage } from '@/texts/LanguageContext';
import { SearchHeader } from './SearchHeader';

export interface SearchFieldProps {
  /** Called with the typed text after the `pause`, and at once when the field is emptied. */
  onSearch: (text: string) => void;
  /** In milliseconds. Without it, each letter is searched for. */
  pause?: number;
  /** Called with each letter. `isAsked` is false for a text that `errorOf` refuses. */
  onType?: (isAsked: boolean) => void;
  /** Why a text isn't searched for, such as too few letters. */
  errorOf?: (text: string) => string | undefined;
  placeholder?: string;
  defaultText?: string;
}

/** A search field with a state of its own, so that the list isn't drawn with each letter. */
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
