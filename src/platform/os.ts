import { Platform } from 'react-native';

/** "web" stands for any platform that is neither of the two phones. */
export const os = Platform.OS as 'android' | 'ios' | 'web';
export const osVersion = String(Platform.Version ?? '');

/** The Android API level; 0 on any other platform. */
export const apiLevel = os === 'android' ? Number(Platform.Version) : 0;

/** Registration and login differ on iOS. A browser takes the road of the Android phones. */
export const usesAndroidRoad = os !== 'ios';
