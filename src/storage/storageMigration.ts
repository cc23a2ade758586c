import { settings } from '@/platform/settings';
import { cryptoService } from './cryptoService';
import { dashboardPasswordStore } from './dashboardPasswordStore';
import { plainStorage } from './plainStorage';
import { secureStorage } from './secureStorage';

/** What older versions kept in plain storage. */
const movedKeys = [
  'deviceIdentifier',
  'harimAccSmsNo',
  'harimCardSmsNo',
  'smsServerNo',
  'voiceAssistantMessage',
  'loginDuration',
  'guid',
  'registerModels',
  'dalviraPassword',
  'cId',
  'userToken',
  'mobileNumber',
];

/** The plain copy goes last, and only when its value is safe or a newer one has come meanwhile. */
async function moveToSecureStorage(key: string) {
  const changesBefore = secureStorage.changesOf(key);
  const value = await plainStorage.getItem(key);
  if (!value) return;
  if (secureStorage.changesOf(key) === changesBefore) await secureStorage.setItem(key, value);
  await plainStorage.removeItem(key);
}

/** Completes when all is moved that can be; the next start tries the rest again. */
export async function clearDefaultStorage() {
  await Promise.allSettled([
    ...movedKeys.map(moveToSecureStorage),
    // It moves its old clear text itself, as a hash.
    dashboardPasswordStore.isSet(),
    plainStorage.removeItem('password'),
  ]);
}

const PERSISTED = 'persist:';

/**
 * Removes each entry of the stored state that has a twin under its enciphered name. Tells whether it did:
 * the entries that the store lives from bear plain names too, and must then be written again.
 */
export async function removeUnencrypedPersistData() {
  plainStorage.removeItem(`${PERSISTED}gift`).catch(() => {});
  const entries = (await plainStorage.getAllKeys()).filter((key) => key.startsWith(PERSISTED));
  const outdated = entries.filter((entry) => {
    const name = entry.slice(PERSISTED.length);
    return entries.includes(PERSISTED + cryptoService.encryptAes(name, settings.migrationKey));
  });
  await Promise.allSettled(outdated.map(plainStorage.removeItem));
  return outdated.length > 0;
}
