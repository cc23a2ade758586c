import { useState } from 'react';
import { conditionalCall } from '../../../api/channel';
import { SwitchRow } from '../../../commons/ktv/SwitchRow';
import { Confirmation } from '../../../domain/operation/Confirmation';
import { showReceipt } from '../../../domain/operation/showReceipt';
import { chargeRows, totalOf } from '../../../domain/payees/chargeRows';
import { CardPinFields } from '../../../domain/pin/CardPinFields';
import { useTranslation } from '../../../i18n';
import { useAppDispatch } from '../../../state/hooks';
import { type PageProps, useAppNavigation } from '../../../state/navigation';
import { SpokenConfirmation } from './SpokenConfirmation';
import { useChargePin } from './useChargePin';
import { buyVoucher, type Purchase } from './voucherActions';
import { getCardRep, getDirectRep } from './voucherRepActions';

type Params = {
  data: Purchase;
  clearForm?: () => void;
  /** The summary is read aloud, and a spoken yes confirms it. */
  openVirtualAssistant?: boolean;
};

export default function ConfirmScreen({ route }: PageProps<'voucherConfirm', Params>) {
  const { data, ...rest } = route.params ?? {};
  return data ? <ConfirmPurchase data={data} {...rest} /> : null;
}

/** A form brings the card's PIN and may be kept for another time; a kept purchase is asked for the PIN here. */
function ConfirmPurchase({ data, clearForm, openVirtualAssistant }: Params) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const [isRepetitive, setRepetitive] = useState(false);
  const pin = useChargePin({ ...data, total: totalOf(data) });
  const cardPassword = data.cardPassword || pin.cardInfo.pin2;
  const rows = chargeRows(data);

  function onReceipt() {
    showReceipt(navigation);
    if (isRepetitive) for (const load of [getDirectRep, getCardRep]) conditionalCall(() => dispatch(load()));
    clearForm?.();
  }

  return (
    <Confirmation
      title={t('Voucher.confirmTransaction')}
      rows={rows}
      cancelText={t('Voucher.back')}
      isReady={Boolean(data.cardPassword) || pin.isComplete}
      send={() => dispatch(buyVoucher({ ...data, cardPassword }, isRepetitive))}
      onReceipt={onReceipt}
      onUnknown={clearForm}
      overlay={(confirm) => openVirtualAssistant && <SpokenConfirmation rows={rows} onYes={confirm} />}
    >
      {data.cardPassword ? (
        <SwitchRow
          text={t('Voucher.addToRepetitiveTransaction')}
          value={isRepetitive}
          onChange={setRepetitive}
        />
      ) : (
        <CardPinFields {...pin.fields} smsOnly />
      )}
    </Confirmation>
  );
}
