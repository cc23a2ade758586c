/*
 * Shows the widgets with which a customer picks dates, items, filters, menu entries and services.
 * Where a choice should be seen to take effect, the sample keeps it in its own state and passes it
 * back to the widget. Most of what lies over the screen is opened through `Opens`, whose `close`
 * is handed to the widget as the callback that ends it; `JalaliDatePicker` is opened through a ref
 * instead.
 */
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { FilterList as NewerFilterList } from '@/commons/components/FilterList';
import { KTVDatePicker } from '@/commons/components/KTVDatePicker';
import { DropDown } from '@/commons/ktv/DropDown';
import { DynamicPinGetMethodSelector } from '@/commons/ktv/DynamicPinGetMethodSelector';
import { DynmaicPinGetMethodPicker } from '@/commons/ktv/DynmaicPinGetMethodPicker';
import { FilterList } from '@/commons/ktv/FilterList';
import { ItemSelector } from '@/commons/ktv/ItemSelector';
import { JalaliDatePicker, type JalaliDatePickerRef } from '@/commons/ktv/JalaliDatePicker';
import { KTVCheckBox } from '@/commons/ktv/KTVCheckBox';
import { Picker } from '@/commons/ktv/Picker';
import { ServicesModal } from '@/commons/ktv/ServicesModal';
import { Pressable } from '@/commons/ui/Pressable';
import { Row } from '@/commons/ui/Row';
import { Text } from '@/commons/ui/Text';
import { colors } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';
import { Opens, type Samples, State } from '../samples';

/**
 * Objects rather than bare strings, because `ItemSelector` is told below to search in the field
 * `number`.
 */
const accounts = ['0100200300401', '0100200300402', '0211889077406', '0302998877101'].map((number) => ({
  number,
}));

/**
 * `Opens` can't drive this picker, which is opened by a call and not by a property. The button is
 * therefore built here, with the same `testID`, so that the gallery script presses it too.
 */
function Dates({ type, range }: { type: string; range: object }) {
  // Null until the picker is mounted, hence the `?.` in the press.
  const picker = useRef<JalaliDatePickerRef>(null);
  // Empty until a date is confirmed, so the button at first shows the type alone and afterwards
  // the type with the date.
  const [chosen, setChosen] = useState('');
  return (
    <>
      <Pressable testID="opens" onPress={() => picker.current?.showPicker()} style={{ paddingVertical: 8 }}>
        <Text weight="Bold" color="#00629b">
          {type} {chosen}
        </Text>
      </Pressable>
      <JalaliDatePicker
        ref={picker}
        type={type}
        onConfirm={(date) => setChosen(date.toString())}
        {...range}
      />
    </>
  );
}

