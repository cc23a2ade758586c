import { ChequeInfoBox } from '../../../commons/chequeKit';
import { useTranslation } from '../../../i18n';
import { chequeRows, type RowList, type ShownCheque } from './chequeRows';
import { Heading } from './Heading';

type Props = { cheque: ShownCheque; rows: RowList; missing?: string; title?: string; onEdit?: () => void };

/** A cheque's heading and its box of rows. */
export function ChequeDetails({ cheque, rows, missing, title, onEdit }: Props) {
  const { t } = useTranslation();
  return (
    <>
      <Heading
        title={title ?? t('dashboard.cheque.management.chequeInfo')}
        icon="DashboardChequeIcon"
        onEdit={onEdit}
      />
      <ChequeInfoBox items={chequeRows(cheque, rows, t, missing)} />
    </>
  );
}
