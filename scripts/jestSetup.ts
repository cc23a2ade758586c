import { Platform } from 'react-native';

process.env.EXPO_PUBLIC_API_HOST = 'http://bank.test';

jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);
jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);

// Animations end at once, within the press that starts them.
Object.assign(Platform.constants, { isDisableAnimations: true });
