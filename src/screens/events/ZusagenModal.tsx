import { useFormik } from 'formik';
import { View } from 'react-native';
import { object, string } from 'yup';
import type { EventRecord } from '@/api/EventRecord';
import { getEventById } from '@/api/events';
import { theme } from '@/platform/config';
import { answered } from '@/state/actions/watch';
import { sendOnce } from '@/state/drafts/sending';
import { isSeries } from '@/state/events/eventCopies';
import { addEventGuestRequest } from '@/state/events/eventsActions';
import { reloadPlaces } from '@/state/events/places';
import { useAppDispatch } from '@/state/store';
import { useLanguage } from '@/texts/LanguageContext';
import { AlertModal } from '@/ui/dialogs/AlertModal';
import { Input } from '@/ui/fields/Input';
import { patterns, withoutBlanks } from '@/ui/fields/patterns';
import { ButtonBackground } from '@/ui/press/ButtonBackground';

/** Registers a guest who has no account. */
export function ZusagenModal({ event, onClose }: { event: EventRecord; onClose: () => void }) {
  const { eventLabels, zusagenModalComponent: texts } = useLanguage();
  const dispatch = useAppDispatch();

  const schema = object({
    guestName: string().trim().required(texts.required),
    guestEmail: string().ensure().transform(withoutBlanks).matches(patterns.email, { message: texts.incorrectEmail, excludeEmptyString: true }),
    inviter: string().trim().required(texts.required),
  });
  const form = useFormik({
    initialValues: { guestName: '', guestEmail: '', inviter: '' },
    validationSchema: schema,
    onSubmit: async (values) => {
      const guest = schema.cast(values);
      const find = async () => {
        const { Data: latest } = await getEventById(event._id, isSeries(event), event.startDate, event.endDate);
        if (!latest?.acceptedGuests?.some((each) => typeof each === 'object' && each.name === guest.guestName && each.inviter === guest.inviter)) return;
        await dispatch(reloadPlaces(event));
        return true;
      };
      await dispatch(sendOnce<unknown>(`event/${event._id}/guest`, guest, () => dispatch(answered(addEventGuestRequest(event._id, guest.guestEmail, guest))), find));
      onClose();
    },
  });
  const field = (name: keyof typeof form.values) => ({
    value: form.values[name],
    onChangeText: (text: string) => void form.setFieldValue(name, text),
    error: form.touched[name] ? form.errors[name] : undefined,
  });
  const leave = (name: keyof typeof form.values) => () => void form.setFieldTouched(name);

  return (
    <AlertModal showModal modalTitle={eventLabels.linkLabel}>
      <View className="gap-3 pb-5">
        <Input {...field('guestName')} placeholder={texts.name} autoCapitalize="none" onBlur={leave('guestName')} />
        <Input {...field('guestEmail')} placeholder={texts.email} autoCapitalize="none" keyboardType="email-address" />
        <Input {...field('inviter')} placeholder={texts.invitedBy} autoCapitalize="none" onBlur={leave('inviter')} />
      </View>
      <ButtonBackground label={texts.save} disabled={!form.values.guestName || !form.values.inviter} onPress={form.submitForm} />
      <ButtonBackground label={texts.cancel} background={theme.BUTTON_SECONDARY} onPress={onClose} />
    </AlertModal>
  );
}
