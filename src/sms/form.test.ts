/*
 * Exercises the class builder of form.ts through the real message classes. The first group checks
 * the static field lists that describe the wire: order, replaced rows, nested lists and indices.
 * The second checks instances: which values are copied from the record, when nested records become
 * models and when a given object is kept by identity. toBe is used where sharing matters, and
 * toStrictEqual where an extra undefined member must show.
 */
import { FieldInfo } from './form';
import * as messages from './messages';

const indices = (fields: readonly FieldInfo[]) => fields.map(({ index }) => index);
const field = (fields: readonly FieldInfo[], name: string) => fields.find((info) => info.name === name);

describe('the field list', () => {
  test.each([
    [
      'has its own rows as written, then its base’s',
      messages.InvoiceItemModel,
      [150, 153, 154, 45, 46, 48, 49, 50, 61, 62, 72, 76, 80, 89, 100, 105],
    ],
    [
      'is its base’s when it adds nothing',
      messages.GetTopUpReceiptDetailsResponse,
      [70, 71, 72, 74, 2, 3, 4, 5],
    ],
    [
      'has its own mobile number in place of the base’s',
      messages.RenewCardRequest,
      [31, 30, 33, 32, 0, 1, 2, 4],
    ],
    ['may be empty', messages.GetChatNotificationCountResponse, []],
  ])('%s', (_, Message, expected) => {
    // An empty record is enough, as the list comes from the class. For RenewCardRequest its own
    // 31, 30, 33, 32 come first, and the base's 0, 1, 2, 4 follow without 3, whose name the table
    // has taken over.
    expect(indices(new Message({}).getFields())).toEqual(expected);
  });

  test('describes plain, nested and free-form fields', () => {
    expect(messages.EtcModel.fields.slice(0, 2)).toStrictEqual([
      new FieldInfo('id', 130, 'number', [], false),
      new FieldInfo('name', 131, 'numericString', [], true),
    ]);
    const owners = field(messages.AccountDto.fields, 'owners');
    expect(owners).toMatchObject({ type: 'object[]', optional: true });
    // The nested model's list is passed on by reference, not copied.
    expect(owners?.subfields).toBe(messages.AccountOwnerModel.fields);
    expect(field(messages.Request.fields, 'subRequests')).toStrictEqual(
      new FieldInfo('subRequests', 0, 'object[]', messages.RequestBase.fields, false),
    );
    expect(field(messages.GetReceiptDetailsResponse.fields, 'extraInformation')).toStrictEqual(
      new FieldInfo('extraInformation', 33, 'object', undefined, false),
    );
  });

  test('repeats no index, but for the one that the bank repeats', () => {
    // A set drops duplicates, so a class whose set is smaller than its list uses some index twice.
    const repeating = Object.values(messages).filter(
      ({ fields }) => new Set(indices(fields)).size < fields.length,
    );
    expect(repeating).toEqual([messages.AdminGroupModel]);
  });

  test('is not hidden by a member named fields', () => {
    const request = new messages.GetFilteredStatementRequest({ fields: [{ key: 'ValueDate' }] });
    expect(request.fields?.[0]).toBeInstanceOf(messages.StatementFieldItem);
    // getFields reads the static list through the constructor, so an instance member called fields
    // doesn't get in its way.
    expect(request.getFields()).toBe(messages.GetFilteredStatementRequest.fields);
  });
});

