/*
 * Follows a lazily loaded page by what is on the screen: first load, slow load, failed load with a
 * retry, and the way back. Each test makes its own wrapper, so nothing loaded in one reaches the
 * next, but the language is shared by all and has to be Persian again when a test ends.
 */
import { act, render, screen, userEvent } from '@testing-library/react-native';
import { Text } from '@/commons/ui/Text';
import { resourcesI18n } from '@/i18n';
import { lazyScreen } from './lazyScreen';

const Greeting = ({ name }: { name: string }) => <Text>{`${resourcesI18n.t('common.logOut')} ${name}`}</Text>;

test('a page is loaded at its first showing and drawn at once at the next', async () => {
  const loader = jest.fn(async () => ({ default: Greeting }));
  const Page = lazyScreen(loader);
  expect(loader).not.toHaveBeenCalled();

  const first = render(<Page name="Ali" />);
  expect(screen.queryByText('خروج Ali')).toBeNull();
  expect(await screen.findByText('خروج Ali')).toBeTruthy();
  first.unmount();

  // The wrapper starts from the component kept at the first load, hence getByText without waiting.
  render(<Page name="Sara" />);
  expect(screen.getByText('خروج Sara')).toBeTruthy();
  expect(loader).toHaveBeenCalledTimes(1);

  // Greeting doesn't listen for the language itself; the wrapper draws it again.
  await act(() => resourcesI18n.changeLanguage('en'));
  expect(screen.getByText('Logout Sara')).toBeTruthy();
  await act(() => resourcesI18n.changeLanguage('fa'));
});

test('only a page that takes long shows that it loads', async () => {
  // Replaced by the promise's own resolve once the loader is called, so the test decides when the
  // page arrives.
  let arrive = (_: { default: typeof Greeting }) => {};
  const Page = lazyScreen(() => new Promise<{ default: typeof Greeting }>((resolve) => (arrive = resolve)));

  render(<Page name="Ali" />);
  expect(screen.queryByRole('progressbar')).toBeNull();
  expect(await screen.findByRole('progressbar', { name: 'درحال دریافت اطلاعات' })).toBeTruthy();
  await act(async () => arrive({ default: Greeting }));
  expect(screen.getByText('خروج Ali')).toBeTruthy();
  expect(screen.queryByRole('progressbar')).toBeNull();
});

test('a page that could not be loaded is tried again', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const loader = jest.fn(async () => ({ default: Greeting }));
  // Only the first call fails; the retry clears the failure and calls the loader again, which then
  // resolves.
  loader.mockRejectedValueOnce(new Error('no connection'));
  const Page = lazyScreen(loader);

  render(<Page name="Ali" />);
  await userEvent.press(await screen.findByText('تلاش مجدد'));
  expect(await screen.findByText('خروج Ali')).toBeTruthy();
});

test.each([true, false])(
  'a page that could not be loaded offers the way back, if there is one: %s',
  async (canGoBack) => {
    jest.spyOn(console, 'error').mockImplementation();
    const navigation = { canGoBack: () => canGoBack, goBack: jest.fn() };
    const Page = lazyScreen<object>(() => Promise.reject(new Error('no connection')));

    render(<Page {...{ navigation, route: {} }} />);
    await screen.findByText('تلاش مجدد');
    // Without a way back the list is empty, nothing is pressed, and the expected count is
    // Number(false), 0.
    for (const back of screen.queryAllByRole('button', { name: 'بازگشت' })) await userEvent.press(back);
    expect(navigation.goBack).toHaveBeenCalledTimes(Number(canGoBack));
  },
);
