import { useFormik } from 'formik';
import { View } from 'react-native';
import type { EventRecord } from '@/api/EventRecord';
import { getEventById } from '@/api/events';
import { getConfig } from '@/platform/config';
import { isSeries } from '@/state/events/eventCopies';
import { addEventGuestRequest } from '@/state/events/eventsActions';
import { reloadPlaces } from '@/state/events/registration';
import { sendOnce } from '@/state/sending';
import { useAppDispatch } from '@/state/store';
import { answered } from '@/state/watch';
import { useLanguage } from '@/texts/LanguageContext';
import { AlertModal } from '@/ui/dialogs/AlertModal';
import { Input } from '@/ui/fields/Input';
import { patterns, validateInput, withoutBlanks } from '@/ui/fields/patterns';
import { ButtonBackground } from '@/ui/press/ButtonBackground';

const { theme } = getConfig();

interface Guest {
  name: string;
  email: string;
  inviter: string;
}

const trimmed = ({ name, email, inviter }: Guest): Guest => ({ name: name.trim(), email: withoutBlanks(email), inviter: inviter.trim() });

/** Registers a guest who has no account. */
export function ZusagenModal({ event, onClose }: { event: EventRecord; onClose: () => void }) {
  const { eventLabels, zusagenModalComponent: texts } = useLanguage();
  const dispatch = useAppDispatch();

  const form = useFormik<Guest>({
    initialValues: { name: '', email: '', inviter: '' },
    validate: (values) => {
      const { name, email, inviter } = trimmed(values);
      return {
        ...(!name && { name: texts.required }),
        ...(email && !validateInput(email, patterns.email) && { email: texts.incorrectEmail }),
        ...(!inviter && { inviter: texts.required }),
      };
    },
    onSubmit: async (values) => {
      const { name, email, inviter } = trimmed(values);
      const guest = { guestName: name, guestEmail: email, inviter };
      const find = async () => {
        const { Data: latest } = await getEventById(event._id, isSeries(event), event.startDate, event.endDate);
        if (!latest?.acceptedGuests?.some((each) => typeof each === 'object' && each.name === name && each.inviter === inviter)) return;
        await dispatch(reloadPlaces(event));
        return true;
      };
      await dispatch(sendOnce<unknown>(`event/${event._id}/guest`, guest, () => dispatch(answered(addEventGuestRequest(event._id, email, guest))), find));
      onClose();
    },
  });
  const field = (name: keyof Guest) => ({
    value: form.values[name],
    onChangeText: (text: string) => void form.setFieldValue(name, text),
    error: form.touched[name] ? form.errors[name] : undefined,
  });
  const leave = (name: keyof Guest) => () => void form.setFieldTouched(name);

  return (
    <AlertModal showModal modalTitle={eventLabels.linkLabel}>
      <View className="gap-3 pb-5">
        <Input {...field('name')} placeholder={texts.name} autoCapitalize="none" onBlur={leave('name')} />
        <Input {...field('email')} placeholder={texts.email} autoCapitalize="none" keyboardType="email-address" />
        <Input {...field('inviter')} placeholder={texts.invitedBy} autoCapitalize="none" onBlur={leave('inviter')} />
      </View>
      <ButtonBackground label={texts.save} disabled={!form.values.name || !form.values.inviter} onPress={form.submitForm} />
      <ButtonBackground label={texts.cancel} background={theme.BUTTON_SECONDARY} onPress={onClose} />
    </AlertModal>
  );
}
