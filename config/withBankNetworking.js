const { copyFileSync, mkdirSync } = require('node:fs');
const { join } = require('node:path');
const {
  CodeGenerator,
  withAppDelegate,
  withDangerousMod,
  withMainApplication,
} = require('expo/config-plugins');

/** Puts a line after the anchor. Throws when the project's template has no such place any more. */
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
 * By themselves both phones keep the bank's answers on disk, past a logout, and Android sends a payment again
 * when its connection breaks. `fetch` has no option against either.
 */
module.exports = (config) =>
  withAppDelegate(
    withMainApplication(withDangerousMod(config, ['android', copyClient]), installClient),
    dropCache,
  );
