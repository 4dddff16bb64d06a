import { Alert, type AlertButton } from 'react-native';

/** The phone's own dialog. Only its buttons close it. */
export const showAlert = (title: string, message?: string, buttons?: AlertButton[]) =>
  Alert.alert(title, message, buttons, { cancelable: false });
