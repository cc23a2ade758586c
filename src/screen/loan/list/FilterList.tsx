/*
 * Narrows a list of loans by account number, card number and owner. `passes` tests one loan
 * against a set of terms, while the form writes what the customer types or picks into the filter's
 * draft. The caller chooses which terms reach `passes`, so a draft alone need not change the list.
 */
import type { LoanListItem } from '@/api/answers/loans';
import { addCardSeprator, digitsIn, holds } from '@/bank/digits';
import { makeFullName } from '@/bank/instalments';
import { FilterList as Filter } from '@/commons/components/FilterList';
import type { FilterState, Passes } from '@/commons/helpers/useFilter';
import { ALL, typeChoices } from '@/domain/records/lists/listActions';
import { useTranslation } from '@/i18n';
import { OptionField } from '../choiceFields';

export const noTerms = { accountNumber: '', cardNumber: '', owner: '' };

/**
 * The three tests are joined, so a loan must meet them all. The owner term is compared with the
 * text of `makeFullName`, from which the owner options are built too, so a picked option finds its
 * loans. A value of `ALL` lets every owner through.
 */
export const passes: Passes<LoanListItem, typeof noTerms> = (item, { accountNumber, cardNumber, owner }) =>
  holds(item.accountNumber, accountNumber) &&
  holds(item.cardNumber, cardNumber) &&
  (Object.values(ALL).includes(owner) || holds(makeFullName(item), owner));

type Props = {
  filter: FilterState<typeof noTerms>;
  /** The loans whose borrowers can be chosen from; the customer's own list has no such field. */
  ownerList?: LoanListItem[];
};

export function FilterList({ filter, ownerList }: Props) {
  const { t } = useTranslation();
  const { draft, change } = filter;

  return (
    <Filter {...filter.sheet}>
      <Filter.FilterTextInput
        numeric
        input={draft.accountNumber}
        onChangeText={(text) => change({ accountNumber: digitsIn(text) })}
        placeholder={t('Loan.account')}
      />
      <Filter.FilterTextInput
        numeric
        input={addCardSeprator(draft.cardNumber)}
        maxLength={20}
        onChangeText={(text) => change({ cardNumber: digitsIn(text) })}
        placeholder={t('Loan.card')}
      />
      {ownerList && (
        <OptionField
          label={t('Loan.loanOwner')}
          options={typeChoices(ownerList.map((item) => ({ type: makeFullName(item) }))).map((name) => ({
            key: name,
            label: name,
          }))}
          value={draft.owner}
          onChange={(owner) => change({ owner })}
        />
      )}
    </Filter>
  );
}
