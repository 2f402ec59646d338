import { useEffect } from 'react';
import { getAutocompleteEventsRequest } from '@/state/events/eventsActions';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { useLanguage } from '@/texts/LanguageContext';
import { AutocompleteInput } from '@/ui/fields/AutocompleteInput';

interface Props {
  value: string;
  error?: string;
  touched: boolean;
  onChange: (text: string) => void;
  onBlur: () => void;
}

/** Who holds the event, in words that others may have used before. */
export function OrganizerLine({ value, error, touched, onChange, onBlur }: Props) {
  const { eventLabels: texts } = useLanguage();
  const dispatch = useAppDispatch();
  const known = useAppSelector(({ events }) => events.eventSubs);
  useEffect(() => void dispatch(getAutocompleteEventsRequest()), [dispatch]);
  return (
    <AutocompleteInput
      label={texts.eventLabel}
      placeholder={texts.eventLabel}
      className="bg-white"
      value={value}
      error={error}
      touched={touched}
      data={known.map(({ text }) => ({ value: text, label: text }))}
      onChangeText={onChange}
      selectItem={onChange}
      onBlur={onBlur}
    />
  );
}
