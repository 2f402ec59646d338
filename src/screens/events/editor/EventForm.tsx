import { FormikProvider } from 'formik';
import { useDeferredValue, useEffect, useEffectEvent, useState } from 'react';
import { Text, View, type ScrollView } from 'react-native';
import type { EventRecord } from '@/api/EventRecord';
import type { UserProfile } from '@/api/UserProfile';
import { theme } from '@/platform/config';
import { painted } from '@/platform/device/painted';
import { AboveKeyboard } from '@/platform/fields/AboveKeyboard';
import { KeyboardScrollView } from '@/platform/fields/KeyboardScrollView';
import { selectCommonState } from '@/state/common';
import { eventKey } from '@/state/events/eventCopies';
import { uploadsEnded } from '@/state/media/uploads';
import { showResponse } from '@/state/response';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { useLanguage } from '@/texts/LanguageContext';
import { notSent } from '@/texts/sentences/notSent';
import { clockIn } from '@/ui/events/recurrence/clockIn';
import { configRRules, type RecurringRulesForm } from '@/ui/events/recurrence/configRRules';
import { FormField } from '@/ui/fields/FormField';
import { Label } from '@/ui/fields/Label';
import { mistakeIn } from '@/ui/fields/mistakes';
import { begunForms, useKeptForm } from '@/ui/fields/useKeptForm';
import { eventValidation, validateEmail } from '@/ui/fields/validations';
import { UploadMedia } from '@/ui/files/UploadMedia';
import { BackButton } from '@/ui/frame/BackButton';
import { useFormWayBack } from '@/ui/frame/useFormWayBack';
import { useIsThere } from '@/ui/frame/useIsThere';
import { Layout } from '@/ui/frame/Layout';
import { Loader } from '@/ui/frame/Loader';
import { Icon } from '@/ui/icons/Icon';
import { Button } from '@/ui/press/Button';
import { Touchable } from '@/ui/press/Touchable';
import { useToday } from '@/ui/words/useToday';
import { RecurringModal } from '../recurrence/RecurringModal';
import { Admission } from './Admission';
import { typedOver } from './changedOver';
import { Circles } from './Circles';
import type { DateTimeSelection } from './DateTimePicker';
import { EventDates } from './EventDates';
import { correctedRule, newEvent, newPart, storedEvent, withoutPeople, type EventFormValues } from './eventForm';
import { FormPlace, FormPlaces } from './FormPlace';
import { Guests } from './Guests';
import { OrganizerLine } from './OrganizerLine';
import { newEventOwner } from './newEvents';
import { Organizers } from './Organizers';
import { PartForm } from './PartForm';
import { SubmitEvent } from './SubmitEvent';
import { useEventFiles } from './useEventFiles';
import { useSaving } from './useSaving';

interface Props {
  /** Without one, a new event is made. */
  event?: EventRecord;
  /** Chosen in the calendar. */
  day?: string;
  user: UserProfile;
}

