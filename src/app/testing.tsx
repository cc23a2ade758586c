import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { View } from 'react-native';
import { Provider } from 'react-redux';
import { FeedbackAlert } from '@/commons/components/FeedbackAlert';
import { Toast } from '@/commons/components/Toast';
import { Toast as OlderToast } from '@/commons/ktv/Toast';
import { resourcesI18n } from '@/i18n';
import { settle, store } from '@/screen/testing';
import type { AppNavigation } from '@/state/navigation';
import { Page, tree } from './navigation/Page';
import { pages } from './navigation/pages';

// For tests of pages: the app's own navigation tree, alert and toasts, on the store and bank of `screen/testing`.

// The login page lies under all others, and would send a phone without a registration away.
pages.login = Object.assign(() => <></>, { load: pages.login.load });

// Menus open beside their button, which has no place without a screen.
const measure = View.prototype.measureInWindow as jest.Mock;
beforeEach(() => void measure.mockImplementation((onPlace) => onPlace(16, 200, 90, 39)));

type Opening = Parameters<AppNavigation['navigate']>;

/** Opens a page as another page would, and waits until it has what the bank tells at once. */
export const openPage = (async (...opening: Opening) => {
  if (!tree.isReady()) {
    render(
      <Provider store={store}>
        <Page locale={resourcesI18n.language} />
        <OlderToast />
        <FeedbackAlert title={resourcesI18n.t('common.failedProcess')} />
        <Toast />
      </Provider>,
    );
    await settle();
  }
  await act(async () => (tree as unknown as AppNavigation).navigate(...opening));
  await settle();
}) as (name: Opening[0], params?: object) => Promise<void>;

export const pageInFront = () => (tree.getCurrentRoute() as { name: string } | undefined)?.name;

export async function goBack() {
  await act(async () => tree.goBack());
  await settle();
}

/** Presses the topmost thing that has this text or spoken name. */
export async function press(name: string | RegExp) {
  const named = screen.queryAllByLabelText(name);
  fireEvent.press((named.length ? named : screen.getAllByText(name)).at(-1) as never);
  await settle();
}

/** Types into the topmost field that has this label or placeholder. */
export async function fill(name: string | RegExp, text: string) {
  const named = screen.queryAllByLabelText(name).filter(({ props }) => props.onChangeText);
  fireEvent.changeText((named.length ? named : screen.getAllByPlaceholderText(name)).at(-1) as never, text);
  await settle();
}
