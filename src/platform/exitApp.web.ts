/** Puts an empty page in the app's place, so that nothing of it stays usable. */
export const exitApp = () => window.location.replace('about:blank');