describe('a message', () => {
  test('takes its own and its bases’ fields from the record, and keeps the record whole', () => {
    const record = { amount: 0, isRepetitive: false, username: 'sara', stray: 1 };
    const request = new messages.PayaTransferMoneyRequest(record);
    // Spreading takes own members: stray is found in params alone, while 0 and false are copied
    // because just undefined is left out.
    expect({ ...request }).toStrictEqual({
      amount: 0,
      isRepetitive: false,
      username: 'sara',
      params: record,
    });
    expect(request.params).toBe(record);
    expect(request).toBeInstanceOf(messages.SatnaTransferMoneyRequest);
  });

  test('makes models of nested records, at every depth', () => {
    const values = ['1', '2'];
    const { keyValues, batchDetails } = new messages.GetTopUpReceiptDetailsResponse({
      keyValues: [{ label: 'from' }, { label: 'to' }],
      batchDetails: { headers: [], rows: [{ values }] },
    });
    expect(keyValues?.map((row) => row.label)).toEqual(['from', 'to']);
    expect(keyValues?.[1]).toBeInstanceOf(messages.ReceiptField);
    expect(batchDetails).toBeInstanceOf(messages.BatchDetails);
    expect(batchDetails?.headers).toEqual([]);
    expect(batchDetails?.rows?.[0]).toBeInstanceOf(messages.BatchRowItem);
    // The rows are rebuilt as models, but the plain string list inside is handed over as the same
    // array.
    expect(batchDetails?.rows?.[0].values).toBe(values);
  });

  test('leaves out what the record lacks, optional or not', () => {
    expect({ ...new messages.GetUserProfileResponse({}) }).toStrictEqual({ params: {} });
  });

  test('keeps a free-form record as given, and has an empty one of its own without', () => {
    const extraOf = (extraInformation?: Record<string, unknown>) =>
      new messages.GetReceiptDetailsResponse({ extraInformation }).extraInformation;
    const given = { serial: '7' };
    expect(extraOf(given)).toBe(given);
    expect(extraOf()).toEqual({});
    // Two messages must not share one default object, or a change to one would show in the other.
    expect(extraOf()).not.toBe(extraOf());
  });

  test('in an envelope stays the message it is', () => {
    const subRequests = [new messages.BlockCardRequest({ cardPan: '6037990000000006' })];
    const subResponses = [new messages.BlockCardResponse({ transactionId: 7 })];
    // Rebuilding the entries as RequestBase would drop cardPan, so the finished list is kept as it
    // is.
    expect(new messages.Request({ subRequests }).subRequests).toBe(subRequests);
    expect(new messages.Response({ subResponses }).subResponses).toBe(subResponses);
  });

  test('of the second login has an activation ticket that is not packed', () => {
    const request = new messages.Login2Request({ password: 'secret', activationTicket: 'a1' });
    expect(request).toMatchObject({ password: 'secret', activationTicket: 'a1' });
    expect(field(request.getFields(), 'activationTicket')).toBeUndefined();
    expect({ ...new messages.Login2Request({}) }).toStrictEqual({ params: {} });
  });

  test('of a test class keeps no record', () => {
    expect({ ...new messages.TestClass({ A: 1, A1: 'ff' }) }).toStrictEqual({ A: 1, A1: 'ff' });
    expect({ ...new messages.TestClass2({ A: 'ff' }) }).toStrictEqual({ A: 'ff' });
  });

  test('can’t be made without a record, or with a list of models that is no list', () => {
    for (const Message of Object.values(messages)) {
      // Reflect.construct gets past the compiler's argument check to reach the runtime one, which
      // runs before any field is read.
      expect(() => Reflect.construct(Message, [])).toThrow(`${Message.name} needs a record`);
    }
    // @ts-expect-error: one bill in place of a list
    expect(() => new messages.GetBillsResponse({ billList: { id: 1 } })).toThrow(TypeError);
  });

  // Plain values are copied without conversion, so '5' stays a string; nested names outside the
  // model's table are dropped.
  test('leaves the check of plain values to the compiler', () => {
    // @ts-expect-error: a text for a number
    expect(new messages.HarimRequest({ amount: '5' }).amount).toBe('5');
    // @ts-expect-error: the field is spelled oTPPassword
    expect(new messages.HarimRequest({ cardInfo: { otpPassword: '1' } }).cardInfo).not.toHaveProperty(
      'otpPassword',
    );
  });
});
