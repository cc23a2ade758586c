/*
 * Lists receivers as read-only cards for the confirmation pages and the receipt. `ReceiverList`
 * numbers them and turns `idType` into a string; each card then looks up its title and labels by
 * that key.
 */
import type { ChequePerson } from '@/api/answers/cheques';
import { ChequeReceiverRow } from '@/commons/components/ChequeReceiverRow';
import { ReceiverCard } from '@/commons/components/ReceiverCard';
import { mappedNameAndCodeMaxLength } from '@/domain/cheques/idCodes';
import { useTranslation } from '@/i18n';
import { useAppSelector } from '@/state/hooks';

type Props = { receiverNumber: number; code: string; name: string; idType: string };

/** One receiver, to be read. Of an unknown kind of person only the values show. */
function ReceiverListItem({ receiverNumber, code, name, idType }: Props) {
  const { t } = useTranslation();
  // Undefined for a kind that the store doesn't know, or before the kinds have been loaded; the
  // title row is then left out.
  const type = useAppSelector(({ customerType }) => customerType.mappedCustomerTypes[idType]);
  const nameLabel = mappedNameAndCodeMaxLength[idType]?.name;
  return (
    <ReceiverCard number={receiverNumber}>
      {type && <ChequeReceiverRow value={type.title} centered />}
      <ChequeReceiverRow value={code} label={type?.placeHolder} />
      <ChequeReceiverRow value={name} label={nameLabel && t(nameLabel)} />
    </ReceiverCard>
  );
}

/**
 * Numbers follow the order of the array, starting at 1. The code is the React key, so receivers in
 * one list need different codes.
 */
export const ReceiverList = ({ persons }: { persons: ChequePerson[] }) =>
  persons.map(({ idCode, name, idType }, index) => (
    <ReceiverListItem
      key={idCode}
      receiverNumber={index + 1}
      code={idCode}
      name={name}
      idType={String(idType)}
    />
  ));
