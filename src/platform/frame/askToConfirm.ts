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
        { text: confirm, onPress: () => resolve(true) },
        { text: dismiss, onPress: () => resolve(false) }, // an iPhone would put a button of the style "cancel" first
      ],
      { cancelable: true, onDismiss: () => resolve(false) },
    ),
  );
