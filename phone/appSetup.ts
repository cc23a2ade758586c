// Unlike the unit tests, these run all of `src/platform`: only what lies beneath it is played.

process.env.EXPO_PUBLIC_API_HOST = 'http://bank.test';

jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock('react-native-safe-area-context', () => ({
  ...require('react-native-safe-area-context/jest/mock').default,
  initialWindowMetrics: {
    frame: { x: 0, y: 0, width: 390, height: 844 },
    insets: { top: 44, bottom: 48, left: 0, right: 0 },
  },
}));
jest.mock('expo-secure-store/build/ExpoSecureStore', () => require('./services').secureStore());
jest.mock('expo-crypto/build/ExpoCrypto', () => require('./services').crypto);
jest.mock('expo-network/build/ExpoNetwork', () => require('./services').network);

// jest-expo has blanks for most native halves, but not for these, and passes itself off as Expo Go.
jest.mock('expo/src/environment/ExpoGo', () => ({ isRunningInExpoGo: () => false }));
jest.mock('react-native-webview/lib/NativeRNCWebViewModule', () => ({}));
// No bundler serves the map's web view here.
jest.mock('expo/src/dom/base', () => ({ getBaseURL: () => 'www.bundle' }));
Object.assign(globalThis.expo.modules, {
  ExpoAudio: { AudioPlayer: class {}, AudioRecorder: class {} },
  ExpoMediaLibraryNext: { Query: class {}, Asset: class {}, Album: class {} },
  ExpoIntentLauncher: { getApplicationIcon: async () => '' },
  ExpoDomWebViewModule: require('./services').domWebView,
  ExpoNotificationChannelManager: {},
  ExpoNotificationChannelGroupManager: {},
});
