import type { ReactNode } from 'react';
import { Platform, Text } from 'react-native';
import { cn } from '@/ui/cn';
import { linkAddress, openLink } from '@/ui/words/openLink';

/** A page has links of its own: reached by keyboard, opened in a new tab, copied. */
const asPageLink = (address: string) => ({ href: address, hrefAttrs: { target: 'blank', rel: 'noopener noreferrer' } });

/** A link inside a text. Without an address that can be opened it is just words. */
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
