import type { ComponentProps } from 'react';
import { FormField } from '@/ui/fields/FormField';
import type { SignUpValues } from './signUpData';

type TextValue = { [Name in keyof SignUpValues]-?: SignUpValues[Name] extends string ? Name : never }[keyof SignUpValues];

export const SignUpField = (props: ComponentProps<typeof FormField> & { name: TextValue }) => <FormField {...props} />;
