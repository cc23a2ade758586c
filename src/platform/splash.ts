/*
 * Passes the call on to expo-splash-screen, which hides the native splash screen.
 */
import { hide } from 'expo-splash-screen';

export const hideSplash = () => hide();
