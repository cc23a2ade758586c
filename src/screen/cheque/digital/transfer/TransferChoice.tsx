import { useState } from 'react';
import type { ChakadCheque } from '@/api/answers/chakad';
import { ButtonsSection } from '@/commons/components/ButtonsSection';
import { useTranslation } from '@/i18n';
import { decideTransfer } from '../../operations';
import { Waiting } from '../../pieces/Waiting';
import type { Transfer } from './useTransferCheque';

type Props = {
  cheque: ChakadCheque;
  transfer: Transfer;
  /** The bank has offered to pass this cheque on: its `canDoAction` then speaks of no transfer that waits. */
  isOffered?: boolean;
  /** Of the button that begins a new transfer. */
  submitText?: string;
  onCancel: () => void;
};

/**
 * The buttons under an inquired cheque. While a transfer of it waits for the customer's own answer, no new one can
 * begin: the bank would take its request for that answer.
 */
export const TransferChoice = ({ cheque, transfer, isOffered, submitText, onCancel }: Props) =>
  cheque.canDoAction && !isOffered ? (
    <Decision cheque={cheque} transfer={transfer} />
  ) : (
    <ButtonsSection submitText={submitText} onSubmit={transfer.toDetails} onCancel={onCancel} />
  );

function Decision({ cheque, transfer: { operation } }: Pick<Props, 'cheque' | 'transfer'>) {
  const { t } = useTranslation();
  const [isAccepting, setAccepting] = useState(false);

  function decide(acceptTransfer: boolean) {
    setAccepting(acceptTransfer);
    const { sayadId: sayyadId, description, fromIban: toIban, receivers } = cheque;
    void operation.send(
      decideTransfer({ sayyadId, description, toIban, acceptTransfer, receivers, reason: '' }),
    );
  }

  return (
    <>
      <ButtonsSection
        submitText={t('dashboard.cheque.acceptTransferCheque')}
        cancelText={t('dashboard.cheque.rejectTransferCheque')}
        disabled={operation.isShut}
        cancelDisabled={operation.isShut}
        loading={operation.isSending && isAccepting}
        onSubmit={() => decide(true)}
        onCancel={() => decide(false)}
      />
      <Waiting isOpen={operation.isSending && !isAccepting} />
      {operation.dialog}
    </>
  );
}
