/** The page's own HTML shows the logo until the app's first page is ready. */
export const hideLaunchLogo = () => document.getElementById('logo')?.remove();
