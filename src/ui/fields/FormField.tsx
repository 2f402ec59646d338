import { useField, useFormikContext } from 'formik';
import { useEffect, useEffectEvent, useRef, type ComponentProps, type RefObject } from 'react';
import type { TextInput } from 'react-native';
import { FormInput } from './FormInput';

interface Props extends Omit<ComponentProps<typeof FormInput>, 'value' | 'onChange' | 'error' | 'touched' | 'innerRef'> {
  innerRef?: RefObject<TextInput | null>;
}

/** A text field of the form around it. Once a save has found mistakes, the first wrong field has the focus. */
export function FormField({ name, innerRef, ...field }: Props) {
  const { initialValues, errors, isSubmitting, submitCount } = useFormikContext<object>();
  const [{ value }, { error, touched }, { setValue, setTouched }] = useField<string>(name);
  const ownRef = useRef<TextInput>(null);
  const input = innerRef ?? ownRef;

  // The button stands at the end of a long form: what is wrong may be out of sight.
  const showFirstError = useEffectEvent(() => {
    const first = Object.keys(initialValues).find((each) => each in errors);
    if (error && first === name.split('.')[0]) input.current?.focus();
  });
  useEffect(() => {
    if (submitCount > 0 && !isSubmitting) showFirstError();
  }, [submitCount, isSubmitting]);

  return (
    <FormInput
      name={name}
      innerRef={input}
      value={value}
      error={error}
      touched={touched}
      onChange={(text) => void setValue(text)}
      onBlur={() => void setTouched(true)}
      {...field}
    />
  );
}
