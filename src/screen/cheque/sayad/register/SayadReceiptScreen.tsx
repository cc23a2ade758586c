/*
 * Shows the receipt of a cheque operation, with the receivers below it when the answer names any.
 * The receipt itself comes from `useReceiptPage`, while the receivers are rebuilt here from the
 * rows in the route.
 */
import { View } from 'react-native';
import type { Receipt } from '@/api/answers/transfers';
import { ReceiptPage } from '@/domain/operation/receipt/ReceiptPage';
import { useReceiptPage } from '@/domain/operation/receipt/useReceiptPage';
import { useAppSelector } from '@/state/hooks';
import { type PageProps, useBackKey } from '@/state/navigation';
import { ReceiverList } from './ReceiverListItem';

type Props = PageProps<'receiptCheque', Pick<Receipt, 'batchDetails'>>;

/** Where an operation on a Sayad cheque ends. The pages that led here are done with, so it closes them all. */
export default function SayadReceiptScreen({ navigation, route }: Props) {
  const page = useReceiptPage();
  // The rows carry the title of a kind and not its value, so the kinds are needed to translate
  // back.
  const types = useAppSelector(({ customerType }) => customerType.objects);
  // Shared by the page's back button and the device's back key, so neither returns to a finished
  // form.
  const leave = () => navigation.popToTop();
  useBackKey({ onPress: leave });

  // Missing params, details or rows all come down to an empty list, which moves the stamp to the
  // middle.
  const persons = (route.params?.batchDetails?.rows ?? []).map(({ values }) => {
    // The order of the values is fixed: title, code, name.
    const [title, idCode, name] = values ?? [];
    // A title that matches no kind gives '', and the card then shows just the code and the name.
    return { idType: types.find((type) => type.title === title)?.value ?? '', idCode, name };
  });

  // An amount without a value shows no currency either.
  const receipt = page.details.receipt?.map((row) =>
    String(row.value ?? '') ? row : { ...row, type: undefined },
  );

  return (
    <ReceiptPage
      {...page}
      details={{ ...page.details, receipt }}
      onBack={leave}
      sharesWaiting
      sharedFileName="OlvanaBankReciept1"
      stampPlace={persons.length ? 'top' : 'middle'}
    >
      {persons.length > 0 && (
        <View style={{ marginTop: 8, gap: 6 }}>
          <ReceiverList persons={persons} />
        </View>
      )}
    </ReceiptPage>
  );
}
