/*
 * Checks the start of `App` with the page, the overlays and the root worker mocked, so that only
 * its own start-up path runs. The saved language has to lie in storage before `./App` is loaded,
 * because that module begins to restore as it is evaluated, not when it is rendered.
 */
import { act, render, screen } from '@testing-library/react-native';
import { whenIdle } from '@/platform/idle';
import { isDeviceTrusted } from '@/platform/integrity';
import { plainStorage } from '@/storage';
import { createAppStore } from '@/store';
import { root } from '@/store/rootWorker';

jest.mock('@/platform/integrity', () => ({ isDeviceTrusted: jest.fn(async () => true) }));
jest.mock('./navigation/Page', () => {
  // Taken inside the factory because jest lifts `jest.mock` above the imports, where an imported
  // `Text` would not be ready yet.
  const { Text } = jest.requireActual('@/commons/ui/Text');
  return {
    Page: ({ locale }: { locale: string }) => <Text>page in {locale}</Text>,
    tree: { addListener() {} },
  };
});
jest.mock('./Overlays', () => ({ Overlays: () => null }));
jest.mock('@/store/rootWorker', () => ({ root: jest.fn(function* () {}) }));

/**
 * Only the type is named here: a static import of the value would start the restore before `lang`
 * is written.
 */
let App: typeof import('./App').App;
beforeAll(async () => {
  await plainStorage.setItem('lang', 'en');
  ({ App } = await import('./App'));
}, 60000);

test('opens in the language of the last start, without waking the effect workers', async () => {
  render(<App />);
  await screen.findByText('page in en');
  // Waits for the idle moment in which `App` loads the overlays and then for one more timer, so
  // that a worker woken by them would be caught below.
  await act(() => new Promise<void>((resolve) => whenIdle(() => setTimeout(resolve))));
  expect(createAppStore().store.getState().language).toEqual({ language: 'en' });
  expect(root).not.toHaveBeenCalled();
});

test('a manipulated phone shows nothing of the app', async () => {
  // Set before the render, since the device is checked in the first effect.
  jest.mocked(isDeviceTrusted).mockResolvedValueOnce(false);
  render(<App />);
  await screen.findByText(/has been modified/);
  await act(async () => {});
  expect(screen.queryByText(/page in/)).toBeNull();
});
