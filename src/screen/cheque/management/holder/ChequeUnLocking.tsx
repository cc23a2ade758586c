/*
 * Draws the page on which a holder unlocks a digital cheque, with the lock test of the locking
 * page turned round. A cheque goes on only if its lock equals the locked code; with any other
 * value, a missing one too, the holder is led to the locking page. ConfirmUnlocking has no fields
 * and sends what the inquiry and the settings supply.
 */
import { chakadCodes } from '@/bank/chakadCodes';
import { settings } from '@/platform/settings';
import type { PageProps } from '@/state/navigation';
import { setUnLockCheque } from '../../operations';
import type { HandOver } from '../../reads';
import { ConfirmTransaction, type LastStepProps } from './ConfirmTransaction';
import { HolderFlow } from './HolderFlow';

/** Takes the lock for cashing off a digital cheque. */
export default function ChequeUnLocking({ navigation, route }: PageProps<'chequeUnLocking', HandOver>) {
  return (
    <HolderFlow
      title="dashboard.cheque.chequeUnLocking"
      notice="dashboard.cheque.unlockingChequeDescription"
      handedOver={route.params?.sayadId}
      detourOf={({ locked, sayadId }) =>
        locked === chakadCodes.lock.locked
          ? undefined
          : {
              text: 'dashboard.cheque.unlockingChequeDescriptionErr',
              button: 'dashboard.cheque.chequeLocking',
              onPress: () => navigation.replace('chequeLocking', { sayadId }),
            }
      }
      LastStep={ConfirmUnlocking}
    />
  );
}

/**
 * With neither `isReady` nor `validate` passed, the button is ready from the start and a press
 * goes straight to sending.
 */
const ConfirmUnlocking = ({ cheque, onLeave }: LastStepProps) => (
  <ConfirmTransaction
    cheque={cheque}
    notice="dashboard.cheque.unlockingChequeDescription"
    rows={['sayadId', 'seriesSerial', 'dueDate', ['amount', 'common.amount'], 'lock']}
    button="dashboard.cheque.management.unlock"
    operation={() =>
      setUnLockCheque({
        sayyadId: cheque.sayadId,
        cashierBranchCode: settings.cashierBranchCode,
        holders: cheque.holders,
      })
    }
    onLeave={onLeave}
  />
);
