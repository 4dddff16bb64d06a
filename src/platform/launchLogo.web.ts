/** The page shows the logo by itself until the app's first page is there. */
export const hideLaunchLogo = () => document.getElementById('logo')?.remove();
