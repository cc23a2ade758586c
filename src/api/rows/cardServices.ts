/*
 * Describes the requests for cards, for the accounts linked to them, for account names and
 * passwords, and for toll tags. Rows that block, charge, link, replace or change a PIN or password
 * are wrapped in `once`, so they can't be sent like an ordinary question; lists, details and
 * renamings are left plain. Three of them get the language into their body through `withLang`,
 * which makes them functions of the session. The others, but for the account password, are
 * complete as soon as they have their arguments.
 */
import type { Balance } from '../answers/accounts';
import type { AddableAccounts, CardAccounts, RenewalReasons } from '../answers/cards';
import type { PickerPeople } from '../answers/destinations';
import type { EtcChargeConfig, RepeatCharges, TollTagDetails, TollTags } from '../answers/tollTags';
import type { Operation, Receipt } from '../answers/transfers';
import type { CardInfo, TollTagCharge } from '../requests';
import { get, type Id, LANG, once, post, type Session } from '../rows';

/** A new card for one that ends, or for one that is lost or broken. */
export type NewCardRequest = {
  cardInfo: CardInfo;
  branchCode: string;
  mobileNumber: string;
  /**
   * Optional because renewal and replacement share this type; nothing here makes a replacement
   * name its reason.
   */
  replicaReason?: Id;
};

type PinChange = {
  cardInfo: CardInfo;
  ticket: string;
  /** Enciphered with the key that `ticket` and the mask make. */
  newPIN: string;
};

/**
 * Says which receipt is meant. What is left out is still sent by `getPinChangeReceipt`, as false
 * for the flags and null for the ids.
 */
export type ReceiptKey = {
  isBatch?: boolean;
  shouldBeSuccessful?: boolean;
  hasWorkflow: boolean;
  batchId?: Id | null;
  /**
   * Has to be given, but may be null, which then goes out as "null".
   */
  txId: Id | null;
  workflowId?: Id | null;
};

/**
 * Needs no language from the caller: `withLang` adds `lang` to the body when the session is known.
 */
type DefaultAccountChange = { cardInfo: CardInfo; oldAccountNumber: string; newAccountNumber: string };

/** The last three go out empty. */
type TollTagRequest = { etcSerial: string; etcUserName: string; etcPassword: string; nationalCode: string };

export type ChargeTransfer = {
  /** These two go out empty. */
  etcUserName: string;
  etcPassword: string;
  /**
   * The charge leaves this tag and goes to `destinationEtcSerial`; both are plain strings, so a
   * mix-up of the two passes the type check.
   */
  sourceEtcSerial: string;
  destinationEtcSerial: string;
  amount: string;
  destinationOwner: string;
  sourceNationalCode?: string;
  destinationNationalCode: string;
};

/** These services want the language in the body too. */
const withLang =
  <Body extends object>(path: string) =>
  (body: Body) =>
  (session: Session) =>
    post<Operation>(path, { ...body, lang: session.lang }, LANG);

/**
 * Both tag inquiries differ only in the last part of the path: `tollTag('GetEtcInfo')('12')` asks
 * `Etc/GetEtcInfo` with the language first and `serial` 12 after it.
 */
const tollTag = (path: string) => (serial: string) =>
  get<TollTagDetails>(`Etc/${path}`, LANG, ['serial', serial]);

