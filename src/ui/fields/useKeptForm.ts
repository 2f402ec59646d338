import { useFormik, type FormikConfig, type FormikHelpers, type FormikValues } from 'formik';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { isLeftBehind, isUnanswered } from '@/api/noAnswer';
import { clearDraft, formOwner, selectDraft, write } from '@/state/drafts/writing';
import { changedIn, over, same } from '@/state/records/over';
import { store } from '@/state/store';

interface Typed {
  typed: FormikValues;
  /** The values of the record that it replaces. */
  over: FormikValues;
  at: number;
}

const drafts = {
  get: (about: string) => selectDraft(store.getState(), formOwner(about)).along as Typed | undefined,
  set: (about: string, along: Typed) => store.dispatch(write({ owner: formOwner(about), along })),
  delete: (about: string) => store.dispatch(clearDraft(formOwner(about))),
};

/** What the forms with unsaved content are about. */
export const begunForms = () =>
  Object.keys(store.getState().writing).flatMap((owner) => (owner.startsWith(formOwner('')) ? owner.slice(formOwner('').length) : []));

/** Passwords aren't remembered. */
const typedInto = (record: FormikValues, values: FormikValues, ...sent: FormikValues[]) =>
  Object.fromEntries(Object.entries(changedIn(record, values, ...sent)).filter(([name]) => !/password/i.test(name)));

/** Whether all that was typed stands in the sent values. */
const isPartOf = (sent: FormikValues, typed: FormikValues = {}) => Object.entries(typed).every(([name, value]) => same(value, sent[name]));

interface Config<Values> extends Omit<FormikConfig<Values>, 'onReset' | 'onSubmit'> {
  /** `sent`: for `over` and `changedIn`. */
  onSubmit: (values: Values, helpers: FormikHelpers<Values>, sent: Values[]) => unknown;
  /** There is no record yet: the draft also keeps the values that the form has begun with. */
  isNew?: boolean;
  /** Lays what was typed over a record that has changed since, as `over` does. */
  merge?: (latest: Values, typed: Values, opened: Values) => Values;
  /** Changes a draft before it is shown again. */
  goOn?: (draft: Partial<Values>) => Partial<Values>;
  /** In milliseconds. How long the form keeps what was typed, where the next one at the device is somebody else. */
  longest?: number;
}

/**
 * `useFormik` for a form that finds again what was typed into it, whatever took the screen away. `about` names the form and
 * what it is about: `event/${event._id}`. The draft is gone once `onSubmit` has ended well, which waits for the server's yes,
 * or when it is given up by `resetForm()`. With `enableReinitialize`, what wasn't changed here follows the record.
 */
export function useKeptForm<Values extends FormikValues>(about: string, config: Config<Values>) {
  const { initialValues, enableReinitialize, onSubmit, isNew = false, merge = over, goOn, longest, ...rest } = config;
  const [saved, setSaved] = useState<Values>();
  /** What is on its way or went out without an answer, until the record has been read again: it may be stored, and can be taken back. */
  const sent = useRef<Values[]>([]);
  const form = useFormik<Values>({
    ...rest,
    initialValues,
    onReset: () => {
      sent.current = [];
      drafts.delete(about);
    },
    onSubmit: async (values, helpers) => {
      const before = sent.current;
      const tries = [...before, values];
      sent.current = tries;
      try {
        await onSubmit(values, helpers, before);
        sent.current = [];
      } catch (refusal) {
        sent.current = isUnanswered(refusal) && !isLeftBehind(refusal) ? tries : before;
        return refusal; // Formik swallows what is thrown once the form has gone
      }
      if (isPartOf(values, drafts.get(about)?.typed)) drafts.delete(about);
      setSaved(values);
    },
  });

  const begin = useEffectEvent(() => {
    const draft = drafts.get(about);
    const tries = sent.current;
    form.resetForm({ values: initialValues });
    if (!draft || (longest && draft.at < Date.now() - longest)) return;
    const whole = (values: FormikValues) => ({ ...initialValues, ...values });
    // Formik leaves out a field that was emptied to `undefined`: `over` alone names it.
    const emptied = Object.fromEntries(Object.keys(draft.over).map((name) => [name, undefined]));
    // The form's own save has changed the record: what was typed during it stands.
    const typed: FormikValues = form.isSubmitting || isNew
      ? draft.typed
      : [whole(draft.over), ...tries].reduce((latest, before) => merge(latest, whole({ ...emptied, ...draft.typed }), before), initialValues);
    void form.setValues({ ...initialValues, ...(goOn?.(typed as Partial<Values>) ?? typed) });
  });
  const record = enableReinitialize ? JSON.stringify(initialValues) : '';
  useEffect(() => begin(), [about, record]);

  /** What the server has made of the values may differ from what was typed. */
  const refill = useEffectEvent((sent: Values) => {
    if (enableReinitialize && isPartOf(sent, typedInto(initialValues, form.values))) begin();
  });
  useEffect(() => {
    if (saved) refill(saved);
  }, [saved]);

  const keep = useEffectEvent(() => {
    const typed = typedInto(form.initialValues, form.values, ...sent.current);
    const replaced = typedInto(form.values, form.initialValues);
    if (Object.keys({ ...typed, ...replaced }).length === 0) drafts.delete(about);
    else drafts.set(about, { typed: isNew ? typedInto({}, form.values) : typed, over: replaced, at: Date.now() });
  });
  useEffect(() => keep(), [form.values]);

  const forget = useEffectEvent(() => {
    if (form.dirty) form.resetForm();
  });
  useEffect(() => {
    const timer = longest && setTimeout(forget, longest);
    return () => clearTimeout(timer);
  }, [form.values, longest]);

  const submitForm = async () => {
    const refusal: unknown = await form.submitForm();
    if (refusal) throw refusal;
  };
  return { ...form, submitForm };
}
