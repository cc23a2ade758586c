/*
 * Draws the fields of the order filter and writes each change straight into the draft that
 * useFilter holds. The choices for amount and occasion come from the loaded offer, those for
 * status are fixed.
 */
import { digitsIn } from '@/bank/digits';
import { FilterList } from '@/commons/components/FilterList';
import type { FilterState } from '@/commons/helpers/useFilter';
import { useTranslation } from '@/i18n';
import { useAppSelector } from '@/state/hooks';
import { amountText } from '../useOffer';
import type { Criteria, Entry } from './filterOrders';

export function OrderFilter({ filter }: { filter: FilterState<Criteria> }) {
  const { t } = useTranslation();
  // Until the offer is loaded both lists are empty, and their pickers show just the entry for all.
  const { amounts, imageCategories } = useAppSelector(({ gift }) => gift);
  const { draft, change } = filter;

  // The picker deals in titles only, so the chosen text is looked up to store the whole entry with
  // its key. If two entries share a title, the first one wins.
  function picker(field: 'amount' | 'occasion' | 'status', title: string, choices: Entry[]) {
    // This entry has no key, which sets it apart from a real choice.
    const entries = [{ title: t('Cartable.all') }, ...choices];
    return (
      <FilterList.FilterPicker
        input={draft[field]?.title}
        placeholder={title}
        pickerTitleText={title}
        pickerList={entries.map((entry) => entry.title)}
        onChangeText={(text) => change({ [field]: entries.find((entry) => entry.title === text) })}
      />
    );
  }

  // The card number is reduced to its digits before it is stored, so spaces or dashes don't get
  // into the criteria.
  return (
    <FilterList {...filter.sheet}>
      <FilterList.FilterTextInput
        numeric
        maxLength={16}
        input={draft.pan}
        placeholder={t('GiftCard.cardNumber')}
        onChangeText={(text) => change({ pan: digitsIn(text) })}
      />
      {picker(
        'amount',
        t('GiftCard.cardBudget'),
        amounts.map(({ id, amount }) => ({ key: id, title: amountText(amount) ?? '' })),
      )}
      <FilterList.FilterTextInput
        input={draft.text}
        placeholder={t('GiftCard.cardDesc')}
        onChangeText={(text) => change({ text })}
      />
      {picker(
        'occasion',
        t('GiftCard.cardOccasion'),
        imageCategories.map(({ id, categoryName }) => ({ key: id, title: categoryName })),
      )}
      {picker('status', t('GiftCard.cardStatus'), [
        { key: 'Sent', title: t('GiftCard.submit') },
        { key: 'Registered', title: t('GiftCard.draft') },
      ])}
    </FilterList>
  );
}
