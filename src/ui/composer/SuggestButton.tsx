import { useLanguage } from '@/texts/LanguageContext';
import { RoundButton } from '@/ui/press/RoundButton';
import type { Suggestion } from './useSuggestion';

interface Props {
  suggestion: Suggestion;
  onPress: () => unknown;
}

/** Asks for another suggestion, or stops the one that is on its way. */
export function SuggestButton({ suggestion: { loading, abort }, onPress }: Props) {
  const { global } = useLanguage();
  if (loading) return <RoundButton icon="stop" size={45} className="mt-[3px]" label={global.cancel} onPress={abort} />;
  return <RoundButton icon="refresh" size={45} className="mt-[3px]" label={global.generate} onPress={() => void onPress()} />;
}
