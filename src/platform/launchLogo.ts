import { hide, preventAutoHideAsync } from 'expo-splash-screen';

// A phone takes its logo away with the first drawing, and that holds no page yet.
preventAutoHideAsync().catch(() => {});

/** What the phone shows from the icon's tap on gives way to the app's first page. */
export const hideLaunchLogo = hide;