export const samples: Samples = {
  KTVDatePicker: () => {
    const { t } = useTranslation();
    // An edge case on purpose: the twelfth month has a 30th day only in leap years, and 1403 is
    // one.
    const [date, setDate] = useState('1403/12/30');
    // The first opener bears the chosen date as its name, so a new choice shows on the button. The
    // second passes no date, years or `onSubmit`, and so shows what the picker does by itself with
    // `isToday`.
    return (
      <View>
        <Opens name={date}>
          {(isOpen, close) => (
            <KTVDatePicker
              isOpen={isOpen}
              onCancel={close}
              onSubmit={setDate}
              selectedDate={date}
              title={t('dashboard.cheque.dueDate')}
              startYear={1390}
              endYear={1500}
            />
          )}
        </Opens>
        <Opens name="isToday">
          {(isOpen, close) => (
            <KTVDatePicker isOpen={isOpen} onCancel={close} isToday title={t('dashboard.cheque.dueDate')} />
          )}
        </Opens>
      </View>
    );
  },
  // Each calendar starts on a day that is easy to get wrong: 1403/06/31 is the last day of the
  // last month with 31 days, and 2024/2/29 exists only because 2024 is a leap year. The ranges
  // differ in form as well: the first is a starting day with a count of years, the second a pair
  // of days.
  JalaliDatePicker: () => (
    <View>
      <Dates type="jalali" range={{ minDate: '1402/3/5', yearCount: 10, selectedDate: '1403/06/31' }} />
      <Dates
        type="Gregorian"
        range={{ minDate: '2024/2/1', maxDate: '2026/2/11', selectedDate: '2024/2/29' }}
      />
    </View>
  ),
  // `full` switches search and multiple choice together, so the two openers show the plainest and
  // the fullest form. A mixture of the two isn't on display.
  ItemSelector: () => {
    const { t } = useTranslation();
    return (
      <View>
        {[false, true].map((full) => (
          <Opens key={String(full)} name={full ? 'searchable, multiSelect' : 'ItemSelector'}>
            {(popup, close) => (
              <ItemSelector
                data={accounts}
                header={t('ChequeScreen.selectAccount')}
                multiSelect={full}
                onDismiss={close}
                popup={popup}
                renderItem={({ number }) => (
                  <Text align="center" style={{ padding: 12 }}>
                    {number}
                  </Text>
                )}
                searchable={full}
                searchableFields={['number']}
              />
            )}
          </Opens>
        ))}
      </View>
    );
  },
  'FilterList, older kit': () => {
    const { t } = useTranslation();
    // Filled from the start, so that the card filter opens with a term in place; the other two
    // kinds are given an empty one.
    const [number, setNumber] = useState('603799');
    // Held above the three openers, so a type chosen in one filter is still set when another is
    // opened.
    const [type, setType] = useState('');
    return (
      <View>
        {(['card', 'account', 'cheque'] as const).map((kind) => (
          <Opens key={kind} name={kind}>
            {(isOpen, close) => (
              <FilterList
                isVisible={isOpen}
                type={kind}
                itemNumberTerm={kind === 'card' ? number : ''}
                itemTypeTerm={type}
                itemTypeList={[t('Cartable.all'), t('common.account'), t('common.date')]}
                changeItemNumberTerm={setNumber}
                changeItemTypeTerm={setType}
                applyFilter={close}
                removeFilter={close}
                closeModal={close}
              />
            )}
          </Opens>
        ))}
      </View>
    );
  },
  'FilterList, newer kit': () => {
    // In this kit the fields are children of the filter, so the caller decides which appear. The
    // first picker shows the chosen `state`, while the second has an empty list, the case in which
    // there is nothing to choose from.
    const { t } = useTranslation();
    const [state, setState] = useState('');
    return (
      <Opens name="FilterList">
        {(isOpen, close) => (
          <NewerFilterList isVisible={isOpen} applyFilter={close} removeFilter={close} closeModal={close}>
            <NewerFilterList.FilterPicker
              input={state}
              onChangeText={setState}
              pickerList={[t('common.all'), t('common.date'), t('common.account')]}
              placeholder={t('Cartable.state')}
            />
            <NewerFilterList.FilterPicker
              pickerList={[]}
              onChangeText={setState}
              placeholder={t('Cartable.filterTransactionType')}
            />
            <NewerFilterList.FilterTextInput numeric placeholder={t('Reprint.referenceNumber')} />
          </NewerFilterList>
        )}
      </Opens>
    );
  },
  DropDown: () => {
    const { t } = useTranslation();
    // The same three entries serve all the menus below, so that these differ only in their own
    // properties.
    const data = [t('common.edit'), t('main.delete'), t('common.options')].map((title) => ({
      title,
      // Does nothing, since only the look and the opening of the menu matter here.
      onPress: () => {},
    }));
    // Spread across the row, so that a menu can be seen opening at either edge of the screen as
    // well as in the middle.
    return (
      <Row style={{ justifyContent: 'space-between' }}>
        <DropDown icon="more" data={data} />
        <DropDown data={data} disable iconColor={colors.grayDark} />
        <DropDown data={data} revert />
      </Row>
    );
  },
  Picker: () => {
    const { t } = useTranslation();
    // Three cases: a placeholder alone, a value given as `input`, and a disabled picker. The
    // presses do nothing, because here no list belongs to them.
    return (
      <View style={{ gap: 8 }}>
        <Picker onPress={() => {}} placeholder={t('Voucher.selectOperator')} />
        <Picker onPress={() => {}} placeholder={t('common.card')} input="6037991112345678" />
        <State name="disabled">
          <Picker disabled onPress={() => {}} placeholder={t('Voucher.selectOperator')} />
        </State>
      </View>
    );
  },
  // The picker stands on the page whether or not the selector is open; only the selector follows
  // `isOpen`.
  DynmaicPinGetMethodPicker: () => (
    <Opens name="DynamicPinGetMethodSelector">
      {(isOpen, close) => (
        <>
          <DynmaicPinGetMethodPicker onPress={close} input={{ name: 'SMS' }} />
          <DynamicPinGetMethodSelector isVisible={isOpen} onDismiss={close} />
        </>
      )}
    </Opens>
  ),
  ServicesModal: () => {
    const { t } = useTranslation();
    // `as const` keeps the exact keys as types, so that `t` can check them; as plain strings they
    // would lose that.
    const names = ['listItem.balance', 'listItem.factor', 'listItem.bill'] as const;
    // Each key serves as both identity and text: 'listItem.bill' becomes an enabled service with
    // that key and its translation as the name.
    const services = names.map((key) => ({ key, name: t(key), isEnabled: true }));
    return (
      <Opens name="ServicesModal">
        {(isOpen, close) => (
          <ServicesModal isModalVisible={isOpen} services={services} onCloseModal={close} />
        )}
      </Opens>
    );
  },
  KTVCheckBox: () => {
    const { t } = useTranslation();
    // `toggle` is the state setter itself, so the new value is whatever the box passes to it. The
    // second box gets neither property and shows the widget's own defaults.
    const [isChecked, toggle] = useState(true);
    return (
      <View style={{ gap: 8, alignItems: 'center' }}>
        <KTVCheckBox text={t('CardsListScreen.selectAll')} isChecked={isChecked} toggle={toggle} />
        <KTVCheckBox text={t('CardsListScreen.selectAll')} />
      </View>
    );
  },
};
