/*
 * Shows the menu of the selected leaf, with entries that follow the permissions its book gives it.
 * The leaf chosen earlier sits in the store, and useListedLeaf looks up its present state in the
 * book's list. The inquiry is asked for here, before its page opens, while the other entries
 * simply navigate.
 */
import { useState } from 'react';
import type { Cheque } from '@/api/answers/cheques';
import type { Told } from '@/bank/digits';
import { EmptyState } from '@/commons/components/EmptyState';
import { Spinner } from '@/commons/ui/Spinner';
import { useTranslation } from '@/i18n';
import { useAppSelector } from '@/state/hooks';
import { useReloadInDoubt } from '@/state/inDoubt';
import { type PageProps, useAppNavigation } from '@/state/navigation';
import { useRead } from '@/state/useRead';
import { ChequePage, Step } from '../../pieces/ChequePage';
import { MenuRows } from '../../pieces/MenuRows';
import { LoadFailed, Waiting } from '../../pieces/Waiting';
import { getChequeSerieDetail, inquiryByIssuer } from '../../reads';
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

/**
 * Identifies a leaf within the list by series and serial, such as '2201/220101'.
 */
const nameOf = ({ series, serial }: Cheque) => `${series}/${serial}`;

/** The leaf as its book lists it. After an operation the book is asked for again, since the leaf may offer other things. */
function useListedLeaf(chosen: Cheque) {
  // The list's question is kept in the store as JSON. Parsing it back gives the same question, so
  // the read finds the list already loaded for that book. Without one, no question is passed on.
  const question = useAppSelector(({ digitalCheque }) => digitalCheque.chequeSeriesList.question);
  const { answer, failure, reload } = useRead(getChequeSerieDetail, question && JSON.parse(question));
  // Set by load alone, so the spinner replaces the menu during a reload that this hook started.
  const [isLoading, setLoading] = useState(false);

  async function load() {
    setLoading(true);
    await reload();
    setLoading(false);
  }
  // Runs the reload through load, so that the old permissions are hidden behind the spinner
  // meanwhile.
  useReloadInDoubt(load);

  // Falls back to the leaf as it was chosen when there is no list yet or the leaf is not in it.
  const leaf = answer?.find((listed) => nameOf(listed) === nameOf(chosen)) ?? chosen;
  return { leaf, failure, isLoading, load };
}

/**
 * The serial is for the header only, and the leaf is matched by its own numbers. Registering,
 * inquiry and history each need a permission, while determining guarantors is offered without one.
 * A failed list replaces the whole menu with a retry.
 */
function LeafMenu({ leaf: chosen, serial }: { leaf: Cheque; serial: Told }) {
  const navigation = useAppNavigation();
  const { leaf, failure, isLoading, load } = useListedLeaf(chosen);
  // The empty default lets the header show a dash and gives the inquiry a string.
  const { sayyadId = '' } = leaf;
  const inquiry = useRead(inquiryByIssuer, { sayyadId });

  async function handleInquiry() {
    // Opens the page only on an answer, because that page reads the stored one and does not ask.
    // After a failure the user stays on the menu.
    if (await inquiry.ask()) navigation.navigate('chequeInquiryManagement');
  }

  return (
    <>
      <LeafHeader number={serial} sayyadId={sayyadId} />
      {isLoading ? (
        <Spinner />
      ) : failure ? (
        <LoadFailed text={failure} onRetry={load} />
      ) : (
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
      )}
      <Waiting isOpen={inquiry.isLoading} />
    </>
  );
}
