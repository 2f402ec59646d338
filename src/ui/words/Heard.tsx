import { useEffect } from 'react';
import { Text, View } from 'react-native';
import { announce } from '@/platform/frame/announce';

interface Props {
  /** Nothing, until there is something to tell. */
  children?: string;
  /** Of what it is about: two things may be told in the same words. */
  id?: string;
}

/** Tells whoever only listens what others see appear. It takes no room. */
export function Heard({ children: text, id }: Props) {
  useEffect(() => {
    if (text) announce(text);
  }, [text, id]);
  return <View aria-live="polite" className="absolute h-px w-px overflow-hidden">{text ? <Text key={id} numberOfLines={1}>{text}</Text> : null}</View>;
}
