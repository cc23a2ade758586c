import { useTranslation } from '@/i18n';
import { useAppSelector } from '@/state/hooks';
import type { PageProps } from '@/state/navigation';
import { ChequePage, Step } from '../../../pieces/ChequePage';
import { LeafGrid } from './Leaves';
import { GROUPS, groupTitles, type LeafGroup, selectLeafGroups } from './leafGroups';

type Props = PageProps<'digitalChequeBookStatus', { type: LeafGroup }>;

/** One group of the open book's leaves. */
export default function ChequeBookStatusScreen({ route }: Props) {
  const { t } = useTranslation();
  const groups = useAppSelector(selectLeafGroups);
  const type = GROUPS.find((group) => group === route.params?.type);
  return (
    <ChequePage title={t(type ? groupTitles[type] : 'dashboard.cheque.chequeBook')} hasTabs>
      <Step>{type && <LeafGrid leaves={groups[type]} />}</Step>
    </ChequePage>
  );
}
