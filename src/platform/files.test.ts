/*
 * Follows files through a phone whose whole storage is one map from address to content. The mocked
 * file classes read and change that map, so the tests can tell by its keys what lies in the cache,
 * what reached the downloads folder and what a logout leaves.
 */
import { Paths } from 'expo-file-system';
import { createRef } from 'react';
import { captureView } from './captureView';
import { clearDocuments, saveToDownloads } from './files';

type MockFolder = { uri: string };

/** The files of a phone on which the app runs in the work profile: addresses and Base64 contents. */
const mockFiles = new Map<string, string>();
/**
 * Each test sets these anew; the mocks read them at every call.
 */
const mockPhone = { os: 'android', refuses: (_address: string) => false };

jest.mock('./os', () => ({
  // A getter, so that a case can change the system after the modules have loaded.
  get os() {
    return mockPhone.os;
  },
  apiLevel: 35,
}));
jest.mock('react-native-view-shot', () => ({ captureRef: async () => 'UGljdHVyZQ==' }));
jest.mock('expo-file-system', () => {
  // Joins like the library: the slash at the end of a folder goes first, so "cache/" and
  // "documents" give "cache/documents", without a double slash.
  const addressOf = (folder: MockFolder | string, name = '') =>
    typeof folder === 'string' ? folder : `${folder.uri.replace(/\/$/, '')}/${name}`;
  class File {
    uri: string;
    constructor(folder: MockFolder | string, name?: string) {
      this.uri = addressOf(folder, name);
    }
    get exists() {
      return mockFiles.has(this.uri);
    }
    create() {
      mockFiles.set(this.uri, '');
    }
    write(content: string) {
      if (mockPhone.refuses(this.uri)) throw new Error('Missing permission');
      mockFiles.set(this.uri, content);
    }
  }
  class Directory {
    uri: string;
    constructor(folder: MockFolder | string, name?: string) {
      this.uri = addressOf(folder, name);
    }
    /**
     * Folders aren't recorded: one exists as long as some file's address begins with it.
     */
    get exists() {
      return [...mockFiles.keys()].some((address) => address.startsWith(`${this.uri}/`));
    }
    createFile = (name: string) => new File(this, name);
    delete() {
      for (const address of mockFiles.keys())
        if (address.startsWith(`${this.uri}/`)) mockFiles.delete(address);
    }
  }
  // The 10 is the user's number. The code under test takes it from this address, and has to write
  // to the storage of user 10, not 0.
  const home = 'file:///data/user/10/ir.olvana.mobilebank';
  return {
    File,
    Directory,
    Paths: { cache: { uri: `${home}/cache/` }, document: { uri: `${home}/files/` } },
  };
});

const DOWNLOADS = 'file:///storage/emulated/10/Download';

beforeEach(() => {
  mockFiles.clear();
  Object.assign(mockPhone, { os: 'android', refuses: () => false });
});

test.each([
  ['android', [`${DOWNLOADS}/Statement.pdf`]],
  ['ios', []],
])('on %s only what the customer has saved outlives a logout', async (os, left) => {
  mockPhone.os = os;
  await captureView(createRef(), 'Card');
  // Stands for a photo that the contact picker has left; the logout has to delete it too.
  mockFiles.set(`${Paths.cache.uri}Contacts/Sara-thumbnail.png`, 'UGhvdG8=');
  const { address, isSaved } = await saveToDownloads('Statement.pdf', 'UERG', 'application/pdf');
  expect([isSaved, mockFiles.get(address)]).toEqual([left.length > 0, 'UERG']);
  // Before the logout, too, nothing but the saved export may lie outside the cache.
  expect([...mockFiles.keys()].filter((one) => !one.includes('/cache/'))).toEqual(left);
  await clearDocuments();
  expect([...mockFiles.keys()]).toEqual(left);
});

test('an export can be viewed although the phone refuses its downloads folder', async () => {
  // Refuses the plain name and the one with the time before it, so both tries fail and only the
  // copy in the cache is left to view.
  mockPhone.refuses = (address) => address.startsWith(DOWNLOADS);
  const { address, isSaved } = await saveToDownloads('Statement.pdf', 'UERG', 'application/pdf');
  expect([isSaved, mockFiles.get(address)]).toEqual([false, 'UERG']);
});
