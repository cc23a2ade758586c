/*
 * Describes each change to a card or an account's PIN as an operation: how it is sent, how its
 * receipt is read, which rows can stand in for a receipt, and what follows in the store. operate
 * turns such a description into a thunk, while the PIN change goes through perform and gives its
 * outcome directly. The follow-up in onDone belongs to a change that is in force; a waiting,
 * failed or refused one leaves the linked accounts alone.
 */
import type { ReceiptRow } from '@/api/answers/transfers';
import { bankApi } from '@/api/bankApi';
import type { CardInfo } from '@/api/requests';
import type { Id } from '@/api/rows';
import type { NewCardRequest } from '@/api/rows/cardServices';
import { operate, receiptOf } from '@/domain/operation/operate';
import { leavesTrace, perform } from '@/domain/operation/perform';
import { reloadRecords } from '@/domain/records/freshBalances';
import { resourcesI18n } from '@/i18n';
import { CHANGE_ACCOUNT_DEFAULT_SUCCESS, REMOVE_ACCOUNT_FROM_CARD_SUCCESS } from '@/state/actionTypes';
import type { AppDispatch } from '@/store';
import type { LinkedAccount } from './accountToCardSlice';

/**
 * The label is looked up on each call, not once when the module loads. The type marks the value as
 * a card number, which the receipt shows masked.
 */
export const cardRow = (pan?: string): ReceiptRow => ({
  label: resourcesI18n.t('CardsListScreen.numberCard'),
  value: pan,
  type: 'CardPan',
});

/**
 * The label is limited to these three keys, so that the text key built from it is a known one.
 */
const accountRow = (
  { accountNumber }: Pick<LinkedAccount, 'accountNumber'>,
  label: 'accountNumber' | 'perDefAccount' | 'newDefAccount' = 'accountNumber',
): ReceiptRow => ({ label: resourcesI18n.t(`CardsListScreen.${label}`), value: accountNumber });

/** A card that is blocked, or replaced, has lost most of its services. */
const ofBlocked = { onDone: (dispatch: AppDispatch) => dispatch(reloadRecords) };

export const blockCard = (pan: string) =>
  operate(
    {
      type: 'blockCard',
      name: 'CardsListScreen.blockingCard',
      unknownText: 'CardsListScreen.blockUnknown',
      send: () => bankApi.blockCard(pan),
      readReceipt: receiptOf('blockCard'),
      // These rows name the card when the bank's receipt cannot be fetched.
      ownRows: () => [cardRow(pan)],
    },
    ofBlocked,
  );

export function renewAndReplica(request: NewCardRequest, type: 'renew' | 'replica') {
  // One name serves the bank's method, the receipt and the text: 'renew' gives renewCard in all
  // three. Without as const the type would widen to string, and bankApi could not be indexed by
  // it.
  const service = `${type}Card` as const;
  return operate(
    {
      type,
      name: `CardsListScreen.${service}`,
      unknownText: 'common.receiptUnknown',
      send: () => bankApi[service](request),
      readReceipt: receiptOf(service),
      ownRows: () => [
        cardRow(request.cardInfo.pan),
        { label: resourcesI18n.t('CardsListScreen.branchCode'), value: request.branchCode },
      ],
    },
    ofBlocked,
  );
}

export const addAccountsToCard = (card: CardInfo, accountNumberList: string[]) =>
  operate({
    type: 'addAccountsToCard',
    name: 'CardsListScreen.addAccountToCard',
    unknownText: 'common.receiptUnknown',
    // The field is otpPassword here and in removeAccountFromCard, but oTPPassword in
    // changeDefaultAccount. The requests differ in this, so the spellings must not be unified.
    send: () =>
      bankApi.addAccountToCard({ cardInfo: { ...card, otpPassword: '', issuer: '' }, accountNumberList }),
    readReceipt: receiptOf('addAccountToCard'),
    // There is one row for each account: ['c', 'b'] gives the card's row and two more.
    ownRows: () => [
      cardRow(card.pan),
      ...accountNumberList.map((accountNumber) => accountRow({ accountNumber })),
    ],
  });

/**
 * The bank is told the account numbers, but the store gets the slot of the new default. If next is
 * in slot 3, it moves to slot 1 and the former default to slot 3.
 */
export const changeAccountDefault = (card: CardInfo, former: LinkedAccount, next: LinkedAccount) =>
  operate(
    {
      type: 'changeAccountDefault',
      name: 'CardsListScreen.changeDefaultAccount',
      unknownText: 'common.receiptUnknown',
      send: () =>
        bankApi.changeDefaultAccount({
          cardInfo: { ...card, oTPPassword: '', issuer: '' },
          oldAccountNumber: former.accountNumber,
          newAccountNumber: next.accountNumber,
        }),
      readReceipt: receiptOf('changeDefaultAccount'),
      refusalHasReceipt: leavesTrace,
      ownRows: () => [
        cardRow(card.pan),
        accountRow(former, 'perDefAccount'),
        accountRow(next, 'newDefAccount'),
      ],
    },
    { onDone: (dispatch) => dispatch({ type: CHANGE_ACCOUNT_DEFAULT_SUCCESS, payload: next.index }) },
  );

/**
 * The slot goes to the bank together with the number, and the same slot then removes the account
 * from the list in the store. It must therefore be the slot the account has now, not one from
 * before a change of default.
 */
export const removeAccountFromCard = (card: CardInfo, { index, accountNumber }: LinkedAccount) =>
  operate(
    {
      type: 'removeAccountFromCard',
      name: 'CardsListScreen.removeAccountFromCard',
      unknownText: 'common.receiptUnknown',
      send: () =>
        bankApi.removeAccountFromCard({
          cardInfo: { ...card, otpPassword: '', issuer: '' },
          accountIndex: index,
          accountNumber,
        }),
      readReceipt: receiptOf('removeAccountFromCard'),
      refusalHasReceipt: leavesTrace,
      ownRows: () => [cardRow(card.pan), accountRow({ accountNumber })],
    },
    { onDone: (dispatch) => dispatch({ type: REMOVE_ACCOUNT_FROM_CARD_SUCCESS, payload: index }) },
  );

/** It has no receipt and changes nothing on the phone, so it needs no store. */
export const changeAccPassword = (accountId: Id, oldPin: string, newPin: string) =>
  perform({
    type: 'changeAccPassword',
    name: 'AccountsListScreen.changeAccountPin',
    unknownText: 'common.pinUnknown',
    // The result is a promise and not a thunk, so a page awaits it without dispatch.
    send: () => bankApi.changeAccPassword(accountId, oldPin, newPin),
    // No refusal is looked up as a receipt here, and the page tells of it itself.
    refusalHasReceipt: () => false,
  });
