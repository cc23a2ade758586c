import type { TokenTabs } from '@/api/answers/cartable';
import { mapDalviraTabIdToKey } from '@/domain/pin/token/tokenTypes';
import {
  DALVIRA_ACTIVATE_ACCOUNT_TOKEN_FAILURE,
  DALVIRA_ACTIVATE_ACCOUNT_TOKEN_SUCCESSFUL,
  DALVIRA_ACTIVATE_CARD_TOKEN_FAILURE,
  DALVIRA_ACTIVATE_CARD_TOKEN_LOADING,
  DALVIRA_ACTIVATE_CARD_TOKEN_SUCCESSFUL,
  DALVIRA_ACTIVATE_TOKEN_LOADING,
  DALVIRA_GET_TABS_SUCCESSFUL,
  DALVIRA_HIDE_MODAL,
} from '@/state/actionTypes';
import { sliceReducer } from '@/state/sliceReducer';

type BankTabs = TokenTabs['list'];

const asTabs = (tabs: BankTabs) =>
  tabs.map((tab, index) => ({ ...tab, id: Number(tab.id), index, key: mapDalviraTabIdToKey(tab.id) }));

export const defaultTabs: BankTabs = [
  { id: 3, nameFa: 'حساب / درگاه', nameEn: 'Account/Gateway' },
  { id: 1, nameFa: 'رمز دوم کارت', nameEn: 'Pin2' },
];

const initialState = {
  /** The last one is the one to show first. */
  tabs: asTabs(defaultTabs),
  activationAccountLoading: false,
  activationCardLoading: false,
  addTokenError: null as string | null,
};

export const dalviraReducer = sliceReducer(
  initialState,
  {
    [DALVIRA_GET_TABS_SUCCESSFUL]: (_, { tabs }: { tabs: BankTabs }) => ({ tabs: asTabs(tabs) }),
    [DALVIRA_ACTIVATE_TOKEN_LOADING]: () => ({ activationAccountLoading: true }),
    [DALVIRA_ACTIVATE_ACCOUNT_TOKEN_SUCCESSFUL]: () => ({ activationAccountLoading: false }),
    [DALVIRA_ACTIVATE_ACCOUNT_TOKEN_FAILURE]: (_, addTokenError: string) => ({
      activationAccountLoading: false,
      addTokenError,
    }),
    [DALVIRA_ACTIVATE_CARD_TOKEN_LOADING]: () => ({ activationCardLoading: true }),
    [DALVIRA_ACTIVATE_CARD_TOKEN_SUCCESSFUL]: () => ({ activationCardLoading: false }),
    [DALVIRA_ACTIVATE_CARD_TOKEN_FAILURE]: (_, addTokenError: string) => ({
      activationCardLoading: false,
      addTokenError,
    }),
    [DALVIRA_HIDE_MODAL]: () => ({ addTokenError: null }),
  },
  { lasts: 'profile' },
);
