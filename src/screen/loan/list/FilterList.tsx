import { useState } from 'react';
import { View } from 'react-native';
import type { LoanListItem } from '../../../api/answers/loans';
import { addCardSeprator, digitsIn } from '../../../bank/digits';
import { makeFullName } from '../../../bank/instalments';
import { FilterList as Filter } from '../../../commons/components/FilterList';
import { ALL } from '../../../domain/records/lists/listActions';
import { useTranslation } from '../../../i18n';
import { OptionField } from '../choiceFields';

const noTerms = { accountNumber: '', cardNumber: '', owner: '' };
export type Terms = typeof noTerms;

export const passes = (item: LoanListItem, { accountNumber, cardNumber, owner }: Terms) =>
  (item.accountNumber ?? '').includes(accountNumber) &&
  (item.cardNumber ?? '').includes(cardNumber) &&
  (Object.values(ALL).includes(owner) || makeFullName(item).includes(owner));

type Props = {
  isVisible: boolean;
  /** The loans whose borrowers can be chosen from; the customer's own list has no such field. */
  owners?: LoanListItem[];
  /** Without terms the filter ends. */
  onFilter: (terms?: Terms) => void;
  closeModal: () => void;
};

const field = { marginBottom: 20 };

/** What is typed counts once it is applied, and stays until it is cleared. */
export function FilterList({ isVisible, owners, onFilter, closeModal }: Props) {
  const { t, isRtl } = useTranslation();
  const [terms, setTerms] = useState(noTerms);
  const change = (changed: Partial<Terms>) => setTerms((former) => ({ ...former, ...changed }));
  const ownerList = [isRtl ? ALL.fa : ALL.en, ...new Set(owners?.map(makeFullName))];

  function close(applied?: Terms) {
    setTerms(applied ?? noTerms);
    onFilter(applied);
    closeModal();
  }

  return (
    <Filter
      isVisible={isVisible}
      applyFilterDisable={!Object.values(terms).some(Boolean)}
      applyFilter={() => close(terms)}
      removeFilter={() => close()}
      closeModal={closeModal}
    >
      <Filter.FilterTextInput
        numeric
        input={terms.accountNumber}
        onChangeText={(text) => change({ accountNumber: digitsIn(text) })}
        placeholder={t('Loan.account')}
        style={field}
      />
      <Filter.FilterTextInput
        numeric
        input={addCardSeprator(terms.cardNumber)}
        maxLength={20}
        onChangeText={(text) => change({ cardNumber: digitsIn(text) })}
        placeholder={t('Loan.card')}
        style={field}
      />
      {owners && (
        <View style={field}>
          <OptionField
            label={t('Loan.loanOwner')}
            options={ownerList.map((name) => ({ key: name, label: name }))}
            value={terms.owner}
            onChange={(owner) => change({ owner })}
          />
        </View>
      )}
    </Filter>
  );
}
