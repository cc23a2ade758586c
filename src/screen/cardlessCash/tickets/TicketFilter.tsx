/*
 * Draws the sheet on which tickets are filtered by card, mobile number, status and amount. The
 * inputs show the draft of the filter state and write back through `change`. Separators are added
 * for display, while the numeric fields pass their text through `digitsIn` before it is stored.
 */
import type { CardlessTicket } from '@/api/answers/cardlessCash';
import { readAmount } from '@/bank/amounts';
import { addAmountSeprator, addCardSeprator, digitsIn, mobileIn } from '@/bank/digits';
import { FilterList } from '@/commons/components/FilterList';
import type { FilterState } from '@/commons/helpers/useFilter';
import { typeChoices } from '@/domain/records/lists/listActions';
import { useTranslation } from '@/i18n';
import { useAppSelector } from '@/state/hooks';
import { selectUserCards } from '@/state/selectors';
import type { Criteria } from './filterTickets';

type Props = { filter: FilterState<Criteria>; tickets: CardlessTicket[] };

export function TicketFilter({ filter, tickets }: Props) {
  const { t } = useTranslation();
  const cards = useAppSelector(selectUserCards);
  const { draft, change } = filter;

  // The field's name becomes the key of the change, so `digits('amount')` writes only the amount.
  const digits = (field: keyof Criteria) => ({
    numeric: true,
    onChangeText: (text: string) => change({ [field]: digitsIn(text) }),
  });
  // Shared by the picker and the text input, so a picked number, which carries separators, is
  // stored the same way as a typed one.
  const cardField = {
    ...digits('card'),
    input: addCardSeprator(draft.card),
    placeholder: t('CardLessCash.card'),
  };

  // A customer without loaded cards types the number instead of picking it. The statuses on offer
  // are taken from the tickets themselves, so one that no ticket has can't be chosen.
  return (
    <FilterList {...filter.sheet}>
      {cards.length ? (
        <FilterList.FilterPicker
          {...cardField}
          pickerTitleText={t('CardLessCash.card')}
          pickerList={cards.map(({ number }) => addCardSeprator(number))}
        />
      ) : (
        <FilterList.FilterTextInput {...cardField} maxLength={16} />
      )}
      <FilterList.FilterTextInput
        {...digits('mobile')}
        input={draft.mobile}
        reads={mobileIn}
        placeholder={t('CardLessCash.mobileNumber')}
      />
      <FilterList.FilterPicker
        input={draft.status}
        placeholder={t('CardLessCash.status')}
        pickerTitleText={t('CardLessCash.status')}
        pickerList={typeChoices(tickets.map(({ ticketStatusDesc }) => ({ type: ticketStatusDesc })))}
        onChangeText={(status) => change({ status })}
      />
      <FilterList.FilterTextInput
        {...digits('amount')}
        input={addAmountSeprator(draft.amount)}
        reads={readAmount}
        placeholder={t('CardLessCash.amount')}
      />
    </FilterList>
  );
}
