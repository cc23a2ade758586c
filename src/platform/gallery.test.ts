/** An Android phone, and what its gallery wants before it takes a picture. */
const mockPhone = {
  apiLevel: 0,
  // Tells which permissions the customer grants when asked.
  agrees: (_permission: string) => true,
  granted: new Set<string>(),
  dialogs: 0,
  files: new Set<string>(),
};

jest.unmock('./gallery');
// The level is read when this mock is built, so a new case needs its modules loaded anew.
jest.mock('./os', () => ({ os: 'android', apiLevel: mockPhone.apiLevel }));
jest.mock('react-native', () => ({
  // Jest's own start wants it.
  Platform: { select() {} },
  PermissionsAndroid: {
    PERMISSIONS: new Proxy({}, { get: (_, name) => name }),
    // Permissions go by their bare names here, as the proxy above answers each name with itself.
    check: async (permission: string) => mockPhone.granted.has(permission),
    async requestMultiple(permissions: string[]) {
      // Counts requests, not permissions: several asked for together are one dialog.
      mockPhone.dialogs++;
      for (const one of permissions.filter(mockPhone.agrees)) mockPhone.granted.add(one);
    },
  },
}));
jest.mock('expo-media-library', () => ({
  Asset: {
    async create() {
      // Below level 30 the picture can't be created without this permission, so the cases 26 and
      // 29 fail unless it was among those asked for.
      if (mockPhone.apiLevel < 30 && !mockPhone.granted.has('WRITE_EXTERNAL_STORAGE'))
        throw new Error('Missing WRITE_EXTERNAL_STORAGE permission');
    },
  },
}));
jest.mock('expo-file-system', () => ({
  File: function File(address: string) {
    return { delete: () => mockPhone.files.delete(address) };
  },
}));

const all = () => true;
/**
 * The customer shares only chosen pictures; that has to count as a yes.
 */
const some = (permission: string) => permission === 'READ_MEDIA_VISUAL_USER_SELECTED';

test.each([
  [26, all],
  [29, all],
  [30, all],
  [33, all],
  [34, some],
])('Android with API level %i saves a receipt, and asks once', async (apiLevel, agrees) => {
  Object.assign(mockPhone, { apiLevel, agrees, dialogs: 0, granted: new Set(), files: new Set(['receipt']) });
  // Otherwise every case after the first would run with level 26.
  jest.resetModules();
  const { askPermissions }: typeof import('./permissions') = require('./permissions.android');
  const { saveToGallery }: typeof import('./gallery') = require('./gallery');
  expect([await askPermissions(['gallery']), await askPermissions(['gallery'])]).toEqual([true, true]);
  await saveToGallery('receipt');
  // One dialog for two requests, and the app's own copy is gone.
  expect([mockPhone.dialogs, mockPhone.files.size]).toEqual([1, 0]);
});
