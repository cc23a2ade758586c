/*
 * Puts a notice and a short table of the cheque above the fields that a caller passes as children.
 * The remaining props go on unchanged to SendingStep, which validates and sends.
 */
import type { ChakadCheque } from '@/api/answers/chakad';
import { ChequeInfoBox } from '@/commons/chequeKit';
import { type TextKey, useTranslation } from '@/i18n';
import { chequeRows, type RowList } from '../../pieces/chequeRows';
import { Notice } from '../Notice';
import { type SendingProps, SendingStep } from './SendingStep';

export type LastStepProps = { cheque: ChakadCheque; onLeave: () => void };

/**
 * `children` comes from SendingProps but is taken out of the rest, so that it lands below the
 * table.
 */
type Props = LastStepProps & SendingProps & { notice: TextKey; rows: RowList };

/** The last step of a holder's operation: the cheque in short, over the operation's own fields. */
export function ConfirmTransaction({ cheque, notice, rows, children, ...sending }: Props) {
  const { t } = useTranslation();
  return (
    <SendingStep {...sending}>
      <Notice description={t(notice)} />
      <ChequeInfoBox items={chequeRows(cheque, rows, t)} />
      {children}
    </SendingStep>
  );
}
