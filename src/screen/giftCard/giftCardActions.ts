import { bankApi } from '@/api/bankApi';
import { preLoginApi } from '@/api/preLoginApi';
import type { GiftCardOrderRequest, GiftCardPin } from '@/api/requests';
import { hasReceipt, type Outcome, perform } from '@/domain/operation/perform';
import { resourcesI18n } from '@/i18n';
import {
  CARD_TRANSFER_SUCCESS,
  GIFT_ADD_TEXT,
  GIFT_GET_ORDERS_FAILURE,
  GIFT_GET_ORDERS_LOADING,
  GIFT_GET_ORDERS_SUCCESSFUL,
  GIFT_GET_SPECIFICATIONS_SUCCESSFUL,
  GIFT_SEND_REQUEST_SUCCESSFUL,
} from '@/state/actionTypes';
import { answerOrThrow, wordsOf } from '@/state/askBank';
import { secureStorage } from '@/storage';
import type { AppThunk } from '@/store';

/** "VC" is the counter, where nobody has logged in. */
export type Mode = 'VC' | 'login';

const SENT = 1;

/** Whose phone this is. A foreign customer has only a customer code. */
const ownersCode = async (): Promise<string> =>
  (await secureStorage.getItem('nationalCode')) || (await secureStorage.getItem('customerCode')) || '';

const clientOf = (type?: Mode) =>
  type === 'VC'
    ? {
        getGiftSpecification: preLoginApi.getGiftSpecification_VC,
        getGiftFee: preLoginApi.getGiftFee_VC,
        giftRequest: preLoginApi.giftRequest_VC,
        getCvv2: preLoginApi.getCvv2_VC,
        sendCode: preLoginApi.sendCode_VC,
        sendToClient: preLoginApi.sendToClient_VC,
      }
    : bankApi;

const connectionError = () => resourcesI18n.t('main.connectionError');

// All below fail with the text for the customer, unless they say otherwise.

export const getSpecifications =
  (type?: Mode): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const payload = await answerOrThrow(() => clientOf(type).getGiftSpecification(), wordsOf);
    dispatch({ type: GIFT_GET_SPECIFICATIONS_SUCCESSFUL, payload });
  };

async function ordersOf(type?: Mode) {
  if (type !== 'VC') return (await answerOrThrow(() => bankApi.getGiftOrders(), wordsOf)).giftCards;
  const code = await ownersCode();
  return code ? (await answerOrThrow(() => preLoginApi.getGiftOrders_VC(code), wordsOf)).giftCards : [];
}

/** Never fails: the slice tells why there are no orders. */
export const getOrders =
  (type?: Mode): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch({ type: GIFT_GET_ORDERS_LOADING });
    await ordersOf(type).then(
      (giftCards) => dispatch({ type: GIFT_GET_ORDERS_SUCCESSFUL, payload: { giftCards: giftCards ?? [] } }),
      (text) => dispatch({ type: GIFT_GET_ORDERS_FAILURE, payload: String(text) }),
    );
  };

/** Orders a card, once. It ends on the card itself, so no receipt is read or stored. */
export const sendRequest =
  (
    type: Mode | undefined,
    { cardInfo, ...details }: Omit<GiftCardOrderRequest, 'nationalCode'>,
  ): AppThunk<Promise<Outcome>> =>
  async (dispatch) => {
    const outcome = await perform({
      type: 'giftCard',
      name: 'GiftCard.virtualGiftCard',
      unknownText: 'GiftCard.orderUnknown',
      send: async () =>
        clientOf(type).giftRequest({ ...details, nationalCode: await ownersCode(), cardInfo }),
      refusalHasReceipt: () => false,
      refusalText: (answer) => wordsOf(answer) || connectionError(),
    });
    if (hasReceipt(outcome))
      dispatch({ type: GIFT_SEND_REQUEST_SUCCESSFUL, payload: outcome.answer.result ?? {} });
    return outcome;
  };

/** In rials. An answer without a number is no fee of 0. */
export async function getFee(type?: Mode) {
  const { feeAmount } = await answerOrThrow(() => clientOf(type).getGiftFee(), wordsOf);
  if (!/^\d+$/.test(String(feeAmount))) throw connectionError();
  return Number(feeAmount);
}

export type GiftCardCvv2Info = { expDate?: string; cvv2?: string; message?: string | null };

export const getCvv2 = (type: Mode | undefined, id: number): Promise<GiftCardCvv2Info> =>
  answerOrThrow(() => clientOf(type).getCvv2(id), wordsOf);

export const sendCode = (type: Mode | undefined, body: GiftCardPin) =>
  answerOrThrow(() => clientOf(type).sendCode(body), wordsOf);

/** Marks an order as handed over to its recipient. */
export const sendToClient = (type: Mode | undefined, id: number) =>
  answerOrThrow(() => clientOf(type).sendToClient({ id, status: SENT, cvv2: '', pin2: '' }), wordsOf);

export const addText = (text: string) => ({ type: GIFT_ADD_TEXT, payload: text });

/** Forgets the card that was picked to pay. The counter's card stays in view. */
export const emptySourceCard =
  (type?: Mode): AppThunk<void> =>
  (dispatch) => {
    if (type !== 'VC') dispatch({ type: CARD_TRANSFER_SUCCESS, payload: {} });
  };
