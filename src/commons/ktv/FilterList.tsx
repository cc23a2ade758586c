/*
 * Fits the general filter sheet to three lists, which differ in their texts and in how the number
 * is shown. The parent owns both terms: each edit goes up through a change callback and comes back
 * as a prop. The props that concern only the sheet are passed through untouched.
 */
import { addCardSeprator, digitsIn } from '@/bank/digits';
import { type TextKey, useTranslation } from '@/i18n';
import { FilterList as Filter, styleConstructor } from '../components/FilterList';
import type { Theme } from '../ui/theme';

type Kind = 'account' | 'card' | 'cheque';

/**
 * `satisfies` makes the compiler demand both texts for every kind, yet keeps each key's literal
 * type for `t`.
 */
const texts = {
  account: {
    number: 'AccountsListScreen.filterCardDialog.accountNumber',
    type: 'AccountsListScreen.filterCardDialog.accountType',
  },
  card: {
    number: 'CardsListScreen.filterCardDialog.cardNumber',
    type: 'CardsListScreen.filterCardDialog.cardType',
  },
  cheque: {
    number: 'ChequeScreen.filterCardDialog.chequeNumber',
    type: 'ChequeScreen.filterCardDialog.chequeType',
  },
} satisfies Record<Kind, Record<'number' | 'type', TextKey>>;

type Props = {
  isVisible: boolean;
  type: Kind;
  /** ASCII digits only. */
  itemNumberTerm: string;
  itemTypeTerm: string;
  itemTypeList: string[];
  changeItemNumberTerm: (term: string) => void;
  changeItemTypeTerm: (term: string) => void;
  applyFilter: () => void;
  removeFilter: () => void;
  closeModal: () => void;
  /**
   * Used twice: the sheet gets it with the other props, and the type field takes its style from
   * it.
   */
  theme?: Theme;
};

/** The filter of the account, card and cheque lists: by number and by type. */
export function FilterList({
  type,
  itemNumberTerm,
  itemTypeTerm,
  itemTypeList,
  changeItemNumberTerm,
  changeItemTypeTerm,
  ...sheet
}: Props) {
  const { t } = useTranslation();
  // Only card numbers are grouped, and only for display: 603799 is shown as 6037-99. `digitsIn`
  // drops the separators again at every edit, so the term stays plain digits.
  const isCard = type === 'card';
  // One term is enough to apply the filter; the button is disabled only while both are empty.
  return (
    <Filter {...sheet} applyFilterDisable={!itemNumberTerm && !itemTypeTerm}>
      <Filter.FilterTextInput
        numeric
        input={isCard ? addCardSeprator(itemNumberTerm) : itemNumberTerm}
        maxLength={isCard ? 24 : 50}
        onChangeText={(text) => changeItemNumberTerm(digitsIn(text))}
        placeholder={t(texts[type].number)}
      />
      <Filter.FilterPicker
        input={itemTypeTerm}
        onChangeText={changeItemTypeTerm}
        pickerList={itemTypeList}
        pickerTitleText={t(texts[type].type)}
        placeholder={t(texts[type].type)}
        style={styleConstructor(sheet.theme).itemTypeInputStyle}
      />
    </Filter>
  );
}
