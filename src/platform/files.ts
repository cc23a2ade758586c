import { Directory, File, Paths } from 'expo-file-system';
import { startActivityAsync } from 'expo-intent-launcher';
import { shareAsync } from 'expo-sharing';
import { apiLevel, os } from './os';
import { askPermissions } from './permissions';

/** Writes a file, in place of an older one of that name. A text as content is Base64. */
function write(folder: Directory, name: string, content: string | Uint8Array) {
  const file = new File(folder, name);
  file.create({ overwrite: true });
  file.write(content, { encoding: 'base64' });
  return file.uri;
}

/** Writes into the app's own documents folder and gives the file's address. A text as content is Base64. */
export const writeDocument = async (
  name: string,
  content: string | Uint8Array<ArrayBuffer>,
): Promise<string> => write(Paths.document, name, content);

/** The file's bytes as Base64 text. */
export const readDocument = (name: string): Promise<string> => new File(Paths.document, name).base64();

export async function deleteDocument(name: string): Promise<void> {
  const file = new File(Paths.document, name);
  if (file.exists) file.delete();
}

function writeToDownloads(name: string, base64: string, mimeType: string) {
  const downloads = new Directory('file:///storage/emulated/0/Download');
  const older = new File(downloads, name);
  const file = older.exists ? older : downloads.createFile(name, mimeType);
  file.write(base64, { encoding: 'base64' });
}

/** Saves a Base64 text as a file where the customer finds it, and gives the address for `viewFile`. */
export async function saveToDownloads(name: string, base64: string, mimeType: string): Promise<string> {
  if (os === 'ios') return write(Paths.document, name, base64);
  // Since Android 11 every app may put files of its own there.
  if (apiLevel < 30 && !(await askPermissions(['storage'])))
    throw new Error('The downloads folder was refused');
  try {
    writeToDownloads(name, base64, mimeType);
  } catch {
    // A file that an earlier installation of the app has left there can't be replaced.
    writeToDownloads(`${Date.now()}-${name}`, base64, mimeType);
  }
  // Other apps may only be shown what lies in the app's own folders.
  return write(Paths.cache, name, base64);
}

const FLAG_GRANT_READ_URI_PERMISSION = 1;

/** Opens a file in the app that the phone has for its type; answers false when there is none. */
export async function viewFile(address: string, mimeType: string): Promise<boolean> {
  if (os === 'ios') {
    await shareAsync(address, { mimeType });
    return true;
  }
  const { contentUri } = new File(address);
  const view = { data: contentUri, type: mimeType, flags: FLAG_GRANT_READ_URI_PERMISSION };
  return startActivityAsync('android.intent.action.VIEW', view).then(
    () => true,
    () => false,
  );
}
