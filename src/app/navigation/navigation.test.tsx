/*
 * Runs the real navigators and router under Page, with empty pages in place of the features' own,
 * and compares the navigation state after a list of steps with a short text. Each mocked page
 * leaves its navigation object in mockOpened as it is drawn; take calls methods on these, start
 * draws the tree and takes the steps in order, and describeState writes out the result. A step can
 * name only a page that has been drawn before it.
 */
import { NavigationContainerRefContext } from '@react-navigation/native';
import { act, render, screen, userEvent } from '@testing-library/react-native';
import { type ContextType, useContext } from 'react';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';
import { resourcesI18n } from '@/i18n';
import { toLogin, useBackKey } from '@/state/navigation';
import { Page } from './Page';
// Loaded ahead: with nothing cached yet this takes longer than a test may.
import './DrawerNavigator';

type Route = { name: string; params?: object; state?: State };
type State = { type: string; index: number; routes: Route[] };
type Opened = { navigation: Record<string, (...args: unknown[]) => void>; route: Route };

/** The navigation objects of the open pages and of the drawer's menu. */
const mockOpened: Record<string, Opened['navigation']> = {};
/**
 * What the mocks use from outside begins with `mock`, since Jest lifts jest.mock above the other
 * code and refuses factories that name other outer variables.
 */
let mockRoot: ContextType<typeof NavigationContainerRefContext>;
/**
 * Newest first, so that a page opened later is asked before what was registered earlier.
 */
const mockBackKey: (() => boolean)[] = [];
const mockPage = ({ navigation, route }: Opened) => {
  mockRoot = useContext(NavigationContainerRefContext);
  // Two open pages of one name share an entry, and the one drawn last holds it.
  mockOpened[route.name] = navigation;
  // This page keeps the back key to itself.
  useBackKey({ isHeld: route.name === 'confirmTransfer' });
  return null;
};

jest.mock('@/store/features', () => {
  const { routeNames } = jest.requireActual<typeof import('@/state/routes')>('@/state/routes');
  // The features' entries override those that allScreens starts with, so these two names must stay
  // out for the real navigators to be loaded.
  const routes = routeNames.filter((route) => route !== 'mainScreen' && route !== 'openAccoutModal');
  const screens = routes.map((route) => [route, async () => ({ default: mockPage })]);
  return { all: { screens: Object.fromEntries(screens) } };
});
jest.mock('@/screen/login/register', () => ({ screens: {} }));
jest.mock('@/platform/backKey', () => ({
  onBackKey: (handler: () => boolean) => {
    mockBackKey.unshift(handler);
    return () => mockBackKey.splice(mockBackKey.indexOf(handler), 1);
  },
}));
jest.mock('@/screen/login/DrawerMenuContent', () => ({
  // The menu has no route, so it is given the name that steps such as `menu reset` use.
  DrawerMenuContent: ({ navigation }: Opened) => mockPage({ navigation, route: { name: 'menu' } }),
}));

/**
 * The reducer ignores its actions, so whatever the tree dispatches leaves these values as they
 * are.
 */
const store = createStore(() => ({ user: { loading: false, configs: { isChakadEnable: true } } }));

/** All entries of a stack; of the drawer and its tabs only the page on show. */
const describeState = ({ type, index, routes }: State): string =>
  type === 'stack' ? `(${routes.map(describeRoute).join(' ')})` : describeRoute(routes[index]);
/**
 * A route with a navigator inside is written as that navigator's state, without its own name:
 * mainScreen appears as the tab on show. Otherwise name and parameters are joined, so cardInfo
 * with cardId 2 gives cardInfo:cardId:2.
 */
const describeRoute = ({ name, params, state }: Route): string =>
  state ? describeState(state) : [name, ...Object.entries(params ?? {}).flat()].join(':');

/** Takes a step such as "about navigate cardInfo cardId:5", which the page "about" asks for, or "backKey". */
const take = (step: string) => {
  // Stops at the first handler that returns true, so those registered earlier aren't asked.
  if (step.trim() === 'backKey') return act(async () => mockBackKey.some((handler) => handler()));
  const [page, method, argument, parameter] = step.trim().split(' ');
  // Stays undefined when the step has no parameter, which is the case in which appRouter chooses
  // the parameters. A value stays text: cardId:5 gives the string '5'.
  const params = parameter && Object.fromEntries([parameter.split(':')]);
  // A reset takes toLogin as its state, whatever the step says; other methods get the third word,
  // or undefined for goBack and the like.
  return act(async () => mockOpened[page][method](method === 'reset' ? toLogin : argument, params));
};

const start = async (steps: string) => {
  render(
    <Provider store={store}>
      <Page locale="fa" />
    </Provider>,
  );
  // Lets the login page load and be drawn, so that the first step finds its navigation object.
  await act(async () => {});
  // An empty text splits into one empty step, which the filter drops.
  for (const step of steps.split(',').filter(Boolean)) await take(step);
};

const loggedIn = 'login replace mainScreen';

beforeAll(() => {
  jest.spyOn(console, 'warn').mockImplementation();
});

