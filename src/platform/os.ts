import { Platform } from 'react-native';

/** "web" stands for any platform that is neither of the two phones. */
export const os = Platform.OS as 'android' | 'ios' | 'web';
export const osVersion = String(Platform.Version ?? '');
