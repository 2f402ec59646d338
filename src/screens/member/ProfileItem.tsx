import type { ReactNode } from 'react';
import { Text } from 'react-native';
import { cn } from '@/ui/cn';
import { TextLink } from '@/ui/press/TextLink';

interface Props {
  title: string;
  value?: string | readonly string[] | false;
  /** Opened by a tap on the value. */
  link?: string;
  children?: ReactNode;
}

/** Some addresses were typed with two schemes: the inner one counts. One without a scheme gets https. */
function addressOf(link: string) {
  const inner = link.trim().replace(/^https?:\/\/(?=https?:\/\/)/i, '');
  return /^[a-z]+:/i.test(inner) ? inner : `https://${inner}`;
}

export function ProfileItem({ title, value, link, children }: Props) {
  // Older records may hold other things here.
  const text = typeof value === 'string' ? value : Array.isArray(value) ? value.join(', ') : '';
  if (!text.trim() && !children) return null;
  return (
    <Text selectable className={cn('px-4 py-1 font-regular text-base text-text', text.includes('@') && 'web:hyphens-none')}>
      <Text className="text-muted">{title.trim()}: </Text>
      {children ?? (link ? <TextLink address={addressOf(link)}>{text}</TextLink> : text)}
    </Text>
  );
}
