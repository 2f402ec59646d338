import type { ReactNode } from 'react';
import { Platform, Text } from 'react-native';
import { cn } from '@/ui/cn';
import { linkAddress, openLink } from '@/ui/words/openLink';

/** A real link of the page: keyboards reach it, and browsers can copy it or open it in a new tab. */
const asPageLink = (address: string) => ({ href: address, hrefAttrs: { target: 'blank', rel: 'noopener noreferrer' } });

/** A link within a text, or plain words if its address can't be opened. */
export function TextLink({ address, className, children }: { address?: string; className?: string; children: ReactNode }) {
  const link = linkAddress(address ?? '');
  if (!link) return <Text>{children}</Text>;
  const opens = Platform.OS === 'web' ? asPageLink(link) : { onPress: () => void openLink(link) };
  return (
    <Text role="link" className={cn('text-link underline', className)} {...opens}>
      {children}
    </Text>
  );
}
