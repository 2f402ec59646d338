import type { FormikErrors, FormikValues } from 'formik';
import type { ProfileChanges, UserProfile } from '@/api/UserProfile';
import { store, useAppDispatch, useAppSelector } from '@/state/store';
import { selectUser } from '@/state/users/users';
import { updateUserRequest } from '@/state/users/usersActions';
import { answered } from '@/state/watch';
import { useLanguage } from '@/texts/LanguageContext';
import { useKeptForm } from '@/ui/fields/useKeptForm';

interface Part<Values> {
  /** Fills the form. */
  read: (user: UserProfile | null) => Values;
  /** What is stored of it. Thrown, `{ message }` says why nothing can be. */
  write: (values: Values) => ProfileChanges;
  notices?: (values: Values) => string[];
  /** Asked by every save, not while somebody types. */
  validate?: (values: Values) => FormikErrors<Values>;
  /** Of an accepted save, what the server has left out and the member may want to correct. */
  leftOver?: (values: Values, stored: Values) => Values | undefined;
}

/** The form of a tab, which saves its part of the own record and leaves the rest alone. */
export function useProfileForm<Values extends FormikValues>(tab: string, { read, write, notices, validate, leftOver }: Part<Values>) {
  const { noUserLabel } = useLanguage().profileOther;
  const user = useAppSelector(selectUser);
  const dispatch = useAppDispatch();
  return useKeptForm(`profile/${tab}`, {
    initialValues: read(user),
    enableReinitialize: true,
    validate,
    validateOnChange: false,
    validateOnBlur: false,
    onSubmit: async (values, { setValues }) => {
      if (!user?.name) throw { message: noUserLabel };
      await dispatch(answered(updateUserRequest(write(values), false, notices?.(values))));
      const rest = leftOver?.(values, read(selectUser(store.getState())));
      if (rest) await setValues(rest);
    },
  });
}
