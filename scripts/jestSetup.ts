// Its settings alone: most tests draw nothing, and need not load the rest.
import { configure } from '@testing-library/react-native/build/config';
import { Platform } from 'react-native';

process.env.EXPO_PUBLIC_API_HOST = 'http://bank.test';

configure({ asyncUtilTimeout: 10_000 });

jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);
// What the phone keeps lies in memory, anew for each test file.
jest.mock('@/platform/keychain');
jest.mock('@/platform/keyValueStore');
jest.mock('@/platform/randomBytes');
// Its library can't even be loaded without a phone, and every receipt page would fail with it.
jest.mock('@/platform/gallery');

// Animations end at once, within the press that starts them.
Object.assign(Platform.constants, { isDisableAnimations: true });
