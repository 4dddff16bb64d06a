import { hide, preventAutoHideAsync } from 'expo-splash-screen';

// By default, a phone hides its splash screen at the first render, which has no page yet.
preventAutoHideAsync().catch(() => {});

/** Hides the phone's splash screen. The app's first page is ready. */
export const hideSplashScreen = hide;
