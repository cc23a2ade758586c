const { copyFileSync, mkdirSync } = require('node:fs');
const { join } = require('node:path');
const {
  CodeGenerator,
  withAppDelegate,
  withDangerousMod,
  withMainApplication,
} = require('expo/config-plugins');

/** Inserts a line after the anchor. Throws when Expo's template no longer has that anchor. */
const insert = (anchor, line) => (config) => {
  const { contents } = CodeGenerator.mergeContents({
    src: config.modResults.contents,
    newSrc: `    ${line}`,
    tag: 'bank-networking',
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

const installClient = insert(
  /super\.onCreate\(\)/,
  'com.facebook.react.modules.network.OkHttpClientProvider.setOkHttpClientFactory(ir.olvana.network.BankHttpClient())',
);

const dropCache = insert(
  /let delegate = ReactNativeDelegate\(\)/,
  'URLCache.shared = URLCache(memoryCapacity: 0, diskCapacity: 0, directory: nil)',
);

/**
 * Turns off two defaults that `fetch` has no option for: both systems keep the bank's answers on disk, even after a
 * logout, and Android sends a request again when its connection breaks, also a payment.
 */
module.exports = (config) =>
  withAppDelegate(
    withMainApplication(withDangerousMod(config, ['android', copyClient]), installClient),
    dropCache,
  );
