import { startActivityAsync } from 'expo-intent-launcher';
import { Linking, Platform } from 'react-native';

/** Opens the customer's inbox. Fails when the phone has no mail app. */
export async function openInbox() {
  if (Platform.OS !== 'android') return Linking.openURL('message://');
  await startActivityAsync('android.intent.action.MAIN', { category: 'android.intent.category.APP_EMAIL' });
}
