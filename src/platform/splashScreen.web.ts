/** The page's own HTML shows the logo until the app's first page is ready. */
export const hideSplashScreen = () => document.getElementById('logo')?.remove();
