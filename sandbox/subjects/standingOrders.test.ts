/*
 * Checks that a cancelled standing order leaves its owner's list, and that a stranger's attempt
 * and a second attempt both fail.
 */
import { createBank } from '../bank';
import { customer } from '../visitor';

test('a cancelled standing order leaves the list, and nobody else can cancel it', async () => {
  const bank = createBank();
  const [owner, stranger] = [await customer(bank, 'direct'), await customer(bank, 'empty')];

  const { infoList, ...page } = await owner('StandingOrderList/GetList?count=3');
  expect(page).toMatchObject({ showMore: true, totalCount: 4 });
  const order = { standingOrderCode: infoList[1].standingOrderCode };
  expect((await owner('viewStandingOrderHistory/Details', order)).history).toHaveLength(1);

  const cancel = async (ask: typeof owner) => (await ask('CancelStandingOrder/Cancel', order)).isSuccessful;
  // The stranger has to try first, while the order still exists. After the owner's cancellation
  // the attempt would fail anyway and prove nothing about ownership.
  expect([await cancel(stranger), await cancel(owner), await cancel(owner)]).toEqual([false, true, false]);
  expect(await owner('StandingOrderList/GetList?count=3')).toMatchObject({ showMore: false, totalCount: 3 });
});
