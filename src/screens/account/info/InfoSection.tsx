import type { ReactNode } from 'react';
import { View } from 'react-native';
import { UITextView } from '@/ui/words/UITextView';

export const InfoSection = ({ title, children }: { title: string; children?: ReactNode }) => (
  <View className="px-5 py-2.5">
    <UITextView selectable role="heading" aria-level={2} className="font-heading-bold text-lg text-text">{title}</UITextView>
    <View className="py-2.5">{children}</View>
  </View>
);
