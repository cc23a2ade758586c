/*
 * Puts a heading with a fixed default title and icon over the rows that chequeRows builds from the
 * cheque.
 */
import { ChequeInfoBox } from '@/commons/chequeKit';
import { useTranslation } from '@/i18n';
import { chequeRows, type RowList, type RowName, type ShownCheque } from './chequeRows';
import { Heading, type HeadingProps } from './Heading';

/**
 * The heading's other props, such as caption and onEdit, are optional here and passed straight on.
 */
type Props = { cheque: ShownCheque; rows: RowList; dashed?: RowName[] } & Partial<Omit<HeadingProps, 'icon'>>;

/** A cheque's heading and its box of rows. */
export function ChequeDetails({ cheque, rows, dashed, title, ...heading }: Props) {
  const { t } = useTranslation();
  return (
    <>
      <Heading
        title={title ?? t('dashboard.cheque.management.chequeInfo')}
        icon="DashboardChequeIcon"
        {...heading}
      />
      <ChequeInfoBox items={chequeRows(cheque, rows, t, dashed)} />
    </>
  );
}
