import { getIn, type FormikErrors } from 'formik';

/** The error at a path of the form. For dates and lists, Formik may give a record with errors of their parts. */
export function mistakeIn(errors: unknown, path: string): string | undefined {
  const found: unknown = getIn(errors, path);
  return typeof found === 'string' ? found : undefined;
}

export const mistakesIn = <Values>(errors: unknown, path: string): FormikErrors<Values> | undefined => getIn(errors, path);
