import type { ReactNode } from 'react';
import { Text } from 'react-native';
import { cn } from '@/ui/cn';
import { TextLink } from '@/ui/press/TextLink';

interface Props {
  title: string;
  value?: string | readonly string[] | false;
  /** Opens with a tap on the value. */
  link?: string;
  /** In place of the value. */
  children?: ReactNode;
}

/** An address that was typed with its scheme twice opens with the inner one; one without any gets the usual. */
function addressOf(link: string) {
  const inner = link.trim().replace(/^https?:\/\/(?=https?:\/\/)/i, '');
  return /^[a-z]+:/i.test(inner) ? inner : `https://${inner}`;
}

/** A title and what the member has filled in. */
export function ProfileItem({ title, value, link, children }: Props) {
  // Whatever else an older record holds here is no text.
  const text = typeof value === 'string' ? value : Array.isArray(value) ? value.join(', ') : '';
  if (!text.trim() && !children) return null;
  return (
    <Text selectable className={cn('px-4 py-1 font-regular text-base text-text', text.includes('@') && 'web:hyphens-none')}>
      <Text className="text-muted">{title.trim()}: </Text>
      {children ?? (link ? <TextLink address={addressOf(link)}>{text}</TextLink> : text)}
    </Text>
  );
}
