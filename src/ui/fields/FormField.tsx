import type { ComponentProps, RefObject } from 'react';
import type { TextInput } from 'react-native';
import { FormInput } from './FormInput';
import { useTextField } from './useTextField';

interface Props extends Omit<ComponentProps<typeof FormInput>, 'value' | 'onChange' | 'error' | 'touched' | 'innerRef'> {
  innerRef?: RefObject<TextInput | null>;
}

export const FormField = ({ name, innerRef, ...field }: Props) => <FormInput name={name} {...useTextField(name, innerRef)} {...field} />;
