/*
 * Checks what each answer to the biometric offer leaves behind: the stored choice, the navigation
 * and the toast. Each case presses one button on a freshly rendered page, with the sensor
 * answering yes, answering no or failing. The store is shared by all cases, so a toast from an
 * earlier one is still there later.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { resourcesI18n } from '@/i18n';
import { biometrics } from '@/platform/biometrics';
import type { AppNavigation } from '@/state/navigation';
import { plainStorage } from '@/storage';
import { createAppStore } from '@/store';
import ActiveFingerPrint from './ActiveFingerPrint';

// Jest lifts these mocks above the imports, so the page gets the replaced sensor and a back key
// that does nothing.
jest.mock('@/platform/biometrics', () => ({ biometrics: { ask: jest.fn() } }));
jest.mock('@/state/navigation', () => ({ useBackKey: () => {} }));

const { store } = createAppStore();

test.each([
  { button: 'Activate', ask: async () => true, choice: 'true', leaves: true, toast: 'FaceID detected' },
  { button: 'Activate', ask: async () => false, choice: 'notWanted', leaves: false, toast: 'in Face ID' },
  {
    button: 'Activate',
    // Wrapped in a function so that the rejection arises only when the page asks, not while the
    // table is built.
    ask: () => Promise.reject(new Error('busy')),
    choice: 'notWanted',
    leaves: false,
    toast: 'in fingerprint',
  },
  { button: 'not now', choice: 'notWanted', leaves: true },
])(
  '"$button" leaves the choice "$choice"',
  async ({ button, ask = async () => false, choice, leaves, toast }) => {
    await resourcesI18n.changeLanguage('en');
    await plainStorage.setItem('fingerPrintLogin', '');
    jest.mocked(biometrics.ask).mockImplementation(ask);
    // With no routes in the navigation state the page takes the replace path, so this mock sees
    // each departure.
    const replace = jest.fn();
    render(
      <Provider store={store}>
        <ActiveFingerPrint
          navigation={{ replace, getState: () => ({ routes: [] }) } as unknown as AppNavigation}
          route={{ key: '', name: 'activeFingerprintScreen', params: { biometryType: 'FaceID' } }}
        />
      </Provider>,
    );
    // Declining is already stored on mounting, before any button is pressed.
    expect(await plainStorage.getItem('fingerPrintLogin')).toBe('notWanted');

    // The async act lets the sensor's answer and the storage write settle before the checks.
    await act(async () => fireEvent.press(screen.getByText(button)));
    expect(await plainStorage.getItem('fingerPrintLogin')).toBe(choice);
    expect(replace.mock.calls).toEqual(leaves ? [['mainScreen']] : []);
    if (toast) expect(store.getState().common.toast.message).toContain(toast);
  },
);
