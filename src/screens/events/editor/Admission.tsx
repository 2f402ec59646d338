import { useState } from 'react';
import type { EventVisibility } from '@/api/EventRecord';
import { selectCommonState } from '@/state/common';
import { useAppSelector } from '@/state/store';
import { useLanguage } from '@/texts/LanguageContext';
import { Checkbox } from '@/ui/fields/Checkbox';
import { FormField } from '@/ui/fields/FormField';
import { SelectWrapper } from '@/ui/fields/SelectWrapper';
import { offeredVisibilities, type EventFormValues } from './eventForm';
import { FormPlace } from './FormPlace';

type Values = Pick<EventFormValues, 'visibility' | 'registrationType' | 'participantsLimit'>;

const registrationTypes = ['app', 'event'] as const;

interface Props extends Values {
  /** The limit that a box starts with when it's first ticked. */
  usualLimit: number | string;
  onChange: <Name extends keyof Values>(name: Name, value: EventFormValues[Name]) => void;
}

/** Who sees the event, how to register and how many may come, as far as the association leaves a choice. */
export function Admission({ visibility = 'invited_member', registrationType, participantsLimit, usualLimit, onChange }: Props) {
  const { eventLabels: texts } = useLanguage();
  const settings = useAppSelector(selectCommonState);
  const { disable_guest_function, event_show_website_option, event_creation_ask_registration_type, event_participants_limitation } = settings;
  const nameOf = (each: EventVisibility) => texts.visibilityOptions[each === 'all' && disable_guest_function && event_show_website_option ? 'allWithoutGuests' : each];
  const asksLink = registrationType === 'event' || (registrationType !== undefined && registrationType !== settings.event_standard_registration_option_link);
  const hasLimit = participantsLimit !== 0;
  /** Ticked again, the box begins with the limit that was typed before. */
  const [lastLimit, setLastLimit] = useState(usualLimit);
  const toggleLimit = () => {
    if (hasLimit) setLastLimit(participantsLimit);
    onChange('participantsLimit', hasLimit ? 0 : lastLimit);
  };

  return (
    <>
      {(!disable_guest_function || event_show_website_option) && (
        <SelectWrapper value={visibility} onValueChange={(chosen: EventVisibility) => onChange('visibility', chosen)}>
          <SelectWrapper.Trigger placeholder={texts.visibility}>{nameOf(visibility)}</SelectWrapper.Trigger>
          <SelectWrapper.List>
            {offeredVisibilities(settings).map((each) => <SelectWrapper.Item key={each} value={each}>{nameOf(each)}</SelectWrapper.Item>)}
          </SelectWrapper.List>
        </SelectWrapper>
      )}
      {event_creation_ask_registration_type && (
        <SelectWrapper value={registrationType} onValueChange={(chosen: (typeof registrationTypes)[number]) => onChange('registrationType', chosen)}>
          <SelectWrapper.Trigger placeholder={texts.registrationVia}>{registrationType ? texts.eventRegistrationType[registrationType] : ''}</SelectWrapper.Trigger>
          <SelectWrapper.List>
            {registrationTypes.map((each) => <SelectWrapper.Item key={each} value={each}>{texts.eventRegistrationType[each]}</SelectWrapper.Item>)}
          </SelectWrapper.List>
        </SelectWrapper>
      )}
      {asksLink && (
        <FormPlace name="registrationLink">
          <FormField name="registrationLink" label={texts.eventRegistrationType.enterLink} placeholder={texts.eventRegistrationType.placeholderText} />
        </FormPlace>
      )}
      {event_participants_limitation !== 0 && (
        <>
          <Checkbox label={texts.participantsWarning} isChecked={hasLimit} setIsChecked={toggleLimit} />
          {hasLimit && <FormField name="participantsLimit" placeholder={texts.maximalParticipants} keyboardType="decimal-pad" />}
        </>
      )}
    </>
  );
}