export function EventForm({ event, day, user }: Props) {
  const language = useLanguage();
  const { screenTitles, eventLabels: texts, rrEventLabels } = language;
  const dispatch = useAppDispatch();
  const isThere = useIsThere();
  const settings = useAppSelector(selectCommonState);
  const today = useToday();
  const [about] = useState(() => (event ? `event/${eventKey(event)}` : newEventOwner()));
  const [scroll, setScroll] = useState<Pick<ScrollView, 'scrollTo'> | null>(null);
  const [barHeight, setBarHeight] = useState(0);
  const [picksRule, setPicksRule] = useState(false);
  const [isChecking, setIsChecking] = useState(false);
  const [initialValues] = useState(() => (event ? storedEvent(withoutPeople(event), user) : newEvent(user, settings, day)));
  /** The rule as it was opened or chosen, and the start that it was for. */
  const [ruled, setRuled] = useState(initialValues);
  const files = useEventFiles(about, event);
  /** Many parts take long to draw: the form opens before them. */
  const drawsParts = useDeferredValue(true, false);

  const form = useKeptForm<EventFormValues>(about, {
    initialValues,
    isNew: !event,
    merge: typedOver,
    validateOnChange: false,
    validateOnBlur: false,
    validationSchema: eventValidation(language, event ? undefined : today).shape({ emailToInvite: validateEmail(language).notRequired() }),
    onSubmit: async ({ emailToInvite, ...typed }) => {
      setIsChecking(false);
      await saving.save({ ...typed, emailToInvite: '', invitedMails: emailToInvite ? [...typed.invitedMails, emailToInvite] : typed.invitedMails });
      drop(); // what was typed during the save goes too
    },
  });
  const hasChanged = form.dirty || files.hasChanged;
  const { values, errors, touched, setFieldValue, setFieldTouched, setFieldError, setTouched, handleChange, handleBlur } = form;
  // Many parts take long to check: the check waits for a pause in typing.
  const check = useEffectEvent(() => void form.validateForm());
  useEffect(() => {
    if (values === initialValues) return;
    const pause = setTimeout(() => check(), 300);
    return () => clearTimeout(pause);
  }, [values, initialValues]);

  const drop = () => {
    form.resetForm({ values });
    files.clear();
  };
  const saving = useSaving({ about, edited: event, opened: initialValues, hasChanged, valuesOf: (record) => storedEvent(record, user), readFiles: files.read });

  const submitWhole = async () => {
    await painted(); // many parts take long to check
    await Promise.all(Object.values(files.owners).map(uploadsEnded));
    if (isThere()) await form.submitForm();
    else if (begunForms().includes(about)) dispatch(showResponse({ title: values.title, message: notSent[language.key] }));
  };
  const submit = () => {
    setIsChecking(true);
    return submitWhole().finally(() => setIsChecking(false));
  };
  const remind = event && !hasChanged && !saving.isUnsure ? () => saving.remind(event) : undefined;
  const save = remind ?? submit;
  // An event that is being sent keeps its draft, and needs no question.
  const goBack = useFormWayBack(hasChanged && !saving.isBusy ? { saveLabel: language.btn.saveAndSendBtn, save: () => !isChecking && save(), drop } : undefined);
  const followArrow = remind && !saving.isBusy && !saving.hasReminded ? remind : goBack;
  const remove = event && (() => saving.remove(event, values).then(drop));
  /** A series keeps its time zone, wherever it's edited. */
  const zone = event?.recurringConfig?.tzid;
  const set = <Name extends keyof EventFormValues>(name: Name, value: EventFormValues[Name]) => void setFieldValue(name, value);

  const changeDates = ({ startDate, endDate }: DateTimeSelection) => {
    set('recurringRules', correctedRule(ruled, values, startDate));
    set('startDate', startDate);
    set('endDate', endDate);
  };
  const chooseRule = (rule: RecurringRulesForm) => {
    const recurringRules = { ...rule, tzid: zone };
    set('recurringRules', recurringRules);
    setRuled({ ...values, recurringRules });
  };
  const addGuest = async () => {
    try {
      const mail = await validateEmail(language).validate(values.emailToInvite);
      set('invitedMails', [...values.invitedMails, mail]);
      set('emailToInvite', '');
    } catch (error) {
      setFieldError('emailToInvite', error instanceof Error ? error.message : undefined);
    }
  };
  const deletePart = (place: number) => {
    const others = <Item,>(list: Item[]) => list.filter((_part, index) => index !== place);
    void setTouched({ ...touched, parts: others(Array.from(values.parts, (_part, index) => touched.parts?.[index] ?? {})) }, false);
    set('parts', others(values.parts));
  };
  const { recurringLabel } = configRRules({ startDate: values.startDate, rules: values.recurringRules, labels: rrEventLabels });

  return (
    <Layout headerComponent={<BackButton title={screenTitles.newEventTitle} callback={followArrow} />}>
      <AboveKeyboard>
        <KeyboardScrollView ref={setScroll} barHeight={barHeight} className="flex-1">
          <FormPlaces form={form} scroll={scroll} className="gap-6 px-4 pb-10 pt-4">
            <FormikProvider value={form}>
              <FormPlace name="title" keepsLine><FormField name="title" placeholder={texts.titleLabel} /></FormPlace>
              <UploadMedia owner={files.owners.title} type="singleImageInput" addLabel={texts.addEventTitleImage} editLabel={texts.changeEventTitleImage} />
              <FormPlace name="organizerMsg"><OrganizerLine /></FormPlace>
            </FormikProvider>
            <FormPlace name="startDate">
              <FormPlace name="endDate">
                <EventDates startDate={values.startDate} endDate={values.endDate} error={mistakeIn(errors, 'startDate') ?? mistakeIn(errors, 'endDate')} onChange={changeDates} />
              </FormPlace>
            </FormPlace>
            <Touchable hasText onPress={() => setPicksRule(true)} className="mb-2 flex-row items-center justify-start gap-3 px-3">
              <Icon name="repeat" color={theme.ACTIVE_INPUT} />
              <Text className="shrink font-regular text-base text-text">{recurringLabel}</Text>
            </Touchable>
            <FormikProvider value={form}>
              <FormPlace name="location" keepsLine><FormField name="location" placeholder={texts.locationLabel} /></FormPlace>
              <FormPlace name="description" keepsLine><FormField name="description" placeholder={texts.descLabel} multiline /></FormPlace>
            </FormikProvider>

            {drawsParts && values.parts.map((part, place) => (
              <PartForm
                key={place}
                idx={place}
                values={part}
                errors={errors.parts?.[place]}
                touched={errors.parts?.[place] ? touched.parts?.[place] : undefined /* a save touches all parts, and draws the wrong ones anew */}
                handleChange={handleChange}
                handleBlur={handleBlur}
                setFieldValue={setFieldValue}
                deletePart={deletePart}
              />
            ))}
            {settings.events_parts_possible && <Button label={texts.parts.addPart} onPress={() => set('parts', [...values.parts, newPart()])} />}

            <FormPlace name="invitedKreises" keepsLine={values.invitedKreises.length === 0}>
              <Label>{texts.sendInvite}</Label>
              <Circles
                circles={values.invitedKreises}
                error={touched.invitedKreises ? mistakeIn(errors, 'invitedKreises') : undefined}
                onOpen={() => void setFieldTouched('invitedKreises')}
                onChange={(circles) => set('invitedKreises', circles)}
              />
            </FormPlace>
            <FormPlace name="emailToInvite" keepsLine={values.invitedMails.length === 0}>
              <Guests
                typed={values.emailToInvite}
                error={errors.emailToInvite}
                mails={values.invitedMails}
                onType={(text) => set('emailToInvite', text)}
                onAdd={addGuest}
                onChange={(mails) => set('invitedMails', mails)}
              />
            </FormPlace>
            <FormikProvider value={form}>
              <Admission
                visibility={values.visibility}
                registrationType={values.registrationType}
                participantsLimit={values.participantsLimit}
                usualLimit={initialValues.participantsLimit || settings.event_participants_limitation}
                onChange={set}
              />
            </FormikProvider>
            <Organizers organizers={values.organizers} onChange={(organizers) => set('organizers', organizers)} />
          </FormPlaces>
        </KeyboardScrollView>
        <View onLayout={({ nativeEvent }) => setBarHeight(nativeEvent.layout.height)}><SubmitEvent owner={files.owners.documents} isValid={form.isValid && !files.isUploading} submitHandler={save} showRemoveEvent={remove} /></View>
      </AboveKeyboard>
      <Loader isLoading={saving.isBusy || (isChecking && !files.isUploading)} />
      {saving.dialog}
      <RecurringModal
        key={values.startDate.getTime()}
        isOpen={picksRule}
        startDate={clockIn(zone, values.startDate)}
        setConfig={chooseRule}
        onClose={() => setPicksRule(false)}
      />
    </Layout>
  );
}
