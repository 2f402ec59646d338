import { Alert } from 'react-native';

export interface Question {
  title: string;
  message?: string;
  confirm: string;
  dismiss: string;
}

/** Resolves with true only when the member agreed. */
export const askToConfirm = ({ title, message, confirm, dismiss }: Question) =>
  new Promise<boolean>((resolve) =>
    Alert.alert(
      title,
      message,
      [
        { text: dismiss, style: 'cancel', onPress: () => resolve(false) },
        { text: confirm, onPress: () => resolve(true) },
      ],
      { cancelable: true, onDismiss: () => resolve(false) },
    ),
  );
