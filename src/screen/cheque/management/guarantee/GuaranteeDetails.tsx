import type { ChakadCheque, ChakadPerson } from '../../../../api/answers/chakad';
import { useTranslation } from '../../../../i18n';
import { ChequeDetails } from '../../pieces/ChequeDetails';
import type { RowList } from '../../pieces/chequeRows';
import { PersonBoxes } from '../../pieces/PersonBoxes';

type Props = { cheque: ChakadCheque; rows: RowList; persons?: ChakadPerson[] };

/** A cheque and those in whose favour it is guaranteed. */
export function GuaranteeDetails({ cheque, rows, persons }: Props) {
  const { t } = useTranslation();
  return (
    <>
      <ChequeDetails cheque={cheque} rows={rows} />
      <PersonBoxes persons={persons} title={t('dashboard.cheque.management.recipientInfo')} headsEach />
    </>
  );
}
