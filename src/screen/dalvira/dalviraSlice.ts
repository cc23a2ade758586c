import type { TokenTabs } from '../../api/answers/cartable';
import { mapDalviraTabIdToKey } from '../../domain/pin/token/tokenTypes';
import * as types from '../../state/actionTypes';
import { sliceReducer } from '../../state/sliceReducer';

type BankTabs = TokenTabs['list'];

const asTabs = (tabs: BankTabs) =>
  tabs.map((tab, index) => ({ ...tab, index, key: mapDalviraTabIdToKey(tab.id) }));

export const defaultTabs: BankTabs = [
  { id: 3, nameFa: 'حساب / درگاه', nameEn: 'Account/Gateway' },
  { id: 1, nameFa: 'رمز دوم کارت', nameEn: 'Pin2' },
];

const initialState = {
  /** The last one is the one to show first. */
  tabs: asTabs(defaultTabs),
  getTabsLoading: false,
  activationAccountLoading: false,
  activationCardLoading: false,
  addTokenError: null as string | null,
};

type Failure = { serverError: string };

export const dalviraReducer = sliceReducer(
  initialState,
  {
    [types.DALVIRA_GET_TABS_LOADING]: () => ({ getTabsLoading: true }),
    [types.DALVIRA_GET_TABS_SUCCESSFUL]: (_, { tabs }: { tabs: BankTabs }) => ({
      getTabsLoading: false,
      tabs: asTabs(tabs),
    }),
    [types.DALVIRA_GET_TABS_FAILURE]: () => ({ getTabsLoading: false }),
    [types.DALVIRA_ACTIVATE_TOKEN_LOADING]: () => ({ activationAccountLoading: true }),
    [types.DALVIRA_ACTIVATE_ACCOUNT_TOKEN_SUCCESSFUL]: () => ({ activationAccountLoading: false }),
    [types.DALVIRA_ACTIVATE_ACCOUNT_TOKEN_FAILURE]: (_, { serverError }: Failure) => ({
      activationAccountLoading: false,
      addTokenError: serverError,
    }),
    [types.DALVIRA_ACTIVATE_CARD_TOKEN_LOADING]: () => ({ activationCardLoading: true }),
    [types.DALVIRA_ACTIVATE_CARD_TOKEN_SUCCESSFUL]: () => ({ activationCardLoading: false }),
    [types.DALVIRA_ACTIVATE_CARD_TOKEN_FAILURE]: (_, { serverError }: Failure) => ({
      activationCardLoading: false,
      addTokenError: serverError,
    }),
    [types.DALVIRA_HIDE_MODAL]: () => ({ addTokenError: null }),
  },
  { lasts: 'profile' },
);
