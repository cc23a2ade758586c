import { chargePin } from '../../../domain/payees/chargePin';
import type { Charge } from '../../../domain/payees/chargeRows';
import { useCardPin } from '../../../domain/pin/useCardPin';
import type { PinHooks } from '../../../domain/pin/useSecretCode';

type Options = Partial<Pick<Charge, 'selectedOperator' | 'mobileNumber'>> &
  Pick<Charge, 'type' | 'selectedCard'> &
  PinHooks & { total: string };

/** The card's second PIN for one charge. Only a top-up's code is bound to the mobile number. */
export const useChargePin = ({
  type,
  selectedCard,
  selectedOperator,
  mobileNumber,
  total,
  ...hooks
}: Options) =>
  useCardPin({
    card: selectedCard.number,
    ...chargePin(
      { type, selectedOperator, mobileNumber: type === 'topUp' ? (mobileNumber ?? '') : undefined },
      total,
    ),
    check: hooks.check,
    onFetched: hooks.onFetched,
  });
