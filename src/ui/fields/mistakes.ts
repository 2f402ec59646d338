import { getIn, type FormikErrors } from 'formik';

/** What is wrong with a field, by its path. Formik takes a date or a list for a record whose fields have mistakes of their own. */
export function mistakeIn(errors: unknown, path: string): string | undefined {
  const found: unknown = getIn(errors, path);
  return typeof found === 'string' ? found : undefined;
}

/** What is wrong with the fields of a record within the form. */
export const mistakesIn = <Values>(errors: unknown, path: string): FormikErrors<Values> | undefined => getIn(errors, path);
