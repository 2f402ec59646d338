import { theme } from '@/platform/config';
import { useLanguage } from '@/texts/LanguageContext';
import { IconButton } from '@/ui/press/IconButton';
import { fullName } from './fullName';
import { useContactRequest } from './useContactRequest';

/** Sends a contact request to the member of a row. Hidden where none is possible. */
export function ContactRequestButton({ member }: { member: Parameters<typeof useContactRequest>[0] & { lastname?: string } }) {
  const { profileDetails } = useLanguage();
  const ask = useContactRequest(member);
  if (!ask) return null;
  return <IconButton icon="account-plus-outline" size={28} color={theme.TOUCHABLE_PRIMARY} label={`${profileDetails.addContactLabel}: ${fullName(member)}`} onPress={ask} />;
}
