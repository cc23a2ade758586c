/*
 * Walks through the menus as a user would, pressing entries by their English labels and checking
 * which page is in front. `follow` does the round trip for a table of labels and pages; entries
 * that don't lead back, such as logging out or picking a profile, are pressed one by one after it.
 */
import { goBack, openPage, pageInFront, press } from '@/app/testing';
import { resourcesI18n } from '@/i18n';
import { login, store } from '@/screen/testing';
import { untold } from '@/state/untold';

beforeEach(() => resourcesI18n.changeLanguage('en'));

/** Each entry opens its page, from which the way back leads to where it was pressed. */
async function follow(entries: Record<string, string>, openMenu?: () => Promise<void>) {
  const start = pageInFront();
  for (const [label, page] of Object.entries(entries)) {
    // A drawer entry closes the drawer, so it has to be opened again for each one. Entries that
    // stand on the page itself need no opener.
    await openMenu?.();
    await press(label);
    // The label is on both sides so that a failure names the entry.
    expect([label, pageInFront()]).toEqual([label, page]);
    await goBack();
    expect([label, pageInFront()]).toEqual([label, start]);
  }
}

const openDrawer = () => press('Menu');

async function enter(page: Parameters<typeof openPage>[0]) {
  await login('company');
  await openPage('mainScreen');
  await openPage(page);
}

test('the drawer over a page leads to its pages', async () => {
  await enter('digitalChequeInquiryService');
  await follow(
    {
      Profile: 'profilePage',
      Reports: 'reports',
      'Paasword Management': 'changePassword',
      'Gift card': 'giftCardList',
      Settings: 'settings',
      Services: 'otherServices',
      'Display Diposits at one glance': 'AccountsListScreen',
      'Display Cards at one glance': 'CardListScreen',
    },
    openDrawer,
  );
  // Its receipt has been in front for a moment only.
  untold.settle({ unknownText: 'common.outcomeUnknown' }, 'accepted');
  await openDrawer();
  await press('Logout');
  expect(pageInFront()).toBe('login');
  // The outcome settled above would otherwise wait to be told; the logout entry marks it as told
  // first, so no notice appears.
  expect(store.getState().common.noticeTitle).toBe('');
  expect(store.getState().dashboard2.drawerOpen).toBe(false);
});

// The counter has no password here, so the entry leads to `dashboardPassword` and not to the page
// for changing one.
test('the drawer of the counter leads to its pages', async () => {
  await openPage('virtualCounter');
  await follow(
    {
      People: 'dashboardPeopleList',
      history: 'dashboardReprint',
      'Change password': 'dashboardPassword',
      Settings: 'settings',
    },
    openDrawer,
  );
});

test('the password menu leads to its pages, and a profile picked there to the accounts', async () => {
  const { t } = resourcesI18n;
  await enter('changePassword');
  await follow({
    'Change Dalvira password': 'dalviraChangePassword',
    'Change Card First PIN': 'changeCardPin',
  });
  // Pressed outside `follow`, because the next round has to start from the page that it opens.
  await press('Change mobile bank password');
  expect(pageInFront()).toBe('changePasswordScreen');
  await follow({
    [t('Dalvira.dalvira')]: 'dalvira',
    [t('Cartable.cartable')]: 'cartableScreen',
    [t('Conversations.inbox')]: 'conversations',
  });
  await press('Profile');
  await press(t('dashboard.updateProfiles'));
  // The first customer with a commercial id, which the person's own profile lacks.
  const company = store.getState().profile.customers.find((one) => one.commercialCustomerId);
  await press(company?.title ?? '');
  expect(pageInFront()).toBe('accountList');
  expect(store.getState().profile.currentCustomer).toEqual(company);
});
