import { isRunningInExpoGo } from 'expo';
import { loadAsync } from 'expo-font';

export const faceStyle = (face: string) => ({ fontFamily: face, fontWeight: undefined });

/** A build has the fonts in its package (see `app.json`). Expo Go is no build of ours, and has to fetch them. */
export async function loadFaces() {
  // Written out so that the bundler doesn't put the files into a release a second time.
  if (__DEV__ && isRunningInExpoGo())
    await loadAsync({
      'Vazirmatn-Light': require('vazirmatn/fonts/ttf/Vazirmatn-Light.ttf'),
      'Vazirmatn-Medium': require('vazirmatn/fonts/ttf/Vazirmatn-Medium.ttf'),
      'Vazirmatn-SemiBold': require('vazirmatn/fonts/ttf/Vazirmatn-SemiBold.ttf'),
      'Vazirmatn-Bold': require('vazirmatn/fonts/ttf/Vazirmatn-Bold.ttf'),
      'Vazirmatn-ExtraBold': require('vazirmatn/fonts/ttf/Vazirmatn-ExtraBold.ttf'),
      'Vazirmatn-FD-Light': require('vazirmatn/misc/Farsi-Digits/fonts/ttf/Vazirmatn-FD-Light.ttf'),
      'Vazirmatn-FD-Medium': require('vazirmatn/misc/Farsi-Digits/fonts/ttf/Vazirmatn-FD-Medium.ttf'),
      'Vazirmatn-FD-SemiBold': require('vazirmatn/misc/Farsi-Digits/fonts/ttf/Vazirmatn-FD-SemiBold.ttf'),
      'Vazirmatn-FD-Bold': require('vazirmatn/misc/Farsi-Digits/fonts/ttf/Vazirmatn-FD-Bold.ttf'),
      'Vazirmatn-FD-ExtraBold': require('vazirmatn/misc/Farsi-Digits/fonts/ttf/Vazirmatn-FD-ExtraBold.ttf'),
      MaterialDesignIcons: require('../../../assets/MaterialDesignIcons.ttf'),
    });
}
