import { useState } from 'react';
import type { PageProps } from '../../../../state/navigation';
import { useChequeOperation } from '../../useChequeOperation';
import { ChequeConfirmInformation } from './ChequeConfirmInformation';
import { ChequeInformation } from './ChequeInformation';
import { ReceiverInformation } from './ReceiverInformation';
import type { Drawer, NamedAccount } from './useChequeInformation';

/** Given by the menu of a leaf, which has put the leaf itself into `chequeInfo`. */
type Params = { sayyadId: string; series: string; serial: string; currentAccount: NamedAccount };

type Place =
  | { currentPage: 'chequeInformation' }
  | { currentPage: 'receiverInformation' | 'chequeConfirmation'; account: Drawer };

/** Enters a paper cheque in the Sayad registry: its data, its receivers, the confirmation. */
export default function RegisterCheque({ navigation, route }: PageProps<'newCheque', Params>) {
  const [place, setPlace] = useState<Place>({ currentPage: 'chequeInformation' });
  // The lock outlasts the pages: after an unknown outcome, a step back and forth must not open it again.
  const operation = useChequeOperation({ onClose: () => navigation.goBack(), hasReceivers: true });
  const askReceivers = (account: Drawer) => setPlace({ currentPage: 'receiverInformation', account });

  return (
    <>
      {place.currentPage === 'chequeInformation' && (
        <ChequeInformation currentAccount={route.params?.currentAccount} onSubmitForm={askReceivers} />
      )}
      {place.currentPage === 'receiverInformation' && (
        <ReceiverInformation onSubmit={() => setPlace({ ...place, currentPage: 'chequeConfirmation' })} />
      )}
      {place.currentPage === 'chequeConfirmation' && (
        <ChequeConfirmInformation
          account={place.account}
          operation={operation}
          handleCancel={() => askReceivers(place.account)}
        />
      )}
      {operation.dialog}
    </>
  );
}
