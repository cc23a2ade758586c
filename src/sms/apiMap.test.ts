/*
 * Pins the table from request paths to message classes and numbers, and the counter that numbers
 * messages. The counter's test depends on the stored start and on the order of its calls.
 */
import { addMsgNumber, getMsgNumber, SMS_Api_Map, setMsgNumber } from './apiMap';
import { BatchPayaTransferMoneyRequest, Login2Request } from './messages';

test('finds the message of a request by its exact path', () => {
  expect(SMS_Api_Map['Login/MobileLogin2']).toEqual({ dto: Login2Request, type: 168 });
  expect(SMS_Api_Map['TransferMoney/Batch/DoSatnaPayaTransfer']).toEqual({
    dto: BatchPayaTransferMoneyRequest,
    type: 26,
  });
  expect(SMS_Api_Map['AddAccountToCard/DoTransaction']).toBeUndefined();
  const entries = Object.values(SMS_Api_Map);
  expect(entries).toHaveLength(122);
  expect(new Set(entries.map((entry) => entry?.type)).size).toBe(122);
});

test('numbers the messages from 1', async () => {
  expect(await getMsgNumber()).toBe(1);
  await addMsgNumber();
  expect(await getMsgNumber()).toBe(2);
  // Reading gives the stored number plus one, so 0 makes the next message 1.
  setMsgNumber(0);
  expect(await getMsgNumber()).toBe(1);
});
