/*
 * Shows the loans in two tabs and lets the user delete a loan of the second one. `LoanScreen`
 * holds the chosen side of the bar and shows the error kept in the store, while `Lists` loads the
 * loans and holds the deletion that waits for a yes. A press on delete merely sets `pending`,
 * which opens the question; the yes sends the request, closes the question and loads the lists
 * again.
 */
import { useState } from 'react';
import { Toolbar } from '@/commons/components/Toolbar';
import { FloatIcon } from '@/commons/ktv/FloatIcon';
import { ModalMessage } from '@/commons/ktv/ModalMessage';
import { Screen } from '@/commons/ktv/Screen';
import { Tabs } from '@/commons/ui/Tabs';
import { PageFailure } from '@/domain/asking/PageFailure';
import { useOpeningLoad } from '@/domain/asking/useOpeningLoad';
import { useTranslation } from '@/i18n';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import type { PageProps } from '@/state/navigation';
import { selectUUID } from '@/state/selectors';
import { MineLoan, OtherLoan } from './list/Loans';
import { deleteOthersLoan, getLoanList, hideErrorModal, type LoanDeletion } from './loanActions';

/** The bottom tab with the customer's own loans and those of others that the customer pays. */
export default function LoanScreen({ navigation }: PageProps<'Screen'>) {
  const { t, isRtl } = useTranslation();
  const dispatch = useAppDispatch();
  const owner = useAppSelector(selectUUID);
  const serverError = useAppSelector((state) => state.loan.serverError);
  // A change of language keeps the chosen side of the bar.
  const [isRightChosen, setRightChosen] = useState(isRtl);

  // 'mine' is chosen when the side equals the direction. At opening both are true or both are
  // false, so the first choice is 'mine' in either direction. One press flips the side, which
  // makes them differ and gives 'others'.
  return (
    <Screen>
      <Toolbar title={t('dashboard.pageTitles.facilities')} theme="main" hasDrawer navigation={navigation} />
      {/* Another profile has other loans, and none of this one's filters or pending deletion. */}
      <Lists
        key={owner}
        selected={isRightChosen === isRtl ? 'mine' : 'others'}
        onSelect={() => setRightChosen(!isRightChosen)}
      />
      <FloatIcon icon="plus" position="right" onPress={() => navigation.navigate('payLoan')} />
      <PageFailure text={serverError} onDismiss={() => dispatch(hideErrorModal())} />
    </Screen>
  );
}

type ListsProps = { selected: 'mine' | 'others'; onSelect: () => void };

/**
 * `choice` comes from the parent because the chosen side lives outside this keyed component, and
 * so outlasts the remount that a change of `owner` brings. `pending` and `isDeleting` live in here
 * and start anew.
 */
function Lists(choice: ListsProps) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  // The loan that the question is about; undefined keeps the question closed.
  const [pending, setPending] = useState<LoanDeletion>();
  const [isDeleting, setDeleting] = useState(false);

  // Both tabs get this one loading, so a single reload refreshes them together.
  const loading = useOpeningLoad(() => dispatch(getLoanList()));

  const confirmDeletion = async () => {
    // While a deletion is under way, a further yes does nothing.
    if (!pending || isDeleting) return;
    setDeleting(true);
    // `pending` is cleared after the wait, not before it, so the question stays open with its
    // loading mark until the bank has answered.
    await dispatch(deleteOthersLoan(pending));
    setDeleting(false);
    setPending(undefined);
    // However it has ended: another phone may have been quicker.
    void loading.reload();
  };

  return (
    <>
      <Tabs
        tabs={[
          { key: 'mine', title: t('Loan.mineLoan'), content: <MineLoan loading={loading} /> },
          {
            key: 'others',
            title: t('Loan.othersLoan'),
            content: <OtherLoan loading={loading} deleteItem={setPending} />,
          },
        ]}
        {...choice}
      />
      <ModalMessage
        isModalVisible={!!pending}
        type="confirm"
        message={t('Loan.doYouConfirmToDelete')}
        confirmLoading={isDeleting}
        onPressYes={confirmDeletion}
        onPressNo={() => setPending(undefined)}
      />
      {loading.dialog}
    </>
  );
}
