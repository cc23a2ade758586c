import { Directory, File, Paths } from 'expo-file-system';
import { startActivityAsync } from 'expo-intent-launcher';
import { shareAsync } from 'expo-sharing';
import { apiLevel, os } from './os';
import { askPermissions } from './permissions';
import { openPhoneSheet } from './phoneSheet';

/** In the cache, which no backup takes along and no other app can look into. */
const documents = () => new Directory(Paths.cache, 'documents');

/** Writes a file of the app's own, in place of an older one, and gives its address. A text as content is Base64. */
export async function writeDocument(
  name: string,
  content: string | Uint8Array<ArrayBuffer>,
): Promise<string> {
  const file = new File(documents(), name);
  file.create({ overwrite: true, intermediates: true });
  file.write(content, { encoding: 'base64' });
  return file.uri;
}

/** The file's bytes as Base64 text. */
export const readDocument = (name: string): Promise<string> => new File(documents(), name).base64();

export async function deleteDocument(name: string): Promise<void> {
  const file = new File(documents(), name);
  if (file.exists) file.delete();
}

/** Where the library for contacts leaves the photo of each one that was chosen on an iPhone. */
const contactPhotos = () => new Directory(Paths.cache, 'Contacts');

/**
 * Deletes them all, and the photos of chosen contacts. An app that was handed a document may go on reading when
 * its sheet has closed, so what was shared or exported stays until the logout or the next start.
 */
export async function clearDocuments(): Promise<void> {
  for (const folder of [documents(), contactPhotos()]) if (folder.exists) folder.delete();
}

function writeToDownloads(name: string, base64: string, mimeType: string) {
  // Each user of a phone, and a work profile too, has a storage of its own.
  const [, user] = /\/user\/(\d+)\//.exec(Paths.document.uri) ?? [];
  const downloads = new Directory(`file:///storage/emulated/${user ?? 0}/Download`);
  const older = new File(downloads, name);
  const file = older.exists ? older : downloads.createFile(name, mimeType);
  file.write(base64, { encoding: 'base64' });
}

export type Export = {
  /** For `viewFile`: other apps may only be shown what lies in the app's own folders. */
  address: string;
  /** False on an iPhone, and where an Android phone refuses its downloads folder: then it can only be viewed. */
  isSaved: boolean;
};

/** Saves a Base64 text as a file where the customer finds it. On an iPhone only the sheet of `viewFile` can. */
export async function saveToDownloads(name: string, base64: string, mimeType: string): Promise<Export> {
  const address = await writeDocument(name, base64);
  if (os === 'ios') return { address, isSaved: false };
  // Since Android 11 every app may put files of its own there.
  if (apiLevel < 30) await askPermissions(['storage']);
  // A file that an earlier installation of the app has left there can't be replaced.
  for (const free of [name, `${Date.now()}-${name}`])
    try {
      writeToDownloads(free, base64, mimeType);
      return { address, isSaved: true };
    } catch {}
  return { address, isSaved: false };
}

const FLAG_GRANT_READ_URI_PERMISSION = 1;

/** Opens a file in the app that the phone has for its type; answers false when there is none. */
export async function viewFile(address: string, mimeType: string): Promise<boolean> {
  if (os === 'ios') {
    await openPhoneSheet(() => shareAsync(address, { mimeType }));
    return true;
  }
  const { contentUri } = new File(address);
  const view = { data: contentUri, type: mimeType, flags: FLAG_GRANT_READ_URI_PERMISSION };
  return startActivityAsync('android.intent.action.VIEW', view).then(
    () => true,
    () => false,
  );
}
