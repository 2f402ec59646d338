import { useEffect } from 'react';
import { Text, View } from 'react-native';
import { announce } from '@/platform/frame/announce';

interface Props {
  children?: string;
  /** What the text is about, since the same words may be told twice. */
  id?: string;
}

/** Has a screen reader say what others see appear. */
export function Heard({ children: text, id }: Props) {
  useEffect(() => {
    if (text) announce(text);
  }, [text, id]);
  return <View aria-live="polite" className="absolute h-px w-px overflow-hidden">{text ? <Text key={id} numberOfLines={1}>{text}</Text> : null}</View>;
}
