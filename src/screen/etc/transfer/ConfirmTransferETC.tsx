/*
 * Shows a transfer of charge between two tags for a last confirmation and sends it. The params
 * brought by the form become one transfer object, which feeds both the rows and the dispatched
 * action, so the customer confirms the same values that are sent.
 */
import { Confirmation } from '@/domain/operation/Confirmation';
import { useTranslation } from '@/i18n';
import { useAppDispatch } from '@/state/hooks';
import type { PageProps } from '@/state/navigation';
import { transferEtcCharge } from '../etcActions';
import { transferRows } from '../tagRows';

/**
 * The source's national code is optional because the form looks it up in the background and goes
 * on without it.
 */
type EtcInfo = {
  owner: string;
  destTagSerial: string;
  sourceTagSerial: string;
  amount: string;
  sourceNationalCode?: string;
  destinationNationalCode: string;
};

export default function ConfirmTransferETC({
  route,
}: PageProps<'confirmTransferETC', { etcInfo: EtcInfo; clearForm: () => void }>) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { etcInfo, clearForm } = route.params ?? {};
  if (!etcInfo) return null;

  const transfer = {
    etcUserName: '',
    etcPassword: '',
    sourceEtcSerial: etcInfo.sourceTagSerial,
    destinationEtcSerial: etcInfo.destTagSerial,
    amount: etcInfo.amount,
    destinationOwner: etcInfo.owner,
    sourceNationalCode: etcInfo.sourceNationalCode,
    destinationNationalCode: etcInfo.destinationNationalCode,
  };

  return (
    <Confirmation
      title={t('ETC.confirmTransfer')}
      question={t('ETC.requestConfirmation')}
      rows={transferRows(transfer)}
      cancelText={t('Loan.back')}
      send={() => {
        // Empties the form that opened this page before the outcome is known. The transfer keeps
        // its values, as it was built from the route params and not from the form's state.
        clearForm?.();
        return dispatch(transferEtcCharge(transfer));
      }}
      onUnknown={null}
    />
  );
}
