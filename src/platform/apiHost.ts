import Constants from 'expo-constants';

/** While developing, the bank answers where the phone found the app: at the developer's machine. */
export const apiHost =
  process.env.EXPO_PUBLIC_API_HOST ?? `http://${Constants.expoConfig?.hostUri ?? 'localhost:8081'}`;
