import type { RepeatCharges, TollTag } from '@/api/answers/tollTags';
import { BALANCES_OUTDATED } from '@/domain/records/balanceActions';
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
  GET_ETC_LIST_SUCCESS,
  GET_REP_ETC_LIST_SUCCESS,
  SELECT_CARD_SOURCE_FOR_CHARGE_ETC,
} from '@/state/actionTypes';
import type { Owned } from '@/state/selectors';
import { sliceReducer } from '@/state/sliceReducer';

type EtcTag = TollTag & Owned;
export type EtcRepeatCharge = RepeatCharges['list'][number] & Owned;

/** Another person's tag. One serial may stand under two people. */
type EtcDestTag = { name: string; number: string };

/** Empty while no card is chosen. */
export type EtcSource = { number?: string };

const noDestTags = {
  destEtcList: [] as EtcDestTag[],
  getDestEtcListLoading: false,
};

const initialState = {
  etcList: [] as EtcTag[],
  /** Nothing has been sent since it was loaded: a refusal may mean that a tag has been blocked elsewhere. */
  isEtcListFresh: false,
  /** The serials whose balance is being asked for. */
  etcBalanceLoading: [] as string[],

  ...noDestTags,

  repEtcList: [] as EtcRepeatCharge[],
  deleteEtcChargeRepLoading: false,

  selectedSource: {} as EtcSource,
};

type State = typeof initialState;
type Answered<Item> = Owned & { list: Item[] };

const owned = <Item>({ uuid, list }: Answered<Item>) => list.map((item) => ({ ...item, uuid }));

const withBalance = ({ etcList, etcBalanceLoading }: State, serial: string, balance?: number) => ({
  etcList: etcList.map((tag) => (tag.etcSerial === serial ? { ...tag, balance } : tag)),
  etcBalanceLoading: etcBalanceLoading.filter((one) => one !== serial),
});

export const etc = sliceReducer(
  initialState,
  {
    [GET_ETC_LIST_SUCCESS]: (_, answer: Answered<TollTag>) => ({
      etcList: owned(answer),
      isEtcListFresh: true,
    }),

    [GET_ETC_BALANCE_LOADING]: ({ etcBalanceLoading }, serial: string) => ({
      etcBalanceLoading: [...etcBalanceLoading, serial],
    }),
    [GET_ETC_BALANCE_SUCCESS]: (state, { serial, balance }: { serial: string; balance: number }) =>
      withBalance(state, serial, balance),
    [GET_ETC_BALANCE_FAILURE]: (state, serial: string) => withBalance(state, serial),

    [BALANCES_OUTDATED]: ({ etcList }) => ({
      isEtcListFresh: false,
      etcList: etcList.map((tag) => ({ ...tag, balance: undefined })),
    }),

    // What comes after the picker has closed, and so has cleared its list, is dropped.
    [CLEAR_DEST_TAG_LIST]: () => noDestTags,
    [GET_DEST_ETC_LIST_LOADING]: () => ({ getDestEtcListLoading: true }),
    [GET_DEST_ETC_LIST_SUCCESS]: ({ getDestEtcListLoading }, destEtcList: EtcDestTag[]) =>
      getDestEtcListLoading ? { destEtcList, getDestEtcListLoading: false } : {},
    [GET_DEST_ETC_LIST_FAILURE]: () => ({ getDestEtcListLoading: false }),

    [GET_REP_ETC_LIST_SUCCESS]: ({ repEtcList }, answer: Answered<RepeatCharges['list'][number]>) => ({
      repEtcList: [...owned(answer), ...repEtcList.filter(({ uuid }) => uuid !== answer.uuid)],
    }),
    [DELETE_REP_ETC_LIST_LOADING]: () => ({ deleteEtcChargeRepLoading: true }),
    [DELETE_REP_ETC_LIST_SUCCESS]: ({ repEtcList }, id: number) => ({
      repEtcList: repEtcList.filter((charge) => charge.id !== id),
      deleteEtcChargeRepLoading: false,
    }),
    [DELETE_REP_ETC_LIST_FAILURE]: () => ({ deleteEtcChargeRepLoading: false }),

    [SELECT_CARD_SOURCE_FOR_CHARGE_ETC]: 'selectedSource',
  },
  // Tags are not kept: they are marked with the login, but the bank tells those of one profile.
  { lasts: 'profile', keeps: ['repEtcList'] },
);
