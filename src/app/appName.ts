/** The name under which the phone starts the app. */
export const appName = { name: 'OlvanaMobileBank', displayName: 'OlvanaMobileBank' };
