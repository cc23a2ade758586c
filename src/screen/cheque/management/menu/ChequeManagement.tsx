import type { Cheque } from '@/api/answers/cheques';
import type { Told } from '@/bank/digits';
import { EmptyState } from '@/commons/components/EmptyState';
import { useTranslation } from '@/i18n';
import { useAppSelector } from '@/state/hooks';
import { type PageProps, useAppNavigation } from '@/state/navigation';
import { useRead } from '@/state/useRead';
import { ChequePage, Step } from '../../pieces/ChequePage';
import { MenuRows } from '../../pieces/MenuRows';
import { Waiting } from '../../pieces/Waiting';
import { inquiryByIssuer } from '../../reads';
import { LeafHeader } from './LeafHeader';

/** What the drawer can do with the chosen leaf. */
export default function ChequeManagement({ route }: PageProps<'chequeManagement', { cheque: string }>) {
  const { t } = useTranslation();
  const leaf = useAppSelector(({ digitalCheque }) => digitalCheque.selectedChakadChequeSerial);
  return (
    <ChequePage title={t('dashboard.cheque.management.heading')} hasTabs>
      <Step>
        <EmptyState type="info" description={t('dashboard.cheque.pichakHeaderDescription')} />
        {leaf && <LeafMenu leaf={leaf} serial={route.params?.cheque ?? leaf.serial} />}
      </Step>
    </ChequePage>
  );
}

function LeafMenu({ leaf, serial }: { leaf: Cheque; serial: Told }) {
  const navigation = useAppNavigation();
  const { sayyadId = '' } = leaf;
  const inquiry = useRead(inquiryByIssuer, { sayyadId });

  async function handleInquiry() {
    if (await inquiry.ask()) navigation.navigate('chequeInquiryManagement');
  }

  return (
    <>
      <LeafHeader number={serial} sayyadId={sayyadId} />
      <MenuRows
        entries={[
          leaf.hasRegisterPermission && [
            'dashboard.cheque.management.register',
            'RegisterChequeIcon',
            () => navigation.navigate('registerDigitalCheque'),
          ],
          leaf.hasInquiryPermission && [
            'dashboard.cheque.management.inquiry',
            'ChequeInquiryIcon',
            handleInquiry,
          ],
          leaf.hasHistoryPermission && [
            'dashboard.cheque.management.history',
            'ChequeHistoryIcon',
            () => navigation.navigate('chequeHistoryManagement'),
          ],
          [
            'dashboard.cheque.management.guarantorDetermination',
            'ChequeGuarantorIcon',
            () => navigation.navigate('chequeGuarantorDetermination'),
          ],
        ]}
      />
      <Waiting isOpen={inquiry.isLoading} />
    </>
  );
}
