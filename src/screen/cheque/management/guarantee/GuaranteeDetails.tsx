import type { ChakadCheque, ChakadPerson } from '@/api/answers/chakad';
import { useTranslation } from '@/i18n';
import { ChequeDetails } from '../../pieces/ChequeDetails';
import type { RowList, RowName } from '../../pieces/chequeRows';
import { PersonBoxes } from '../../pieces/PersonBoxes';
import { statusRows } from './rows';

type Props = { cheque: ChakadCheque; rows: RowList; dashed?: RowName[]; persons?: ChakadPerson[] };

/** A cheque and those in whose favour it is guaranteed. */
export function GuaranteeDetails({ cheque, rows, dashed = statusRows, persons }: Props) {
  const { t } = useTranslation();
  return (
    <>
      <ChequeDetails cheque={cheque} rows={rows} dashed={dashed} />
      <PersonBoxes persons={persons} title={t('dashboard.cheque.management.recipientInfo')} headsEach />
    </>
  );
}
