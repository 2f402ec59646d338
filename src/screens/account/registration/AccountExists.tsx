import { useNavigation } from '@react-navigation/native';
import { useLanguage } from '@/texts/LanguageContext';
import { AlertModal } from '@/ui/dialogs/AlertModal';
import { Button } from '@/ui/press/Button';

interface Props {
  email: string;
  isOpen: boolean;
  close: () => void;
}

/** Leads whoever has registered before to the sign-in, with the address filled in. */
export function AccountExists({ email, isOpen, close }: Props) {
  const { signUpScreen: texts } = useLanguage();
  const { navigate } = useNavigation();
  const toSignIn = () => {
    close();
    navigate('SignIn', { email }, { pop: true, merge: true });
  };
  return (
    <AlertModal showModal={isOpen} showCloseBtn modalHandler={close} modalTitle={texts.accountExistsTitle} message={texts.accountExistsDesc}>
      <Button variant="filled" label={texts.toLogin} onPress={toSignIn} />
    </AlertModal>
  );
}
