import {
  cardNumberIsLoan,
  filterByAtLeastOneAuthorizerServices,
  filterPickerItemsWhichHasTransferFeature,
} from '@/bank/destinationKinds';
import type { SourceType, TransferDestination } from '@/domain/pickers/pickerSlice';
import { type AccountDto, type CardModel, isLoanAccount } from '@/domain/records/records';
import type { TextKey } from '@/i18n';

type Layout = { tabs: SourceType[]; title: TextKey };

const accountsOnly: Layout = { tabs: ['account'], title: 'transferMoney.selectSourceAccount' };
const cardsOnly: Layout = { tabs: ['card'], title: 'transferMoney.selectSourceCard' };
const both: Layout = { tabs: ['account', 'card'], title: 'transferMoney.selectSourceAccountOrCard' };

/** Accounts and IBANs are paid from an account, cards from a card, loans from either. */
export function sourceLayoutFor({ type, entity }: Pick<TransferDestination, 'type' | 'entity'>): Layout {
  if (!entity) return both;
  if (type === 'iban') return accountsOnly;
  if (type === 'card') return cardNumberIsLoan(entity.number) ? both : cardsOnly;
  return isLoanAccount(entity) ? both : accountsOnly;
}

/** What may be a source at all; with a destination, what can transfer to its own kind and isn't that one. */
export function findSources<Item extends AccountDto | CardModel>(
  items: Item[],
  type: SourceType,
  destination?: Pick<TransferDestination, 'key' | 'entity'>,
) {
  // The bank may send null in place of an empty list.
  const offering = items.filter(({ services }) => services);
  return destination?.entity
    ? filterPickerItemsWhichHasTransferFeature(offering, type).filter(
        ({ number }) => number !== destination.key,
      )
    : filterByAtLeastOneAuthorizerServices(offering, type);
}
