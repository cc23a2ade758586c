import { get, LANG, mark, post, type Session } from '../rows';

type CardInfo = { pan: string; [field: string]: unknown };

export const counterRows = {
  getVoucherTypes: () => get('PurchaseVoucher/VC_GetVoucherTypes', LANG),
  getDestEtcInfo: (serial: string) =>
    mark(post('Etc/VC_GetDestEtcInfo2', { serial }, LANG), { sign: [serial] }),
  getCardDestinationSummary:
    (cardInfo: CardInfo, destinationPan: string, withNationalCode?: boolean, forAdd = false) =>
    (session: Session) =>
      mark(post('CardTransferMoney/VC_GetDestinationOwner2', { cardInfo, destinationPan, forAdd }, LANG), {
        sign: [cardInfo.pan, destinationPan, forAdd ? 1 : 0],
        headers: withNationalCode ? { nationalCode: session.nationalCode || session.customerCode } : {},
        route: 'wrapper',
      }),
  getBillIdFromPhone: (mobile: string) =>
    mark(get('Bill/VC_GetPayAndBillIdFromMobile', ['mobile', mobile], LANG), { route: 'wrapper' }),
};
