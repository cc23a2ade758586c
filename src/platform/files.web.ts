/*
 * Keeps the app's documents in the page's memory, each as a Blob with an object URL for its
 * address. Writing, reading and deleting share one map by name, while an export goes straight to
 * the browser's downloads.
 */
import type { Export } from './files';

/** They last as long as the page. */
const documents = new Map<string, { file: Blob; address: string }>();

/**
 * `atob` gives one character for each byte, so its code is the byte: "AQI=" becomes 1, 2.
 */
const toBytes = (base64: string) => Uint8Array.from(atob(base64), (character) => character.charCodeAt(0));

export async function writeDocument(
  name: string,
  content: string | Uint8Array<ArrayBuffer>,
): Promise<string> {
  const file = new Blob([typeof content === 'string' ? toBytes(content) : content]);
  const address = URL.createObjectURL(file);
  // Has to come before `set`, or it would delete the new entry. It needs no await, as its body
  // runs to the end at once.
  deleteDocument(name);
  documents.set(name, { file, address });
  return address;
}

export async function deleteDocument(name: string): Promise<void> {
  const address = documents.get(name)?.address;
  // The browser keeps a file for as long as it has an address.
  if (address) URL.revokeObjectURL(address);
  documents.delete(name);
}

export async function clearDocuments(): Promise<void> {
  await Promise.all([...documents.keys()].map(deleteDocument));
}

export function readDocument(name: string): Promise<string> {
  return new Promise((resolve, reject) => {
    const file = documents.get(name)?.file;
    // Thrown inside the promise's function, this rejects the promise.
    if (!file) throw new Error(`There is no document ${name}`);
    const reader = new FileReader();
    // A data URL has its Base64 content after the comma.
    reader.onload = () => resolve(String(reader.result).split(',')[1] ?? '');
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(file);
  });
}

export function downloadFrom(address: string, name: string) {
  const link = document.createElement('a');
  link.href = address;
  link.download = name;
  link.click();
}

export async function saveToDownloads(name: string, base64: string, mimeType: string): Promise<Export> {
  const address = URL.createObjectURL(new Blob([toBytes(base64)], { type: mimeType }));
  downloadFrom(address, name);
  return { address, isSaved: true };
}

/** The browser itself offers to open what it has downloaded. */
export const viewFile = async (_address: string, _mimeType: string) => true;
