import { useFormikContext } from 'formik';
import { useEffect, useEffectEvent, useRef, type ComponentProps, type RefObject } from 'react';
import type { TextInput } from 'react-native';
import { FormInput } from '@/ui/fields/FormInput';
import { emptyForm, type SignUpValues } from './signUpData';

type TextValue = { [Name in keyof SignUpValues]-?: SignUpValues[Name] extends string ? Name : never }[keyof SignUpValues];

interface Props extends Omit<ComponentProps<typeof FormInput>, 'name' | 'value' | 'onChange' | 'error' | 'touched' | 'innerRef'> {
  name: TextValue;
  innerRef?: RefObject<TextInput | null>;
}

const fieldNames = Object.keys(emptyForm) as (keyof SignUpValues)[];

/** A text field of the registration form. */
export function SignUpField({ name, innerRef, ...field }: Props) {
  const { values, errors, touched, setFieldValue, setFieldTouched, isSubmitting, submitCount } = useFormikContext<SignUpValues>();
  const ownRef = useRef<TextInput>(null);
  const input = innerRef ?? ownRef;

  // The button stands at the end of a long form: what is wrong may be out of sight.
  const showFirstError = useEffectEvent(() => {
    if (fieldNames.find((field) => errors[field]) === name) input.current?.focus();
  });
  useEffect(() => {
    if (submitCount > 0 && !isSubmitting) showFirstError();
  }, [submitCount, isSubmitting]);

  return (
    <FormInput
      name={name}
      innerRef={input}
      value={values[name]}
      error={errors[name]}
      touched={touched[name]}
      onChange={(text) => void setFieldValue(name, text)}
      onBlur={() => void setFieldTouched(name)}
      {...field}
    />
  );
}
