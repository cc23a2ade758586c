/*
 * Holds the requests about toll tags and turns their answers into what the store keeps. Lists and
 * deletions go through `attempt`, with one action type each for loading, success and failure.
 * Whatever moves money or changes a tag goes through `operate`, which is given the sending, the
 * reading of the receipt and the rows known beforehand. The last two actions involve no bank: they
 * set the chosen card and clear other people's tags.
 */
import { bankApi } from '@/api/bankApi';
import type { TollTagCharge } from '@/api/requests';
import type { ChargeTransfer } from '@/api/rows/cardServices';
import { operate, receiptOf } from '@/domain/operation/operate';
import { tagChargeRows } from '@/domain/payees/tags/tagCharge';
import { fullName } from '@/domain/people/book/persons';
import { balanceMoved } from '@/domain/records/balanceActions';
import { latestAnswer } from '@/domain/records/latestAnswer';
import {
  CLEAR_DEST_TAG_LIST,
  DELETE_REP_ETC_LIST_FAILURE,
  DELETE_REP_ETC_LIST_LOADING,
  DELETE_REP_ETC_LIST_SUCCESS,
  GET_DEST_ETC_LIST_FAILURE,
  GET_DEST_ETC_LIST_LOADING,
  GET_DEST_ETC_LIST_SUCCESS,
  GET_ETC_BALANCE_FAILURE,
  GET_ETC_BALANCE_LOADING,
  GET_ETC_BALANCE_SUCCESS,
  GET_ETC_LIST_FAILURE,
  GET_ETC_LIST_LOADING,
  GET_ETC_LIST_SUCCESS,
  GET_REP_ETC_LIST_FAILURE,
  GET_REP_ETC_LIST_LOADING,
  GET_REP_ETC_LIST_SUCCESS,
  SELECT_CARD_SOURCE_FOR_CHARGE_ETC,
} from '@/state/actionTypes';
import { askBank, attempt, messageOf } from '@/state/askBank';
import { selectUid, selectUUID } from '@/state/selectors';
import type { AppThunk } from '@/store';
import type { EtcSource } from './etcSlice';
import { serialRow, transferRows } from './tagRows';

/**
 * The answer is stored with its owner's id, which the reducer copies onto every tag. A missing
 * list counts as empty.
 */
export const getEtcList = () =>
  attempt(
    [GET_ETC_LIST_LOADING, GET_ETC_LIST_SUCCESS, GET_ETC_LIST_FAILURE],
    bankApi.getEtcList,
    ({ list }, state) => ({ uuid: selectUid(state), list: list ?? [] }),
  );

/** Gives the text of a failure. */
export const getEtcBalance =
  (serial: string): AppThunk<Promise<string | undefined>> =>
  async (dispatch) => {
    // Adds the serial to those being asked for. Both outcomes below carry it too, so that the
    // reducer can take it out again.
    dispatch({ type: GET_ETC_BALANCE_LOADING, payload: serial });
    // The key contains the serial, so requests for different tags are kept apart.
    const { said, failure } = await askBank(
      () => latestAnswer(`tag ${serial}`, () => bankApi.getEtcBalance(serial)),
      messageOf,
    );
    // A failure carries no balance, and the reducer then sets the tag's balance to undefined: an
    // older figure doesn't stay on show.
    dispatch(
      said
        ? { type: GET_ETC_BALANCE_SUCCESS, payload: { serial, balance: said.balance } }
        : { type: GET_ETC_BALANCE_FAILURE, payload: serial },
    );
    return failure;
  };

/**
 * Flattens people into tags: someone with two tags gives two entries with the same name, and
 * someone without items gives none.
 */
export const getDestEtcList = () =>
  attempt(
    [GET_DEST_ETC_LIST_LOADING, GET_DEST_ETC_LIST_SUCCESS, GET_DEST_ETC_LIST_FAILURE],
    bankApi.getDestEtcList,
    ({ people }) =>
      (people ?? []).flatMap(({ name, family, items }) =>
        (items ?? []).map(({ number }) => ({ name: fullName({ name, family }), number })),
      ),
  );

export const getRepList = () =>
  attempt(
    [GET_REP_ETC_LIST_LOADING, GET_REP_ETC_LIST_SUCCESS, GET_REP_ETC_LIST_FAILURE],
    bankApi.getEtcRepList,
    ({ list }, state) => ({ uuid: selectUUID(state), list: list ?? [] }),
  );

/**
 * The bank's answer isn't used. The id itself becomes the payload, by which the reducer finds the
 * repeat to remove.
 */
export const deleteRep = (id: number) =>
  attempt(
    [DELETE_REP_ETC_LIST_LOADING, DELETE_REP_ETC_LIST_SUCCESS, DELETE_REP_ETC_LIST_FAILURE],
    () => bankApi.deleteRepeatetive(id),
    () => id,
  );

/**
 * Once done, the charge is also taken off the paying card's balance: an amount of '60000' moves it
 * by '-60000'.
 */
export const chargeEtc = (charge: TollTagCharge) =>
  operate(
    {
      type: 'chargeEtc',
      name: 'ETC.etcTagCharge',
      unknownText: 'common.outcomeUnknown',
      send: () => bankApi.chargeEtc(charge),
      readReceipt: receiptOf('etcCharge'),
      ownRows: () => tagChargeRows({ ...charge, cardNumber: charge.cardInfo.pan }),
    },
    { onDone: (dispatch) => dispatch(balanceMoved('card', charge.cardInfo.pan, `-${charge.amount}`)) },
  );

export const transferEtcCharge = (transfer: ChargeTransfer) =>
  operate({
    type: 'transferEtcCharge',
    name: 'ETC.transferCharge',
    unknownText: 'common.receiptUnknown',
    send: () => bankApi.transferEtcCharge(transfer),
    readReceipt: receiptOf('transferEtcCharge'),
    ownRows: () => transferRows(transfer),
  });

/**
 * `type` picks the bank call and the receipt's reader as well as naming the operation, so it must
 * be a method of `bankApi`. A third kind would also need its own name, as anything but 'blockEtc'
 * is called an inactivation.
 */
const stopBy = (type: 'blockEtc' | 'inactivationEtc') => (etcSerial: string) =>
  operate({
    type,
    name: type === 'blockEtc' ? 'ETC.blockEtc' : 'ETC.etcInactivate',
    unknownText: 'common.receiptUnknown',
    send: () => bankApi[type]({ etcSerial, etcUserName: '', etcPassword: '', nationalCode: '' }),
    readReceipt: receiptOf(type),
    ownRows: () => [serialRow(etcSerial)],
  });

export const blockEtc = stopBy('blockEtc');
export const inactivationEtc = stopBy('inactivationEtc');

/**
 * The payload replaces the whole choice, so {} means that no card is chosen.
 */
export const selectCardSource = (card: EtcSource) => ({
  type: SELECT_CARD_SOURCE_FOR_CHARGE_ETC,
  payload: card,
});

export const clearDestTagList = () => ({ type: CLEAR_DEST_TAG_LIST });
