import { applicationId } from 'expo-application';
import { isIOS } from './build';

const app_store_url = `https://apps.apple.com/app/id${process.env.EXPO_PUBLIC_APP_STORE_ID}`;
const play_store_url = `https://play.google.com/store/apps/details?id=${applicationId}`;

/** The app's page in the phone's app store. */
export const storePage = isIOS ? app_store_url : play_store_url;
