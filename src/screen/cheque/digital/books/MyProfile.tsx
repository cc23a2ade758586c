/*
 * Shows a menu of two entries, each of which hands its request to one shared cheque operation.
 * That operation supplies the flag for the waiting layer and the dialog drawn last on the page. A
 * receipt leads straight back, while closing the dialog asks for the profile again before going
 * back.
 */
import { useTranslation } from '@/i18n';
import { useAppDispatch } from '@/state/hooks';
import type { PageProps } from '@/state/navigation';
import { profileActions } from '@/state/slices/profile';
import { submitDeActivation, updateProfile } from '../../activation';
import { ChequePage, Step } from '../../pieces/ChequePage';
import { MenuRows } from '../../pieces/MenuRows';
import { Waiting } from '../../pieces/Waiting';
import { useChequeOperation } from '../../useChequeOperation';

/** Renews or ends the customer's activation for digital cheques. */
export default function MyProfile({ navigation }: PageProps<'digitalChequeMyProfile'>) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const operation = useChequeOperation({
    onReceipt: () => navigation.goBack(),
    onClose() {
      // The profile tells what became of a request without an answer.
      dispatch(profileActions.getUserProfile(null, { sagas: true }));
      // The profile request is not awaited: its answer goes to the store, so the page can leave
      // while it is still under way.
      navigation.goBack();
    },
  });

  return (
    <ChequePage title={t('dashboard.cheque.others')}>
      <Step>
        <MenuRows
          entries={[
            ['dashboard.cheque.updateCustomer', 'RefreshIcon', () => operation.send(updateProfile())],
            [
              'dashboard.cheque.activation.deActive',
              'ShutDownIcon',
              () => operation.send(submitDeActivation()),
            ],
          ]}
        />
      </Step>
      <Waiting isOpen={operation.isSending} />
      {operation.dialog}
    </ChequePage>
  );
}
