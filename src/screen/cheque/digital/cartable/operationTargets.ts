import type { RouteName } from '@/state/routes';
import type { AppThunk } from '@/store';
import {
  chakadOwnerChequeStatusInquiry,
  chakadTransfersChainInquiry,
  type HandOver,
  inquiryByHolder,
  setChakadTransferInquiry,
  setGuaranteeInquiry,
} from '../../reads';

/** What a read takes beside its question. */
type Way = { isTold: () => boolean };

type Inquire = (cheque: HandOver, way: Way) => AppThunk<Promise<object | undefined>>;

const byId =
  (read: (question: { sayyadId: string }, way: Way) => ReturnType<Inquire>): Inquire =>
  ({ sayadId }, way) =>
    read({ sayyadId: sayadId }, way);

const byType =
  (read: typeof setChakadTransferInquiry | typeof chakadTransfersChainInquiry): Inquire =>
  ({ sayadId, chequeType }, way) =>
    read({ sayyadId: sayadId, chequeType }, way);

const holder = byId(inquiryByHolder);

const target = <Route extends RouteName>(route: Route, inquire?: Inquire, service?: number) => ({
  route,
  inquire,
  service,
});

const INQUIRY = 'digitalChequeInquiryService';
const GUARANTEE = 'digitalChequeGuaranteeService';

/** For each operation that the bank may offer: its page, what has to be answered first, and the page's service. */
export const operationTargets = new Map(
  Object.entries({
    ConfirmCheque: target('confirmDigitalCheque', holder),
    ChakadTransfer: target('transferDigitalCheque', holder),
    LockChequeForCashing: target('chequeLocking', holder),
    UnlockChequeForCashing: target('chequeUnLocking', holder),
    ChequeClearing: target('chequeCashing', holder),
    ChakadOdatTransfer: target('chequeRejectChakad'),
    GuaranteeInquiry: target(GUARANTEE, byId(setGuaranteeInquiry), 2),
    RequestForGuarantee: target(GUARANTEE, holder, 3),
    StopGuarantorSigning: target(GUARANTEE, holder, 4),
    ChakadTransferInquiry: target(INQUIRY, byType(setChakadTransferInquiry), 1),
    HolderInquiry: target(INQUIRY, holder, 2),
    ChakadDynamicInfo: target(INQUIRY, undefined, 3),
    ChakadTransfersChainInquiry: target(INQUIRY, byType(chakadTransfersChainInquiry), 5),
    ChakadOwnerChequeStatus: target(INQUIRY, byId(chakadOwnerChequeStatusInquiry), 6),
  }),
);
