import { useEffect } from 'react';
import { getAutocompleteEventsRequest } from '@/state/events/eventsActions';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { useLanguage } from '@/texts/LanguageContext';
import { AutocompleteInput } from '@/ui/fields/AutocompleteInput';
import { useTextField } from '@/ui/fields/useTextField';

/** Suggests how others have named the organiser before. */
export function OrganizerLine() {
  const { eventLabels: texts } = useLanguage();
  const dispatch = useAppDispatch();
  const known = useAppSelector(({ events }) => events.eventSubs);
  const { onChange, ...field } = useTextField('organizerMsg');
  useEffect(() => void dispatch(getAutocompleteEventsRequest()), [dispatch]);
  return (
    <AutocompleteInput
      label={texts.eventLabel}
      placeholder={texts.eventLabel}
      className="bg-white"
      {...field}
      data={known.flatMap(({ text }) => (text ? { value: text, label: text } : []))}
      onChangeText={onChange}
      selectItem={onChange}
    />
  );
}
