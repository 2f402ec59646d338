import { useField, useFormikContext } from 'formik';
import { useEffect, useEffectEvent, useRef, type RefObject } from 'react';
import type { TextInput } from 'react-native';

/** The props of a text field within a form. After a save that has found mistakes, the first wrong field gets the focus. */
export function useTextField(name: string, givenRef?: RefObject<TextInput | null>) {
  const { initialValues, errors, isSubmitting, submitCount } = useFormikContext<object>();
  const [{ value }, { error, touched }, { setValue, setTouched }] = useField<string>(name);
  const ownRef = useRef<TextInput>(null);
  const innerRef = givenRef ?? ownRef;

  // The save button stands at the end of a long form: the mistake may be out of sight.
  const showFirstError = useEffectEvent(() => {
    const first = Object.keys(initialValues).find((each) => each in errors);
    if (error && first === name.split('.')[0]) innerRef.current?.focus();
  });
  useEffect(() => {
    if (submitCount > 0 && !isSubmitting) showFirstError();
  }, [submitCount, isSubmitting]);

  return { innerRef, value, error, touched, onChange: (text: string) => void setValue(text), onBlur: () => void setTouched(true) };
}