// Brackets enclose a stack: in ((accountList) payLoan standingOrderList) the main stack shows a
// tab, and two pages lie above it in the modal stack. Opened again without parameters, the tab
// transferScreen keeps tabIndex:2 while cardInfo loses cardId:1, because appRouter looks up former
// parameters only outside stacks.
test.each([
  // What is open in the modal stack, the main stack being its first entry.
  ['starts at the login page', '', '((login))'],
  ['leaves the login page behind', loggedIn, '((accountList))'],
  [
    'opens a fresh login page after the registration',
    'login replace register, register replace home',
    '((login))',
  ],

  [
    'closes a page that covers everything at a logout',
    `${loggedIn}, accountList navigate reports, reports navigate cartableScreen, menu reset`,
    '((login))',
  ],
  [
    'closes what was opened since, when a late answer logs out once more',
    `${loggedIn}, menu reset, login navigate virtualCounter, menu reset`,
    '((login))',
  ],
  [
    'closes the account opening when one of its pages resets to the login page',
    `${loggedIn}, accountList navigate openAccoutModal, openAccountStep navigate eCounter, eCounter reset`,
    '((login))',
  ],

  [
    'returns to the page that is open already, with the new parameters',
    `${loggedIn}, accountList navigate cardInfo cardId:1, cardInfo navigate about, about navigate cardInfo cardId:2`,
    '((accountList cardInfo:cardId:2))',
  ],
  [
    'leaves a page without parameters when it is opened again without any',
    `${loggedIn}, accountList navigate cardInfo cardId:1, cardInfo navigate cardInfo`,
    '((accountList cardInfo))',
  ],
  [
    'pushes a page that is open already',
    `${loggedIn}, accountList navigate cardInfo cardId:1, cardInfo push cardInfo cardId:2`,
    '((accountList cardInfo:cardId:1 cardInfo:cardId:2))',
  ],

  [
    'closes the pages above the tabs to show a tab',
    `${loggedIn}, accountList navigate reports, reports navigate about, about navigate transferScreen tabIndex:2`,
    '((transferScreen:tabIndex:2))',
  ],
  [
    'shows a tab from a page that covers everything',
    `${loggedIn}, accountList navigate payLoan, payLoan navigate transferScreen tabIndex:2`,
    '((transferScreen:tabIndex:2))',
  ],
  [
    'keeps the parameters of a tab that is chosen again',
    `${loggedIn}, accountList navigate transferScreen tabIndex:2, transferScreen navigate Screen, Screen navigate transferScreen`,
    '((transferScreen:tabIndex:2))',
  ],
  [
    'goes back to the first tab',
    `${loggedIn}, accountList navigate Screen, Screen goBack`,
    '((accountList))',
  ],
  [
    'closes the drawer before it goes back to the first tab',
    `${loggedIn}, accountList navigate Screen, Screen toggleDrawer, backKey`,
    '((Screen))',
  ],
  [
    'leaves the back key to a page that takes it',
    `${loggedIn}, accountList navigate confirmTransfer, backKey`,
    '((accountList confirmTransfer))',
  ],
  [
    'goes back to such a page from the one above it',
    `${loggedIn}, accountList navigate confirmTransfer, confirmTransfer navigate about, backKey`,
    '((accountList confirmTransfer))',
  ],

  ['opens the counter above the login page', 'login navigate virtualCounter', '((login virtualCounter))'],
  [
    'opens the counter in the drawer',
    `${loggedIn}, accountList navigate virtualCounter`,
    '((virtualCounter))',
  ],
  [
    "opens the main stack's list from a tab",
    `${loggedIn}, accountList navigate standingOrderList`,
    '((accountList standingOrderList))',
  ],
  [
    'opens the same list above a page that covers everything',
    `${loggedIn}, accountList navigate payLoan, payLoan navigate standingOrderList`,
    '((accountList) payLoan standingOrderList)',
  ],
  [
    "opens the account opening's own pages",
    `${loggedIn}, accountList navigate openAccoutModal, openAccountStep navigate provinceList`,
    '((accountList) (openAccountStep provinceList))',
  ],
  [
    "returns to the account opening's first page",
    `${loggedIn}, accountList navigate openAccoutModal, openAccountStep navigate eCounter, eCounter popToTop`,
    '((accountList) (openAccountStep))',
  ],
  [
    'leaves the account opening from its first page',
    `${loggedIn}, accountList navigate openAccoutModal, openAccountStep popToTop`,
    '((accountList))',
  ],
])('%s', async (_, steps, result) => {
  await start(steps);
  expect(describeState(mockRoot?.getRootState() as State)).toBe(result);
});

test('names the tabs in the language in force, from the right edge on, and marks the open one', async () => {
  const tabs = () =>
    screen.getAllByRole('button').map((tab) => {
      const label = tab.findAllByType('Text' as never).at(-1)?.props.children;
      return tab.props.accessibilityState.selected ? `(${label})` : label;
    });
  await start(loggedIn);
  expect(tabs()).toEqual(['(سپرده)', 'کارت', 'انتقال وجه', 'تسهیلات', 'چک']);

  await userEvent.press(screen.getByText('چک'));
  // The locale given to Page stays fa, so the tabs have to follow the language without a new prop
  // from above, and keep the open one marked.
  await act(() => resourcesI18n.changeLanguage('en'));
  expect(tabs()).toEqual(['Accounts', 'Cards', 'Transfer', 'Loan', '(Cheque)']);
});
