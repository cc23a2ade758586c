/*
 * Shows an order for a renewed or replica card once more, and sends it when it is confirmed. The
 * route brings the order together with clearForm, which empties the form that it came from. A
 * receipt and an unknown outcome both clear that form, so that the same order is not left there
 * ready to be sent again.
 */
import { View } from 'react-native';
import type { BankBranch } from '@/api/answers/branches';
import type { RenewalReason } from '@/api/answers/cards';
import type { CardInfo } from '@/api/requests';
import { Confirmation } from '@/domain/operation/Confirmation';
import { showReceipt } from '@/domain/operation/showReceipt';
import { useTranslation } from '@/i18n';
import { useAppDispatch } from '@/state/hooks';
import type { PageProps } from '@/state/navigation';
import { renewAndReplica } from './cardOperations';
import type { RequestType } from './useRenewAndReplica';

/**
 * The order as the form hands it over. The reason is absent for a renewal.
 */
type CardOrder = {
  cardInfo: CardInfo;
  mobileNumber: string;
  selectedBranch: BankBranch;
  requestType: RequestType;
  reason?: RenewalReason;
};

type Props = PageProps<'renewAndReplicaConfirm', { data: CardOrder; clearForm: () => void }>;

export default function RenewAndReplicaConfirm({ navigation, route }: Props) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { data, clearForm } = route.params ?? {};
  // Without an order there is nothing to confirm. The hooks must stay above this return, since
  // React needs the same hooks on every render.
  if (!data) return null;

  const { cardInfo, mobileNumber, selectedBranch, requestType, reason } = data;
  // The bank gets the codes of the branch and the reason, while the rows below show the reason's
  // title. For a renewal replicaReason is undefined.
  const request = {
    cardInfo: { ...cardInfo, oTPPassword: '', issuer: '' },
    branchCode: selectedBranch.branchCode,
    mobileNumber,
    replicaReason: reason?.code,
  };

  return (
    <Confirmation
      title={t('CardLessCash.confirmTransaction')}
      rows={[
        { label: t('CardsListScreen.operationType'), value: requestType.title },
        { label: t('CardsListScreen.sourceCard'), value: cardInfo.pan, type: 'CardPan' },
        { label: t('CardsListScreen.branchCode'), value: request.branchCode },
        { label: t('CardLessCash.mobileNumber'), value: mobileNumber },
        // A renewal needs no reason, and keeps the row.
        { label: t('CardLessCash.reason'), value: reason?.title, view: !reason && <View /> },
      ]}
      cancelText={t('Voucher.back')}
      send={() => dispatch(renewAndReplica(request, requestType.key))}
      onUnknown={clearForm}
      onReceipt={() => {
        // The form is cleared along with showing the receipt, so whoever goes back finds it empty.
        showReceipt(navigation);
        clearForm?.();
      }}
    />
  );
}
