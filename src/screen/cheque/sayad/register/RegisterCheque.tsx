import { useAppDispatch } from '@/state/hooks';
import type { PageProps } from '@/state/navigation';
import { dashboardChequeActions } from '../../digitalChequeSlice';
import { useChequeOperation } from '../../useChequeOperation';
import { ChequeConfirmInformation } from './ChequeConfirmInformation';
import { ChequeInformation } from './ChequeInformation';
import { ReceiverInformation } from './ReceiverInformation';
import type { NamedAccount } from './useChequeInformation';
import { useRegisterCheque } from './useRegisterCheque';

/** Given by the menu of a leaf, which has put the leaf itself into `chequeInfo`. */
type Params = { sayyadId: string; series: string; serial: string; currentAccount: NamedAccount };

/** Enters a paper cheque in the Sayad registry: its data, its receivers, the confirmation. */
export default function RegisterCheque({ navigation, route }: PageProps<'newCheque', Params>) {
  const dispatch = useAppDispatch();
  const { place, handleChequeInfoSubmit, handleChequeConfirmation, handleEditConfirmation } =
    useRegisterCheque();
  // The lock outlasts the pages: after an unknown outcome, a step back and forth must not open it again.
  const operation = useChequeOperation({
    onClose() {
      navigation.goBack();
      dispatch(dashboardChequeActions.resetRegistration());
    },
    hasReceivers: true,
  });

  return (
    <>
      {place.currentPage === 'chequeInformation' && (
        <ChequeInformation
          currentAccount={route.params?.currentAccount}
          onSubmitForm={handleChequeInfoSubmit}
        />
      )}
      {place.currentPage === 'receiverInformation' && (
        <ReceiverInformation onSubmit={handleChequeConfirmation} />
      )}
      {place.currentPage === 'chequeConfirmation' && (
        <ChequeConfirmInformation
          account={place.account}
          operation={operation}
          handleCancel={handleEditConfirmation}
        />
      )}
      {operation.dialog}
    </>
  );
}
