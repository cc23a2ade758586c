/*
 * Lets the customer check a top-up or voucher purchase and sends it. The same rows are shown and,
 * with the assistant, read aloud; a press and a spoken yes lead to the same confirmation. The
 * password confirmed here replaces the one in the purchase data.
 */
import { showReceipt } from '@/domain/operation/showReceipt';
import { chargePin } from '@/domain/payees/chargePin';
import { chargeRows, totalOf } from '@/domain/payees/chargeRows';
import { RepeatableConfirmation } from '@/domain/payees/RepeatableConfirmation';
import { useTranslation } from '@/i18n';
import { useAppDispatch } from '@/state/hooks';
import type { PageProps } from '@/state/navigation';
import { SpokenConfirmation } from './SpokenConfirmation';
import { buyVoucher, type Purchase } from './voucherActions';

type Params = {
  data: Purchase;
  clearForm?: () => void;
  /** The summary is read aloud, and a spoken yes confirms it. */
  openVirtualAssistant?: boolean;
};

export default function ConfirmScreen({ navigation, route }: PageProps<'voucherConfirm', Params>) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { data, clearForm, openVirtualAssistant } = route.params ?? {};
  // Without a purchase there is nothing to confirm, so the page stays blank. The hooks stand above
  // this return to run on every render.
  if (!data) return null;
  const rows = chargeRows(data);

  return (
    <RepeatableConfirmation
      title={t('Voucher.confirmTransaction')}
      rows={rows}
      payment={{ card: data.selectedCard.number, ...chargePin(data, totalOf(data)) }}
      smsOnly
      cardPassword={data.cardPassword}
      keepText={t('Voucher.addToRepetitiveTransaction')}
      cancelText={t('Voucher.back')}
      send={(cardPassword, isRepetitive) => dispatch(buyVoucher({ ...data, cardPassword }, isRepetitive))}
      onReceipt={() => {
        // The receipt is opened first, and then the form beneath is emptied. An unknown outcome
        // empties it too.
        showReceipt(navigation);
        clearForm?.();
      }}
      onUnknown={clearForm}
      overlay={(confirm) => openVirtualAssistant && <SpokenConfirmation rows={rows} onYes={confirm} />}
    />
  );
}
