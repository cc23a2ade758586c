import { useState } from 'react';
import { View } from 'react-native';
import type { CardlessTicket } from '../../../api/answers/cardlessCash';
import { addAmountSeprator, addCardSeprator, digitsIn } from '../../../bank/digits';
import { FilterList } from '../../../commons/components/FilterList';
import { FloatIcon } from '../../../commons/ktv/FloatIcon';
import { typeChoices } from '../../../domain/records/lists/listActions';
import { useTranslation } from '../../../i18n';
import { useAppSelector } from '../../../state/hooks';
import { selectUserCards } from '../../../state/selectors';
import { type Filter, filterTickets, noFilter } from './filterTickets';

type Props = {
  tickets: CardlessTicket[];
  isApplied: boolean;
  disabled: boolean;
  /** Gets the tickets that pass, or nothing when the filter is removed. */
  onFilter: (found?: CardlessTicket[]) => void;
};

/** The floating filter button with its sheet. */
export function TicketFilter({ tickets, isApplied, disabled, onFilter }: Props) {
  const { t } = useTranslation();
  const cards = useAppSelector(selectUserCards);
  const [isOpen, setOpen] = useState(false);
  const [filter, setFilter] = useState(noFilter);

  const change = (field: keyof Filter, value: string) =>
    setFilter((before) => ({ ...before, [field]: value }));
  const digits = (field: keyof Filter) => ({
    numeric: true,
    onChangeText: (text: string) => change(field, digitsIn(text)),
  });
  const cardField = {
    ...digits('card'),
    input: addCardSeprator(filter.card),
    placeholder: t('CardLessCash.card'),
  };

  function finish(found?: CardlessTicket[]) {
    if (!found) setFilter(noFilter);
    setOpen(false);
    onFilter(found);
  }

  return (
    <>
      <FloatIcon badgeCount={Number(isApplied)} disabled={disabled} onPress={() => setOpen(true)} />
      <FilterList
        isVisible={isOpen}
        applyFilterDisable={!Object.values(filter).some(Boolean)}
        applyFilter={() => finish(filterTickets(tickets, filter))}
        removeFilter={() => finish()}
        closeModal={() => setOpen(false)}
      >
        <View style={{ gap: 16, marginBottom: 28 }}>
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
            input={filter.mobile}
            placeholder={t('CardLessCash.mobileNumber')}
          />
          <FilterList.FilterPicker
            input={filter.status}
            placeholder={t('CardLessCash.status')}
            pickerTitleText={t('CardLessCash.status')}
            pickerList={typeChoices(tickets.map(({ ticketStatusDesc }) => ({ type: ticketStatusDesc })))}
            onChangeText={(status) => change('status', status)}
          />
          <FilterList.FilterTextInput
            {...digits('amount')}
            input={addAmountSeprator(filter.amount)}
            placeholder={t('CardLessCash.amount')}
          />
        </View>
      </FilterList>
    </>
  );
}
