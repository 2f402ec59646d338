import type { FormikErrors, FormikValues } from 'formik';
import type { ProfileChanges, UserProfile } from '@/api/UserProfile';
import { answered } from '@/state/actions/watch';
import { changedIn, over } from '@/state/records/over';
import { store, useAppDispatch, useAppSelector } from '@/state/store';
import { selectUser } from '@/state/users/users';
import { updateUserRequest } from '@/state/users/usersActions';
import { useLanguage } from '@/texts/LanguageContext';
import { useKeptForm } from '@/ui/fields/useKeptForm';

interface Part<Values> {
  /** Fills the form. */
  read: (user: UserProfile | null) => Values;
  /** The fields of the own record that the form changes. */
  write: (values: Values) => ProfileChanges;
  /** Why the form can't be saved. */
  refusal?: (values: Values) => string | undefined;
  notices?: (values: Values) => string[];
  /** Called by a save, not while somebody types. */
  validate?: (values: Values) => FormikErrors<Values>;
  /** Adds what the server hasn't taken from a save to the stored values, which hold what was typed meanwhile. */
  leftOver?: (sent: Values, stored: Values) => Values;
}

/** The form of a tab. It saves its part of the own record alone. */
export function useProfileForm<Values extends FormikValues>(tab: string, { read, write, refusal, notices, validate, leftOver }: Part<Values>) {
  const { noUserLabel } = useLanguage().profileOther;
  const user = useAppSelector(selectUser);
  const dispatch = useAppDispatch();
  return useKeptForm(`profile/${tab}`, {
    initialValues: read(user),
    enableReinitialize: true,
    validate,
    validateOnChange: false,
    validateOnBlur: false,
    onSubmit: async (values, { setValues }, sent) => {
      if (!user?.name) throw { message: noUserLabel };
      const message = refusal?.(values);
      if (message) throw { message };
      const change = (own: UserProfile) => changedIn(write(read(own)), write(over(read(own), values, read(user), ...sent)));
      await dispatch(answered(updateUserRequest(change, false, notices?.(values))));
      const stored = read(selectUser(store.getState()));
      if (leftOver) await setValues((typed) => leftOver(values, over(stored, typed, values)));
    },
  });
}
