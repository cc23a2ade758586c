import { View } from 'react-native';
import { toFaDigit } from '@/bank/digits';
import { resourcesI18n, type TextKey } from '@/i18n';
import { KTVOwnerCard } from './KTVOwnerCard';

type Given = string | number | undefined;

/** The kind of person comes as its title, `customerType`, or as its code, `idType`. */
export type Owner = {
  idCode: Given;
  name: Given;
  customerType?: Given;
  idType?: Given;
  acceptTransfer?: Given;
  lastActionDate?: string;
};

/** Only so many receivers have a title in words. */
const TITLED = 10;

/** `place` counts from 0. */
export const ownerTitle = (place: number) =>
  place < TITLED
    ? resourcesI18n.t(`ChequeScreen.owner${place + 1}` as TextKey)
    : resourcesI18n.t('dashboard.cheque.receiverNumber', { number: toFaDigit(place + 1) });

/** The receivers of a Sayad cheque, to be read only. */
export function OwnerCards({ owners }: { owners: Owner[] | null | undefined }) {
  if (!owners?.length) return null;
  return (
    <View style={{ marginTop: 20, gap: 8 }}>
      {owners.map(({ customerType, idType, idCode, name, acceptTransfer, lastActionDate }, place) => (
        <KTVOwnerCard
          key={ownerTitle(place)}
          disable
          title={ownerTitle(place)}
          customerTypePlaceholder={String(customerType ?? '')}
          input1={String(idCode ?? '')}
          input2={String(name ?? '')}
          {...{ idType, acceptTransfer, lastActionDate }}
        />
      ))}
    </View>
  );
}
