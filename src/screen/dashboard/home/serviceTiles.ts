/*
 * Defines the counter's service tiles as a table and finds the row of services that applies to a
 * card. `useCardServices` builds the offer from `rowOf`, and `CardServices` draws the table,
 * calling `isOn` for each tile at render and `open` at a press. A new service therefore needs only
 * a new entry here.
 */
import type { BinServices } from '@/api/answers/counter';
import type { PictureName } from '@/commons/ui/Picture';
import type { TextKey } from '@/i18n';
import { OPEN_ACCOUNT_CLEAR } from '@/state/actionTypes';
import type { AppNavigation } from '@/state/navigation';
import type { AppDispatch } from '@/store';

/** The row of the card's prefix, else the default row. */
export const rowOf = (rows: BinServices[], cardNumber?: string) =>
  cardNumber
    ? (rows.find(({ bin }) => bin === cardNumber.slice(0, 6)) ?? rows.find(({ bin }) => !bin))
    : undefined;

/** What the card in view may do. */
type Offer = { services: BinServices['services']; openAccountDisabled: boolean };

type Tile = {
  icon: PictureName;
  text: TextKey;
  isOn: (offer: Offer) => boolean;
  open: (navigation: AppNavigation, dispatch: AppDispatch) => void;
};

/**
 * Takes the keys once, when the table is built, and returns the test that runs at render. One
 * enabled key is enough: the transfer tile is on when `CardTransferMoney` is enabled though
 * `CardShetabTransferMoney` is not. An empty list of services gives false.
 */
const enabledFor =
  (...keys: string[]) =>
  ({ services }: Offer) =>
    services.some(({ key, isEnabled }) => isEnabled && keys.includes(key));

/**
 * The order here is the order on the screen. Each `text` must be unique, since `CardServices` also
 * uses it as the React key.
 */
export const serviceTiles: Tile[] = [
  {
    icon: 'hand_stock',
    text: 'Dashboard.investment',
    isOn: enabledFor('ETF'),
    open: ({ navigate }) => navigate('dashbaoardInvestmentTerms'),
  },
  {
    icon: 'dashboard_simcard',
    text: 'Dashboard.voucher',
    isOn: enabledFor('CardTopUp'),
    open: ({ navigate }) => navigate('dashBoardVoucher'),
  },
  {
    icon: 'hand_box',
    text: 'Dashboard.cardTransfer',
    isOn: enabledFor('CardShetabTransferMoney', 'CardTransferMoney'),
    open: ({ navigate }) => navigate('dashboardCardTransfer'),
  },
  {
    icon: 'dashboard_bill',
    text: 'Dashboard.billPayment',
    isOn: enabledFor('CardBillPayment'),
    open: ({ navigate }) => navigate('dashboardBill'),
  },
  {
    icon: 'hand_home',
    text: 'Dashboard.payLoan',
    // Being listed is enough for this one.
    isOn: ({ services }) => services.some(({ key }) => key === 'CardInstallment'),
    open: ({ navigate }) => navigate('dashboardLoan'),
  },
  {
    icon: 'dashboard_etc',
    text: 'Dashboard.chargeETC',
    isOn: enabledFor('ETC'),
    open: ({ navigate }) => navigate('dashboardETCCharge'),
  },
  {
    icon: 'hand_coin',
    text: 'Dashboard.balance',
    isOn: enabledFor('CardBalance'),
    open: ({ navigate }) => navigate('dashboardBalance'),
  },
  {
    icon: 'gift_card',
    text: 'Dashboard.giftCard',
    isOn: enabledFor('NewGiftCard'),
    open: ({ navigate }) => navigate('giftCardList', { type: 'VC' }),
  },
  {
    icon: 'open_account',
    text: 'Dashboard.openAccount',
    // Reads the flag instead of the services, so this tile can be on even with no card in view.
    isOn: ({ openAccountDisabled }) => !openAccountDisabled,
    open({ navigate }, dispatch) {
      // The next applicant may be somebody else.
      dispatch({ type: OPEN_ACCOUNT_CLEAR });
      // Comes after the clearing, so that the page does not open on the previous applicant's data.
      navigate('openAccount');
    },
  },
];
