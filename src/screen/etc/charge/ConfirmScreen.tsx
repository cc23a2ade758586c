/*
 * Shows a toll tag charge for confirmation and sends it once the customer agrees. It is reached
 * from the form, with a PIN and a way to empty the form, or from a stored repeat, with neither.
 */
import type { CarPlate as Plate } from '@/api/answers/tollTags';
import { RepeatableConfirmation } from '@/domain/payees/RepeatableConfirmation';
import { tagChargeRows, tagPin } from '@/domain/payees/tags/tagCharge';
import { useTranslation } from '@/i18n';
import { useAppDispatch } from '@/state/hooks';
import type { PageProps } from '@/state/navigation';
import { CarPlate } from '../CarPlate';
import { chargeEtc } from '../etcActions';
import type { EtcSource } from '../etcSlice';

/** A repeat comes without a PIN. */
type EtcInfo = {
  amount: string;
  etcSerial: string;
  carPlate?: Plate | null;
  selectedSource: EtcSource;
  /**
   * Its presence also picks the wording of the cancel button.
   */
  cardPassword?: string;
};

/**
 * A repeat navigates with `etcInfo` alone, which is why `clearForm` is called with `?.` in spite
 * of its type.
 */
type Props = PageProps<'etcConfirmScreen', { etcInfo: EtcInfo; clearForm: () => void }>;

/** Reads its parameters only: the form and its card are emptied as the charge goes out. */
export default function ConfirmScreen({ route }: Props) {
  const { t, byLanguage } = useTranslation();
  const dispatch = useAppDispatch();
  const { etcInfo, clearForm } = route.params ?? {};
  // Stands after the hooks, since React needs them to run in the same order at each render.
  if (!etcInfo) return null;

  const { amount, etcSerial, carPlate, cardPassword } = etcInfo;
  const pan = etcInfo.selectedSource.number ?? '';

  return (
    <RepeatableConfirmation
      title={t('ETC.confirmTransfer')}
      rows={[
        ...tagChargeRows({ cardNumber: pan, etcSerial, amount }),
        { label: t('ETC.carPlate'), view: carPlate && <CarPlate carPlate={carPlate} size="small" /> },
      ]}
      payment={{ card: pan, ...tagPin(etcSerial, amount) }}
      cardPassword={cardPassword}
      keepText={t('ETC.addToRep')}
      cancelText={t(cardPassword ? 'Loan.back' : byLanguage('main.return', 'Loan.back'))}
      send={(pin2, isRepetitive) => {
        clearForm?.();
        // `pin2` is what the confirmation hands over, not `cardPassword` from the parameters, so a
        // charge from the form and a repeat are sent the same way.
        const cardInfo = { pan, cvv2: '', expirationDate: '0000', pin2, oTPPassword: '' };
        return dispatch(chargeEtc({ etcSerial, cardInfo, amount, isRepetitive }));
      }}
      onUnknown={null}
    />
  );
}
