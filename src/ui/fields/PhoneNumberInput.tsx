import { Suspense, type ComponentProps } from 'react';
import { View } from 'react-native';
import { lazyScreen } from '@/ui/frame/lazyScreen';
import type { PhoneNumberField } from './PhoneNumberField';

// The number formats of all countries are large.
const Field = lazyScreen<ComponentProps<typeof PhoneNumberField>>(async () => (await import('./PhoneNumberField')).PhoneNumberField);

/** A phone number with its country. The number is handed on with its calling code, and only after a change. */
export const PhoneNumberInput = (props: ComponentProps<typeof PhoneNumberField>) => (
  <Suspense fallback={<View className="h-[97px]" />}>
    <Field {...props} />
  </Suspense>
);
