/*
 * Uses the letter page with no fields of its own, so the operation is there from the start and the
 * letter alone has to be filled in.
 */
import { setUnBlockCheque } from '../../operations';
import { LetterPage } from './LetterPage';

/** Lifts the block of the chosen leaf. */
export default function UnBlockManagement() {
  return (
    <LetterPage
      title="dashboard.cheque.management.unBlockageCheque"
      notice="dashboard.cheque.management.recipientUnBlockageDescription"
      button="dashboard.cheque.management.unBlockageCheque"
      operation={(letter, sayyadId) => setUnBlockCheque({ ...letter, sayyadId })}
    />
  );
}
