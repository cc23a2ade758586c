/*
 * Checks the tag list, the blocking and inactivation of a tag, the transfer of charge between tags
 * and the details page, against the sandbox bank. Some tests go through the pages, others dispatch
 * the actions and read the store. Where order matters, an answer is held back and released after
 * the state has changed. The last test stands outside the group because it must run without a
 * login.
 */
import { screen } from '@testing-library/react-native';
import { fill, goBack, openPage, pageInFront, press } from '@/app/testing';
import { resourcesI18n } from '@/i18n';
import * as network from '@/platform/network';
import { balanceOf } from '@/sandbox/books/transactions';
import { asked, bank, bodyOf, hold, login, settle, store } from '@/screen/testing';
import { profileActions } from '@/state/slices/profile';
import { clearDestTagList, getDestEtcList, getEtcList } from './etcActions';

const t = (key: Parameters<typeof resourcesI18n.t>[0]) => resourcesI18n.t(key);
/**
 * The endings complete serials of 13 digits, such as '1000000000021'. The names tell the part each
 * tag plays in the sandbox's books.
 */
const [CHARGED, EMPTY, BLOCKED, FRIENDS] = ['21', '22', '23', '61'].map((end) => `10000000000${end}`);

describe('logged in', () => {
  beforeEach(() => login('direct'));

  // Guards against taking 0 for a missing balance. The filter '۰۲۲' leaves one tag, hence a single
  // update button, and its balance is asked for while the filter applies.
  test('a balance of 0 shows, under a filter too', async () => {
    await openPage('etcList');
    await press('فیلتر');
    await fill(t('ETC.etcSerial'), '۰۲۲');
    await press(t('FilterModal.applyFilter'));
    expect(screen.getAllByLabelText(t('common.update'))).toHaveLength(1);
    await press(t('common.update'));
    expect(screen.getByText('۰')).toBeTruthy();
  });

  test('a failed load is no empty list', async () => {
    // Queues one refusal for the list's path. The page must then show the connection error rather
    // than claim that there are no tags.
    bank.upsets.push({ kind: 'refusal', path: 'ETCList/GetList', answer: { message: null } });
    await openPage('etcList');
    screen.getByText(t('main.connectionError').trim());
    expect(screen.queryByText(t('ETC.emptyWarning'))).toBeNull();
  });

  test("one profile's tags are gone in the next", async () => {
    await store.dispatch(getEtcList());
    expect(store.getState().etc.etcList).toHaveLength(3);
    // The username stays the same and just the profile is set, so the tags have to go with the
    // profile and not merely with the login.
    store.dispatch(
      profileActions.setCurrentProfile({ commercialCustomerId: null, username: 'direct' }, { sagas: true }),
    );
    await settle();
    expect(store.getState().etc.etcList).toEqual([]);
  });

  test("other people's tags that come after their picker has closed are dropped", async () => {
    await store.dispatch(getDestEtcList());
    expect(store.getState().etc.destEtcList).toEqual([{ name: 'مریم رضایی', number: FRIENDS }]);
    // Clearing while the second load is under way resets its loading flag, so the reducer ignores
    // the answer released afterwards.
    const answer = hold('EtcPicker/GetETCs');
    store.dispatch(getDestEtcList());
    store.dispatch(clearDestTagList());
    await answer.release();
    expect(store.getState().etc.destEtcList).toEqual([]);
  });

  // The first confirmation comes without the agreement and must send nothing. After the second,
  // the updated list shows the new status, and information is the only operation left to the tag.
  test.each([
    ['انسداد برچسب', 'ETC.iAgreeBlockEtc', 'Etc/BlockEtc', 'مسدود'],
    ['غیر فعالسازی برچسب', 'ETC.iAgreeWithInactivationEtc', 'ETCInactivation/DoTransaction', 'غیرفعال'],
  ] as const)('%s needs the agreement', async (entry, agreement, path, status) => {
    await openPage('etcList');
    await press(new RegExp(CHARGED));
    await press(entry);
    await press(t('main.confirm'));
    expect(asked()).not.toContain(path);
    await press(t(agreement));
    await press(t('main.confirm'));
    expect(bodyOf(path)).toEqual({ etcSerial: CHARGED, etcUserName: '', etcPassword: '', nationalCode: '' });
    expect(pageInFront()).toBe('receiptScreen');
    await goBack();
    await press(t('ETC.updateList'));
    expect(store.getState().etc.etcList[0]).toMatchObject({ status, etcOperations: ['EtcInfo'] });
  });

  // The default amount has Persian digits and a leading zero: '۰۲۰۰۰۰۰' is sent as '200000'.
  async function askTransfer(destination: string, amount = '۰۲۰۰۰۰۰') {
    await openPage('etcTransferCharge', { etcSerial: CHARGED });
    await fill(t('ETC.destTag'), destination);
    await fill(t('TransferScreen.mablagh'), amount);
  }

  test("the destination's details open, even if the form itself has opened offline", async () => {
    // Only the opening of the form is offline. The mock is restored before the details are asked
    // for, so that request can succeed.
    const offline = jest.spyOn(network, 'isConnected').mockResolvedValue(false);
    await askTransfer(FRIENDS);
    offline.mockRestore();
    await press(t('ETC.showEtcDetails').trim());
    expect(pageInFront()).toBe('etcInfo');
  });

  // The owner that arrives belongs to EMPTY, while the field already names FRIENDS. Going on would
  // pair one tag's serial with another's owner, so the form stays. The next press asks for the new
  // owner and the one after it confirms the transfer.
  test('a form that changes while the owner is asked for leads on with the next press only', async () => {
    await askTransfer(EMPTY);
    const owner = hold('Etc/GetDestEtcInfo');
    await press(t('main.confirm'));
    await fill(t('ETC.destTag'), FRIENDS);
    await owner.release();
    expect(pageInFront()).toBe('etcTransferCharge');
    await press(t('main.confirm'));
    await press(t('main.confirm'));
    expect(bodyOf('Etc/TransferChargeFromEtc')).toEqual({
      etcUserName: '',
      etcPassword: '',
      sourceEtcSerial: CHARGED,
      destinationEtcSerial: FRIENDS,
      amount: '200000',
      destinationOwner: 'مریم رضایی',
      sourceNationalCode: '0452198739',
      destinationNationalCode: '4510278365',
    });
    // 200,000 leaves the source, 1,500,000 - 200,000 = 1,300,000, and arrives at a tag that had
    // nothing.
    expect([balanceOf(bank, CHARGED), balanceOf(bank, FRIENDS)]).toEqual([1_300_000n, 200_000n]);
    await goBack();
    expect(screen.queryByDisplayValue(FRIENDS)).toBeNull();
  });

  // In order: a serial of the wrong length, the source tag itself, and a whole serial that no tag
  // has.
  test.each([
    ['10000000006', t('Validation.etcSerial')],
    [CHARGED, t('ETC.sameSourceDestErrorMsg')],
    ['1000000000099', 'برچسبی با این سریال یافت نشد.'],
  ])('a transfer to %s stops on the form', async (destination, text) => {
    await askTransfer(destination);
    await press(t('main.confirm'));
    // The message may be a text of its own or the label of the field, so either counts.
    expect(screen.queryByText(text.trim()) ?? screen.queryByLabelText(text)).toBeTruthy();
    expect(pageInFront()).toBe('etcTransferCharge');
  });

  // The form lets both through, and the refusal comes at the confirmation. One destination is
  // blocked; for the other, 1500001 is one more than the 1,500,000 on the source tag.
  test.each([
    [BLOCKED, '200000'],
    [FRIENDS, '1500001'],
  ])('the bank moves nothing to %s for %s', async (destination, amount) => {
    await askTransfer(destination, amount);
    await press(t('main.confirm'));
    await press(t('main.confirm'));
    expect(pageInFront()).toBe('confirmTransferETC');
    expect(balanceOf(bank, CHARGED)).toBe(1_500_000n);
  });
});

// Exactly one request is expected, and it is the counter's own path for the details.
test("the counter shows a tag's owner and plate without a login, but no address", async () => {
  await openPage('etcInfo', { etcSerial: FRIENDS, isDest: true, fromVC: true });
  expect(asked()).toEqual(['Etc/VC_GetDestEtcInfo2']);
  expect(screen.getByText('مریم رضایی')).toBeTruthy();
  expect(screen.getByLabelText(/73 م 426 11$/)).toBeTruthy();
  expect(screen.queryByText(t('ETC.address'))).toBeNull();
});
