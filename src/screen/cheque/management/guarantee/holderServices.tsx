import { useState } from 'react';
import type { OfCheque } from '@/api/rows/chakad';
import { SignModal } from '@/commons/chequeKit';
import { ButtonsSection } from '@/commons/components/ButtonsSection';
import { type TextKey, useTranslation } from '@/i18n';
import { type ChequeOperation, setRequestGuaranteeCheque, setStopGuarantorSign } from '../../operations';
import { ChequePage, Step } from '../../pieces/ChequePage';
import type { RowList, RowName } from '../../pieces/chequeRows';
import { useInquiry } from '../../pieces/useInquiry';
import { Waiting } from '../../pieces/Waiting';
import { type HandOver, inquiryByHolder } from '../../reads';
import { useChequeOperation } from '../../useChequeOperation';
import { QuestionStep } from '../QuestionStep';
import { GuaranteeDetails } from './GuaranteeDetails';
import { guaranteeRequestDashes, guaranteeRequestRows, guaranteeRows } from './rows';

export const RequestGuarantee = ({ sayadId }: Partial<HandOver>) => (
  <HolderService
    sayadId={sayadId}
    title="dashboard.cheque.WarrantyRequest"
    notice="dashboard.cheque.transferDigitalChequeDescription"
    rows={guaranteeRequestRows}
    dashed={guaranteeRequestDashes}
    operationOf={setRequestGuaranteeCheque}
    isSigned
  />
);

export const StopGuarantorSign = ({ sayadId }: Partial<HandOver>) => (
  <HolderService
    sayadId={sayadId}
    title="dashboard.cheque.stopGuaranteeCheque"
    notice="dashboard.cheque.stopGuaranteeDigitalChequeDescription"
    rows={guaranteeRows}
    operationOf={setStopGuarantorSign}
  />
);

type Props = {
  sayadId?: string;
  /** Of the page, and of its button. */
  title: TextKey;
  notice: TextKey;
  rows: RowList;
  dashed?: RowName[];
  operationOf: (cheque: OfCheque) => ChequeOperation;
  /** The signing app is announced before the operation begins. */
  isSigned?: boolean;
};

/** The holder reads a cheque, and asks one thing of the bank for it. */
function HolderService({ sayadId, title, notice, rows, dashed, operationOf, isSigned }: Props) {
  const { t } = useTranslation();
  const inquiry = useInquiry(inquiryByHolder, (sayyadId) => ({ sayyadId }), sayadId);
  const operation = useChequeOperation({ onClose: inquiry.leave });
  const [isAnnouncing, setAnnouncing] = useState(false);
  const cheque = inquiry.answer;

  const send = () => cheque && operation.send(operationOf({ sayyadId: cheque.sayadId }));

  return (
    <ChequePage title={t(title)} onBack={inquiry.leave}>
      {cheque ? (
        <Step
          footer={
            <ButtonsSection
              submitText={t(title)}
              loading={operation.isSending}
              disabled={operation.isShut}
              onSubmit={isSigned ? () => setAnnouncing(true) : send}
              onCancel={inquiry.leave}
            />
          }
        >
          <GuaranteeDetails cheque={cheque} rows={rows} dashed={dashed} persons={cheque.holders} />
        </Step>
      ) : (
        <QuestionStep takesLonger inquiry={inquiry} notice={t(notice)} />
      )}
      <SignModal isOpen={isAnnouncing} closeModal={() => setAnnouncing(false)} onOk={send} />
      <Waiting isOpen={operation.isSending || (inquiry.isLoading && !inquiry.isHandedOver)} />
      {operation.dialog}
    </ChequePage>
  );
}
