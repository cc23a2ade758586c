/*
 * Runs the company's waiting payments through signing, rejection and execution, as the people who
 * share its account do. Signing and executing are separate requests: the answer to a signature
 * says whether the run is ready, and money moves only with the execution. The tests pick runs by
 * their place in the dashboard, so they depend on the order of the demo data.
 */
import type { WorkflowItem } from '@/api/answers/cartable';
import { createBank } from './bank';
import { balanceOf } from './books/transactions';
import { customer } from './visitor';

const bank = createBank();
beforeEach(() => bank.reset());

/**
 * The items are read once, at sign-in. They don't follow later changes, but the run's id stays
 * good for asking again.
 */
async function signer(username: string) {
  const ask = await customer(bank, username, '41');
  const { workflows } = await ask('Dashboard/GetDashboardItems', { pageSize: 50, offset: 0 });
  return {
    ask,
    items: workflows as WorkflowItem[],
    // `more` comes last, so a test can replace the PIN or the acceptance.
    sign: ({ workflowRunId }: WorkflowItem, more = {}) =>
      ask('Workflow/DashboardAction', { workflowRunId, isAccepted: true, accountPin: '123456', ...more }),
    // The run's service is part of the address, and the PIN lies inside `accountInfo`, unlike in a
    // signature.
    execute: ({ workflowRunId, serviceKey }: WorkflowItem, accountPin = '123456') =>
      ask(`${serviceKey}/DoDashboardTransaction`, { workflowRunId, accountInfo: { accountPin } }),
  };
}

const balance = () => balanceOf(bank, '1500410081');
const refused = { isSuccessful: false };

test('money moves only when every level has signed, in turn, and only once', async () => {
  const [company, director, partner] = [
    await signer('company'),
    await signer('director'),
    await signer('partner'),
  ];
  const [item, before] = [company.items[8], balance()];
  // The company has to sign first, so these two are out of turn.
  expect(await partner.sign(item)).toMatchObject(refused);
  expect(await director.sign(item)).toMatchObject(refused);
  // A wrong PIN doesn't use up the turn: the same signature with the right one passes next.
  expect(await company.sign(item, { accountPin: '654321' })).toMatchObject(refused);
  expect(await company.sign(item)).toMatchObject({ shouldExecute: false });
  expect(await company.sign(item)).toMatchObject(refused);
  expect(await company.execute(item)).toMatchObject(refused);
  // The last signature that the run needs, so the answer now asks for the execution.
  expect(await director.sign(item)).toMatchObject({ shouldExecute: true });
  // A run can't be executed under the address of another service.
  expect(await director.execute({ ...item, serviceKey: 'PayaTransferMoney' })).toMatchObject(refused);
  expect(await director.execute(item, '654321')).toMatchObject(refused);
  // Neither the signatures nor the refused executions may have touched the account.
  expect(balance()).toBe(before);
  expect(await director.execute(item)).toMatchObject({ isSuccessful: true });
  expect(await director.execute(item)).toMatchObject(refused);
  expect(balance()).toBe(before - 900_000_000n);
});

test('a rejection needs a reason, and ends the run for everybody', async () => {
  const [company, director] = [await signer('company'), await signer('director')];
  const [item] = company.items;
  // Without a reason the run stays open, so the rejection below can still be made.
  expect(await company.sign(item, { isAccepted: false })).toMatchObject(refused);
  expect(await company.sign(item, { isAccepted: false, rejectReason: 'No' })).toMatchObject({
    shouldExecute: false,
  });
  expect(await director.sign(item)).toMatchObject(refused);
  expect(await company.execute(item)).toMatchObject(refused);
});

test("the demo's bill, batch and Sayad cheques can be carried out, and a digital cheque needs its signature", async () => {
  const { items, sign, execute } = await signer('company');
  // Seven runs, from the second to the eighth; the first and the ninth serve the tests above.
  for (const item of items.slice(1, 8)) {
    const isPossible = item.serviceKey !== 'ChakadChequeIssue';
    await sign(item);
    // The service stands beside the result so that a failure names it.
    expect([item.serviceKey, (await execute(item)).isSuccessful]).toEqual([item.serviceKey, isPossible]);
  }
});

test("another customer's run can't be read", async () => {
  const [{ workflowRunId }] = (await signer('company')).items;
  const stranger = await customer(bank, 'direct');
  expect(await stranger(`Dashboard/GetWorkflowDetails?workflowRunId=${workflowRunId}`)).toMatchObject(
    refused,
  );
});
