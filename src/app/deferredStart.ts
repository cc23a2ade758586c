/*
 * Does the start-up work that no page waits for. The tasks start together and settle
 * independently; only the storage cleanup has an order within it.
 */
import { checkForUpdate, type UpdateDetails } from '@/domain/update/appUpdate';
import { clearDocuments } from '@/platform/files';
import { clearDefaultStorage, removeUnencrypedPersistData } from '@/storage/storageMigration';
import type { createAppStore } from '@/store';
import { initializeNotifications } from './push';

/**
 * Narrowed to the one method used, so that a test can pass a plain object.
 */
export type Persistor = Pick<ReturnType<typeof createAppStore>['persistor'], 'writeAll'>;

async function runDeferredStorageCleanup(persistor: Persistor) {
  await clearDefaultStorage();
  // Writes only when something was removed, and only after the removal has finished.
  if (await removeUnencrypedPersistData()) await persistor.writeAll();
}

async function checkForUpdateInBackground(offer: (details: UpdateDetails) => void) {
  const details = await checkForUpdate();
  // Either flag is enough: a forced update is offered even if `canUpgradeCurrenVersion` is false,
  // and with both false `offer` isn't called.
  if (details.currenVersionForceUpdate || details.canUpgradeCurrenVersion) offer(details);
}

/** What can wait until the app is on screen. A task that fails is left for the next start. */
export const runDeferredStartup = (persistor: Persistor, offerUpdate: (details: UpdateDetails) => void) =>
  Promise.allSettled([
    runDeferredStorageCleanup(persistor),
    checkForUpdateInBackground(offerUpdate),
    initializeNotifications(),
    clearDocuments(),
  ]);
