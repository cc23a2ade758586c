import type { RepeatCharges, TollTag } from '../../api/answers/tollTags';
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
  HIDE_CHARGE_ETC_ERROR_MODAL,
  HIDE_DEST_ETC_LIST_ERROR_MODAL,
  HIDE_ETC_LIST_ERROR_MODAL,
  SELECT_CARD_SOURCE_FOR_CHARGE_ETC,
} from '../../state/actionTypes';
import type { Owned } from '../../state/selectors';
import { sliceReducer } from '../../state/sliceReducer';

type EtcTag = TollTag & Owned;
export type EtcRepeatCharge = RepeatCharges['list'][number] & Owned;

/** Another person's tag. One serial may stand under two people. */
type EtcDestTag = { name: string; number: string };

/** Empty while no card is chosen. */
export type EtcSource = { number?: string };

const noDestTags = {
  destEtcList: [] as EtcDestTag[],
  isDestEtcListLoaded: false,
  getDestEtcListLoading: false,
  getDestEtcListServerError: '',
};

const initialState = {
  etcList: [] as EtcTag[],
  /** Until the bank has sent a list, an empty one says nothing. */
  isEtcListLoaded: false,
  getEtcListLoading: false,
  /** Of the list, or of a balance. */
  getEtcListServerError: '',
  /** The serials whose balance is being asked for. */
  etcBalanceLoading: [] as string[],

  ...noDestTags,

  repEtcList: [] as EtcRepeatCharge[],
  isRepEtcListLoaded: false,
  getRepEtcListLoading: false,
  deleteEtcChargeRepLoading: false,
  /** Of the repeats, or of the deletion of one. */
  EtcChargeServerError: '',

  selectedSource: {} as EtcSource,
};

type State = typeof initialState;
type Failure = { serverError: string };
type Answered<Item> = Owned & { list: Item[] };

const owned = <Item>({ uuid, list }: Answered<Item>) => list.map((item) => ({ ...item, uuid }));

const withBalance = ({ etcList, etcBalanceLoading }: State, serial: string, balance?: number) => ({
  etcList: etcList.map((tag) => (tag.etcSerial === serial ? { ...tag, balance } : tag)),
  etcBalanceLoading: etcBalanceLoading.filter((one) => one !== serial),
});

export const etc = sliceReducer(
  initialState,
  {
    [GET_ETC_LIST_LOADING]: () => ({ getEtcListLoading: true }),
    [GET_ETC_LIST_SUCCESS]: (_, answer: Answered<TollTag>) => ({
      etcList: owned(answer),
      isEtcListLoaded: true,
      getEtcListLoading: false,
    }),
    [GET_ETC_LIST_FAILURE]: (_, { serverError }: Failure) => ({
      getEtcListLoading: false,
      getEtcListServerError: serverError,
    }),
    [HIDE_ETC_LIST_ERROR_MODAL]: () => ({ getEtcListServerError: '' }),

    [GET_ETC_BALANCE_LOADING]: ({ etcBalanceLoading }, serial: string) => ({
      etcBalanceLoading: [...etcBalanceLoading, serial],
    }),
    [GET_ETC_BALANCE_SUCCESS]: (state, { serial, balance }: { serial: string; balance: number }) =>
      withBalance(state, serial, balance),
    [GET_ETC_BALANCE_FAILURE]: (state, { serial, serverError }: Failure & { serial: string }) => ({
      ...withBalance(state, serial),
      getEtcListServerError: serverError,
    }),

    // What comes after the picker has closed, and so has cleared its list, is dropped.
    [CLEAR_DEST_TAG_LIST]: () => noDestTags,
    [GET_DEST_ETC_LIST_LOADING]: () => ({ getDestEtcListLoading: true }),
    [GET_DEST_ETC_LIST_SUCCESS]: ({ getDestEtcListLoading }, destEtcList: EtcDestTag[]) =>
      getDestEtcListLoading ? { destEtcList, isDestEtcListLoaded: true, getDestEtcListLoading: false } : {},
    [GET_DEST_ETC_LIST_FAILURE]: ({ getDestEtcListLoading }, { serverError }: Failure) =>
      getDestEtcListLoading ? { getDestEtcListServerError: serverError, getDestEtcListLoading: false } : {},
    [HIDE_DEST_ETC_LIST_ERROR_MODAL]: () => ({ getDestEtcListServerError: '' }),

    [GET_REP_ETC_LIST_LOADING]: () => ({ getRepEtcListLoading: true }),
    [GET_REP_ETC_LIST_SUCCESS]: ({ repEtcList }, answer: Answered<RepeatCharges['list'][number]>) => ({
      repEtcList: [...owned(answer), ...repEtcList.filter(({ uuid }) => uuid !== answer.uuid)],
      isRepEtcListLoaded: true,
      getRepEtcListLoading: false,
    }),
    [GET_REP_ETC_LIST_FAILURE]: (_, { serverError }: Failure) => ({
      getRepEtcListLoading: false,
      EtcChargeServerError: serverError,
    }),
    [DELETE_REP_ETC_LIST_LOADING]: () => ({ deleteEtcChargeRepLoading: true }),
    [DELETE_REP_ETC_LIST_SUCCESS]: ({ repEtcList }, id: number) => ({
      repEtcList: repEtcList.filter((charge) => charge.id !== id),
      deleteEtcChargeRepLoading: false,
    }),
    [DELETE_REP_ETC_LIST_FAILURE]: (_, { serverError }: Failure) => ({
      deleteEtcChargeRepLoading: false,
      EtcChargeServerError: serverError,
    }),
    [HIDE_CHARGE_ETC_ERROR_MODAL]: () => ({ EtcChargeServerError: '' }),

    [SELECT_CARD_SOURCE_FOR_CHARGE_ETC]: 'selectedSource',
  },
  // Tags are not kept: they are marked with the login, but the bank tells those of one profile.
  { lasts: 'profile', keeps: ['repEtcList'] },
);
