/*
 * Lets Expo generate the native Android and iOS projects in a scratch folder, then checks the
 * generated files as text. The setup copies what Expo needs, links the installed packages and
 * keeps what Expo prints to stderr; the tests after it only read. Nothing is compiled, so a
 * pattern here proves what is written, not that it builds.
 */
import { cpSync, readFileSync, symlinkSync } from 'node:fs';
import { join } from 'node:path';
import { BUILD_TIME, expo, root, scratchFolder } from './expo';

// In a copy: the native projects are made anew for each release, and have no place in the repository.
const project = scratchFolder();
const read = (file: string) => readFileSync(join(project, file), 'utf8');
/**
 * Filled by `beforeAll`, and so undefined while the tests are being declared.
 */
let warnings: string;

beforeAll(async () => {
  for (const name of ['app.json', 'package.json', 'assets', 'config'])
    cpSync(join(root, name), join(project, name), { recursive: true });
  // Linked, not copied, to save time and space. The type counts on Windows only, where a junction
  // needs no special rights.
  symlinkSync(join(root, 'node_modules'), join(project, 'node_modules'), 'junction');
  ({ stderr: warnings } = await expo(['prebuild', '--no-install'], project));
}, BUILD_TIME);

// Any output on stderr fails this, even when the command itself has succeeded.
test('Expo warns of nothing', () => expect(warnings).toBe(''));

describe('Android', () => {
  const manifest = () => read('android/app/src/main/AndroidManifest.xml');

  test('asks only for what the app uses', () => {
    // Captures the part after the last dot: `android.permission.CAMERA` gives `CAMERA`. The
    // lookahead skips entries whose tag goes on to say "remove", as those are taken out when
    // manifests are merged. The names are sorted, so the expected list must stay alphabetical, and
    // a permission declared twice would show up twice.
    const asked = manifest().matchAll(/<uses-permission android:name="[\w.]+\.(\w+)"(?![^>]*"remove")/g);
    expect([...asked].map(([, name]) => name).sort()).toEqual([
      'ACCESS_COARSE_LOCATION',
      'ACCESS_FINE_LOCATION',
      'CAMERA',
      'INTERNET',
      'MODIFY_AUDIO_SETTINGS',
      'READ_CONTACTS',
      'READ_EXTERNAL_STORAGE',
      'READ_MEDIA_IMAGES',
      'READ_MEDIA_VIDEO',
      'READ_MEDIA_VISUAL_USER_SELECTED',
      'READ_PHONE_STATE',
      'RECORD_AUDIO',
      'REQUEST_INSTALL_PACKAGES',
      'USE_BIOMETRIC',
      'USE_FINGERPRINT',
      'VIBRATE',
      'WRITE_EXTERNAL_STORAGE',
    ]);
  });

  test("sees Google's services", () => {
    expect(manifest()).toMatch(/<queries>.*<package android:name="com.google.android.gms"\/>.*<\/queries>/s);
  });

  test('may write into the downloads folder on Android 10 too', () => {
    expect(manifest()).toContain('android:requestLegacyExternalStorage="true"');
  });

  test("has the bank's HTTP client before the app starts", () => {
    const sources = 'android/app/src/main/java/ir/olvana';
    expect(read(`${sources}/network/BankHttpClient.kt`)).toContain('class BankHttpClient');
    // The `s` flag lets `.*` cross lines, so this checks the order: the client is created further
    // up than the call that loads React Native.
    expect(read(`${sources}/mobilebank/MainApplication.kt`)).toMatch(
      /BankHttpClient\(\).*loadReactNative\(/s,
    );
  });

  test("is light before the phone's own bars take their colour", () => {
    // `[^}]*` stops at the first closing brace, so the call must come before any block in
    // `onCreate` ends.
    expect(read('android/app/src/main/java/ir/olvana/mobilebank/MainApplication.kt')).toMatch(
      /override fun onCreate\(\) \{[^}]*setDefaultNightMode\([\w.]+\.MODE_NIGHT_NO\)/,
    );
  });
});

describe('iOS', () => {
  test('says what the microphone is for, wherever it is asked for', () => {
    expect(read('ios/OlvanaMobileBank/Info.plist')).toMatch(
      /NSMicrophoneUsageDescription<.key>\s*<string>برای احراز هویت تصویری و دستیار صوتی</,
    );
  });

  test('does nothing in the background', () => {
    expect(read('ios/OlvanaMobileBank/Info.plist')).not.toContain('UIBackgroundModes');
  });

  test('gives up its cache of answers before the app starts', () => {
    expect(read('ios/OlvanaMobileBank/AppDelegate.swift')).toMatch(/diskCapacity: 0.*startReactNative/s);
  });
});
