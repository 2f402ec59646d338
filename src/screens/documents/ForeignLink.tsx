import { theme } from '@/platform/config';
import { useLanguage } from '@/texts/LanguageContext';
import { AlertModal } from '@/ui/dialogs/AlertModal';
import { ButtonBackground } from '@/ui/press/ButtonBackground';
import { openLink } from '@/ui/words/openLink';

/** Offers to open a link in the browser, which shows whose page it is. */
export function ForeignLink({ address, onClose }: { address: string; onClose: () => void }) {
  const { post, logoutAlert } = useLanguage();
  const open = async () => {
    await openLink(address);
    onClose();
  };
  return (
    <AlertModal showModal modalTitle={new URL(address).host} modalHandler={onClose}>
      <ButtonBackground label={post.openPdf} onPress={open} />
      <ButtonBackground label={logoutAlert.dismiss} background={theme.BUTTON_SECONDARY} onPress={onClose} />
    </AlertModal>
  );
}
