import { stringsI18n } from '../../../i18n';
import type { Action } from '../../../state/sliceReducer';
import type { AppThunk } from '../../../store';
import { asked, bank, fetchMock, login } from '../../testing';
import {
  addAccountsToCard,
  blockCard,
  changeAccountDefault,
  getAccountToCardList,
  getAddableAccountList,
  getReasonForRenew,
  removeAccountFromCard,
  renewAndReplica,
} from './cardOperations';

const cardInfo = { pan: '9900115208466100', pin2: '12345', cvv2: '', expirationDate: '0000', issuer: '' };
const change = { cardInfo, oldAccountNumber: '1', newAccountNumber: '2' };
const removal = { cardInfo, accountIndex: 2, accountNumber: '2' };

beforeEach(() => login('direct'));

let actions: Action[];

/** What the thunk dispatches, the types without their prefix, and how it ends. */
async function run(thunk: AppThunk<Promise<unknown>>) {
  actions = [];
  const dispatch = ((action: Action) => actions.push(action)) as unknown as Parameters<typeof thunk>[0];
  const outcome = await thunk(dispatch, () => ({}) as never).then(
    () => 'resolved',
    () => 'rejected',
  );
  return [...actions.map(({ type }) => type.replace('CARD_LIST_SCREEN/', '')), outcome];
}
const receipt = () => {
  const { payload } = actions.find(({ type }) => type === 'SET_RECEIPTE') ?? {};
  return (payload as { receiptDetails: Record<string, unknown> } | undefined)?.receiptDetails;
};

describe('what the bank answers decides how an operation ends', () => {
  const accepted = {
    isSuccessful: true,
    transactionId: 7,
    transactionTypeString: 'X',
    executionDate: '1403/02/15 09:30',
  };
  const refused = { isSuccessful: false, message: 'Wrong PIN' };
  const rows = [{ label: 'Card', value: '1' }];
  const readable = { isSuccessful: true, keyValues: rows, description: 'Done', workflowDescription: '' };
  const lost = undefined;

  const ownReceipt = {
    isError: false,
    description: stringsI18n.t('common.opSuccessful'),
    receipt: [
      { label: 'شماره کارت', value: cardInfo.pan, type: 'CardPan' },
      { label: 'تاریخ و ساعت', value: '1403/02/15 09:30' },
      { label: 'کد پیگیری', value: '7' },
    ],
  };
  const bankReceipt = { isError: false, description: 'Done', receipt: rows };

  test.each([
    ['accepted', accepted, readable, 'in force', bankReceipt],
    ['accepted, the receipt lost', accepted, lost, 'in force', ownReceipt],
    ['accepted, the receipt refused', accepted, refused, 'in force', ownReceipt],
    ['accepted, the receipt empty', accepted, { ...readable, keyValues: [] }, 'in force', ownReceipt],
    ['waiting for signatures', { ...accepted, hasWorkflow: true }, readable, 'told', { hasWorkflow: true }],
    [
      'refused with a receipt',
      { ...accepted, ...refused },
      readable,
      'told',
      { isError: true, receipt: rows },
    ],
    ['refused, the receipt lost', { ...accepted, ...refused }, lost, 'failed', undefined],
    ['refused', refused, readable, 'failed', undefined],
  ] as const)('%s', async (_, operation, receiptAnswer, end, stored) => {
    fetchMock.mockImplementation(async (url) => {
      const body = String(url).includes('GetReceiptDetails') ? receiptAnswer : operation;
      if (!body) throw new TypeError('Failed to fetch');
      return new Response(JSON.stringify(body));
    });

    const ends = {
      'in force': ['SUCCESS', 'CHANGE_ACCOUNT_DEFAULT_SUCCESS', 3],
      told: ['SUCCESS', 'CHANGE_ACCOUNT_DEFAULT_CHANGE_LOADING', null],
    };
    const ending = (name: string, success: string) =>
      end === 'failed'
        ? [`${name}_LOADING`, `${name}_FAILURE`, 'rejected']
        : [`${name}_LOADING`, 'SET_RECEIPTE', success, 'resolved'];

    expect(await run(blockCard(cardInfo.pan))).toEqual(ending('BLOCK_CARD', 'BLOCK_CARD_SUCCESS'));
    if (stored) expect(receipt()).toMatchObject({ type: 'blockCard', ...stored });
    else expect(actions[1].payload).toEqual({ serverError: 'Wrong PIN' });

    // A refusal without a trace has no receipt to ask for.
    expect(asked().length).toBe(operation === refused ? 1 : 2);

    const [, changed, index] = end === 'failed' ? [] : ends[end];
    expect(await run(changeAccountDefault(change, 3))).toEqual(
      ending('CHANGE_ACCOUNT_DEFAULT', String(changed)),
    );
    expect(await run(removeAccountFromCard(removal, 3))).toEqual(
      ending('REMOVE_ACCOUNT_FROM_CARD', 'REMOVE_ACCOUNT_FROM_CARD_SUCCESS'),
    );
    if (end !== 'failed') expect(actions[2].payload).toBe(index);
  });
});

describe('at the sandbox bank', () => {
  const direct = { ...cardInfo, pan: '9900113109277460' };

  test('links an account, makes it the default one and unlinks the other', async () => {
    await run(getAddableAccountList(211, '1204418530', '1204418530'));
    expect(actions[1].payload).toMatchObject([{ accountNumber: '2017703946' }]);
    await run(addAccountsToCard({ cardInfo: direct, accountNumberList: ['2017703946'] }));
    expect(receipt()).toMatchObject({ type: 'addAccountsToCard', isError: false });
    await run(
      changeAccountDefault(
        { cardInfo: direct, oldAccountNumber: '1204418530', newAccountNumber: '2017703946' },
        2,
      ),
    );
    await run(getAccountToCardList(211));
    expect(actions[1].payload).toEqual([
      { accountNumber: '2017703946', index: 1, accountType: 'سپرده کوتاه‌مدت' },
      { accountNumber: '1204418530', index: 2, accountType: 'حساب جاری' },
    ]);
    await run(removeAccountFromCard({ cardInfo: direct, accountIndex: 2, accountNumber: '1204418530' }, 2));
    await run(getAccountToCardList(211));
    expect(actions[1].payload).toHaveLength(1);
  });

  test.each([
    ['renew', 'RenewReplicaCard/Renew', 'RenewCard/GetReceiptDetails'],
    ['replica', 'RenewReplicaCard/Replica', 'ReplicaCard/GetReceiptDetails'],
  ] as const)('orders a new card: %s', async (type, ...paths) => {
    const { replicaReasons } = await getReasonForRenew()(undefined as never, undefined as never);
    const replicaReason = replicaReasons[0].code;
    const order = { cardInfo: direct, branchCode: '101', mobileNumber: '09120000002', replicaReason };
    expect(await run(renewAndReplica(order, type))).toContain('resolved');
    expect(receipt()).toMatchObject({ type, isError: false });
    expect(asked().slice(1)).toEqual(paths);
  });

  test('the reasons for a new card fail with a text', async () => {
    const ask = () => getReasonForRenew()(undefined as never, undefined as never);
    bank.upsets.push({ kind: 'refusal', answer: { extendedMessage: 'Closed' } });
    await expect(ask()).rejects.toBe('Closed');
    bank.upsets.push({ kind: '500' });
    await expect(ask()).rejects.toBe(stringsI18n.t('main.connectionError'));
  });
});