export const cardServiceRows = {
  blockCard: once((cardPan: string) => post<Operation>('BlockCard/Block', { cardPan }, LANG)),
  changeCardPIN: once((change: PinChange) => post<Operation>('Card/ChangeCardPIN', change, LANG)),
  // The caller brings the path, so one row can fetch receipts from several services. `??` replaces
  // only what is null or missing, so a given false stays. With `{ hasWorkflow: false, txId: 7 }`
  // the query reads, after the language: isBatch false, shouldBeSuccessful false, hasWorkflow
  // false, batchId null, txId 7, workflowId null.
  getPinChangeReceipt: (path: string, key: ReceiptKey) =>
    get<Receipt>(
      path,
      LANG,
      ['isBatch', key.isBatch ?? false],
      ['shouldBeSuccessful', key.shouldBeSuccessful ?? false],
      ['hasWorkflow', key.hasWorkflow],
      ['batchId', key.batchId ?? null],
      ['txId', key.txId],
      ['workflowId', key.workflowId ?? null],
    ),
  // Goes out without any query, the language included.
  getReplicaReasons: () => get<RenewalReasons>('RenewReplicaCard'),
  renewCard: once(withLang<NewCardRequest>('RenewReplicaCard/Renew')),
  replicaCard: once(withLang<NewCardRequest>('RenewReplicaCard/Replica')),
  // Names no answer type, so the caller gets the bare envelope and has to fetch the list again, or
  // change its own copy, to show the new name.
  changeCardName: (userCardId: Id, name: string) => post('CardInfo/EditCardName', { userCardId, name }, LANG),

  // Asks by the card's id in the customer's list, not by its number. The rows that add or remove
  // an account take a full `cardInfo` instead.
  getAccountToCardList: (userCardId: Id) =>
    post<CardAccounts>('CardAccountsList/GetList', { userCardId }, LANG),
  /** `accountNumbers`, joined by ",", are linked already. */
  getAddableAccountList: (userCardId: Id, accountNumbers: string, defaultNumber: string) =>
    post<AddableAccounts>(
      'AddAccountToCard/GetAddableAccount',
      { userCardId, accountNumbers, default: defaultNumber },
      LANG,
    ),
  addAccountToCard: once((link: { cardInfo: CardInfo; accountNumberList: string[] }) =>
    post<Operation>('AddAccountToCard/DoTransaction', link, LANG),
  ),
  removeAccountFromCard: once((link: { cardInfo: CardInfo; accountIndex: number; accountNumber: string }) =>
    post<Operation>('RemoveAccountFromCard/doTransaction', link, LANG),
  ),
  changeDefaultAccount: once(withLang<DefaultAccountChange>('ChangeDefaultAccount/doTransaction')),

  // Only the name changes, so no PIN is asked for and the row stays outside `once`, unlike the
  // password change below it.
  changeAccName: (userAccountId: Id, newName: string) =>
    post('AccountInfo/ChangeAccountName', { userAccountId, newName }, LANG),
  changeAccPassword: once(
    (userAccountId: Id, oldPin: string, newPin: string) => (session: Session) =>
      post(
        'AccountPassword/ChangeAccountPassword',
        {
          userAccountId,
          oldPin,
          newPin,
          application: 'MobileBanking',
          applicationUsername: session.username,
        },
        LANG,
      ),
  ),

  getEtcList: () => get<TollTags>('ETCList/GetList', LANG),
  // `serial` goes out as it is given, without `digits`, so the caller has to hand it over in
  // ASCII.
  getEtcBalance: (serial: string) => get<Balance>('Etc/GetEtcBalance', LANG, ['serial', serial]),
  getEtcInfo: tollTag('GetEtcInfo'),
  getDestEtcInfo: tollTag('GetDestEtcInfo'),
  getDestEtcList: () => get<PickerPeople>('EtcPicker/GetETCs', LANG),
  getChargeAmountConfig: () => get<EtcChargeConfig>('Etc/GetChargeAmountConfigs', LANG),
  getEtcRepList: () => get<RepeatCharges>('ETCCharge/GetRepetitive', LANG),
  chargeEtc: once((charge: TollTagCharge) => post<Operation>('ETCCharge/ChargeEtc', charge, LANG)),
  transferEtcCharge: once((transfer: ChargeTransfer) =>
    post<Operation>('Etc/TransferChargeFromEtc', transfer, LANG),
  ),
  blockEtc: once((tag: TollTagRequest) => post<Operation>('Etc/BlockEtc', tag, LANG)),
  inactivationEtc: once((tag: TollTagRequest) => post<Operation>('ETCInactivation/DoTransaction', tag, LANG)),
};
