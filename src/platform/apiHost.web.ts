/** In a browser the app and the sandbox bank share one address. */
export const apiHost = process.env.EXPO_PUBLIC_API_HOST ?? globalThis.location?.origin ?? '';
