/*
 * Sets up a PIN for an account and one for a card at each render, since hooks can't be called
 * conditionally. The one that doesn't fit the source gets undefined in its place, and `ofSource`
 * picks the one that counts. Both are given the current amount and destination; an amount not yet
 * typed reaches them as 0.
 */
import { dataByService } from '@/bank/accountOtpServices';
import { TO_OTHER_BANKS } from '@/domain/pin/dynamicPin';
import { useAccountPin } from '@/domain/pin/useAccountPin';
import { useCardPin } from '@/domain/pin/useCardPin';
import { useTranslation } from '@/i18n';
import { useAppSelector } from '@/state/hooks';
import { noPinLimit } from '../form/noPinLimit';
import { getOtpService, isShetabCard } from './transferKind';
import type { Ends } from './useEnds';
import type { TransferValues } from './useTransferValues';

/** The PIN of the source, asked for the very transfer that the form holds. `check` precedes each fetch. */
export function useTransferPins(
  { source, destination, type, loan }: Ends,
  { ibanType, ...values }: TransferValues,
  check: () => boolean,
) {
  const { t } = useTranslation();
  const lackText = t('common.harim.fillParams');
  // The bank wants a number here.
  const amount = Number(values.amount);
  const configs = useAppSelector(({ transferMoney }) => transferMoney.configs);
  // The way of an IBAN transfer goes into this choice too, so changing it may change the service
  // that the PIN is asked for.
  const { serviceName, transferType } = dataByService[getOtpService(type, ibanType)];

  // The limit below which no PIN is needed goes by the chosen way for an IBAN, and by 'internal'
  // for every other type.
  const account = useAccountPin({
    account: source.type === 'account' ? source.entity : undefined,
    service: serviceName,
    transferType,
    amount,
    destination: destination.entity?.number,
    noPinUpTo: noPinLimit(configs, type === 'iban' ? ibanType : 'internal'),
    withoutType: 'hidden',
    check,
    lackText,
  });
  // For a card instalment the target is the card number from the loan's status. Without one, the
  // destination's own key is used.
  const card = useCardPin({
    card: source.type === 'card' ? source.key : undefined,
    service: type === 'card' && isShetabCard(destination) ? TO_OTHER_BANKS : 'TransferMoney',
    amount,
    destination: { TargetPan: (type === 'cardInstallment' && loan.cardNumber) || destination.key },
    check,
    lackText,
  });

  // With no source chosen, this is the account's PIN.
  return { account, card, ofSource: source.type === 'card' ? card : account };
}
