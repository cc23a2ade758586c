import { useState } from 'react';
import { View } from 'react-native';
import { digitsIn } from '../../../bank/digits';
import { FilterList } from '../../../commons/components/FilterList';
import { FloatIcon } from '../../../commons/ktv/FloatIcon';
import { useTranslation } from '../../../i18n';
import { useAppSelector } from '../../../state/hooks';
import { amountText } from '../useOffer';
import { type Criteria, type Entry, noCriteria } from './filterOrders';

type Props = {
  criteria: Criteria;
  onChange: (criteria: Criteria) => void;
  isActive: boolean;
  setActive: (isActive: boolean) => void;
};

/** The floating filter button with its sheet. */
export function OrderFilter({ criteria, onChange, isActive, setActive }: Props) {
  const { t } = useTranslation();
  const { amounts, imageCategories } = useAppSelector(({ gift }) => gift);
  const [isOpen, setOpen] = useState(false);

  function picker(field: 'amount' | 'occasion' | 'status', title: string, choices: Entry[]) {
    const all = { title: t('Cartable.all') };
    const entries = [all, ...choices];
    return (
      <FilterList.FilterPicker
        input={criteria[field]?.title}
        placeholder={title}
        pickerTitleText={title}
        pickerList={entries.map((entry) => entry.title)}
        onChangeText={(text) =>
          onChange({ ...criteria, [field]: entries.find((entry) => entry.title === text) ?? all })
        }
      />
    );
  }

  function finish(isApplied: boolean) {
    if (!isApplied) onChange(noCriteria);
    setActive(isApplied);
    setOpen(false);
  }

  return (
    <>
      <FloatIcon badgeCount={Number(isActive)} onPress={() => setOpen(true)} />
      <FilterList
        isVisible={isOpen}
        applyFilterDisable={!Object.values(criteria).some(Boolean)}
        applyFilter={() => finish(true)}
        removeFilter={() => finish(false)}
        closeModal={() => setOpen(false)}
      >
        <View style={{ gap: 16, marginBottom: 28 }}>
          <FilterList.FilterTextInput
            numeric
            maxLength={16}
            input={criteria.pan}
            placeholder={t('GiftCard.cardNumber')}
            onChangeText={(text) => onChange({ ...criteria, pan: digitsIn(text) })}
          />
          {picker(
            'amount',
            t('GiftCard.cardBudget'),
            amounts.map(({ id, amount }) => ({ key: id, title: amountText(amount) ?? '' })),
          )}
          <FilterList.FilterTextInput
            input={criteria.text}
            placeholder={t('GiftCard.cardDesc')}
            onChangeText={(text) => onChange({ ...criteria, text })}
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
        </View>
      </FilterList>
    </>
  );
}
