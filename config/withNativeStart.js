const { copyFileSync, mkdirSync } = require('node:fs');
const { join } = require('node:path');
const {
  CodeGenerator,
  withAppDelegate,
  withDangerousMod,
  withMainApplication,
} = require('expo/config-plugins');

/** Inserts lines after the anchor. Throws when Expo's template no longer has that anchor. */
const insert =
  (anchor, ...lines) =>
  (config) => {
    const { contents } = CodeGenerator.mergeContents({
      src: config.modResults.contents,
      newSrc: lines.map((line) => `    ${line}`).join('\n'),
      tag: 'bank-start',
      comment: '    //',
      anchor,
      offset: 1,
    });
    config.modResults.contents = contents;
    return config;
  };

function copyClient(config) {
  const folder = join(config.modRequest.platformProjectRoot, 'app/src/main/java/ir/olvana/network');
  mkdirSync(folder, { recursive: true });
  copyFileSync(join(__dirname, 'BankHttpClient.kt'), join(folder, 'BankHttpClient.kt'));
  return config;
}

const startAndroid = insert(
  /super\.onCreate\(\)/,
  'com.facebook.react.modules.network.OkHttpClientProvider.setOkHttpClientFactory(ir.olvana.network.BankHttpClient())',
  'androidx.appcompat.app.AppCompatDelegate.setDefaultNightMode(androidx.appcompat.app.AppCompatDelegate.MODE_NIGHT_NO)',
);

const startIos = insert(
  /let delegate = ReactNativeDelegate\(\)/,
  'URLCache.shared = URLCache(memoryCapacity: 0, diskCapacity: 0, directory: nil)',
);

/**
 * What has to happen before the app starts. It turns off two defaults that `fetch` has no option for: both systems
 * keep the bank's answers on disk, even after a logout, and Android sends a request again when its connection breaks,
 * also a payment. And on Android the phone's own bars take their colour before Expo makes the app light.
 */
module.exports = (config) =>
  withAppDelegate(
    withMainApplication(withDangerousMod(config, ['android', copyClient]), startAndroid),
    startIos,
  );
