/*
 * Shows the customer's saved people in a searchable list and hands the chosen one to the page that
 * opened it. The people live in the store: the opening load dispatches `getPeopleInfoList`, the
 * selector reads the list, and the footer repeats the same load on demand. The result travels back
 * through the `onSelect` callback in the route's params, after which the page closes.
 */
import { StyleSheet } from 'react-native';
import type { MobilePerson } from '@/api/answers/cardlessCash';
import { toFaDigit } from '@/bank/digits';
import { ListFooterComponent } from '@/commons/ktv/ListFooterComponent';
import { SearchPage } from '@/commons/ktv/SearchPage';
import { Picture } from '@/commons/ui/Picture';
import { Pressable } from '@/commons/ui/Pressable';
import { Row } from '@/commons/ui/Row';
import { Text } from '@/commons/ui/Text';
import { cardShadowStyle, colors } from '@/commons/ui/theme';
import { useOpeningLoad } from '@/domain/asking/useOpeningLoad';
import { useTranslation } from '@/i18n';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import type { PageProps } from '@/state/navigation';
import { fullName, searchBy } from './book/persons';
import { getPeopleInfoList } from './peopleInfoActions';

type Props = PageProps<'peopleInfoList', { onSelect: (person: MobilePerson) => void }>;

/**
 * Made once outside the component, so the search function keeps its identity between renders. It
 * matches on the full name and on the first number, the two texts that a row shows. Each person
 * must therefore have at least one entry in `items`.
 */
const search = searchBy((person: MobilePerson) => [fullName(person), person.items[0].value]);

/** Picks one of the customer's saved people, for their mobile number. */
export default function PeopleInfoList({ navigation, route }: Props) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const list = useAppSelector(({ peopleInfo }) => peopleInfo.list);
  // One hook serves both the first load and the footer's update, so they share the loading flag,
  // the failure and the dialog.
  const { isLoading, failure, load, dialog } = useOpeningLoad(() => dispatch(getPeopleInfoList()));

  // The callback runs before the page goes back, so the form below already has its number when it
  // is seen again. A page opened without `onSelect` just closes.
  const choose = (person: MobilePerson) => {
    route.params?.onSelect?.(person);
    navigation.goBack();
  };

  // The empty text depends on the search term: with a term it says that nothing matched, without
  // one that nobody is saved.
  return (
    <SearchPage
      title={t('PeopleInfo.chooseContact')}
      onBack={navigation.goBack}
      items={list}
      search={search}
      delay={0}
      isLoading={isLoading}
      failure={failure}
      emptyText={(term) => t(term ? 'PeopleInfo.emptyFilterWarning' : 'PeopleInfo.emptyWarning')}
      renderItem={(person) => (
        <ListItem
          name={fullName(person)}
          mobileNumber={person.items[0].value}
          onPress={() => choose(person)}
        />
      )}
      footer={
        <ListFooterComponent
          text={t('PeopleInfo.updateList')}
          loading={isLoading}
          onPress={load}
          style={cardShadowStyle}
        />
      }
    >
      {dialog}
    </SearchPage>
  );
}

type ItemProps = { name: string; mobileNumber: string; onPress: () => void };

const ListItem = ({ name, mobileNumber, onPress }: ItemProps) => (
  <Pressable onPress={onPress}>
    <Row style={styles.row}>
      <Picture name="account" size={20} color={colors.orangeTheme} />
      <Text numberOfLines={1} style={styles.name}>
        {name}
      </Text>
      <Text align="end" style={{ flexGrow: 1 }}>
        {toFaDigit(mobileNumber)}
      </Text>
      <Picture name="mobile" size={20} color={colors.orangeTheme} />
    </Row>
  </Pressable>
);

/**
 * A long name is cut at 55% of the row at most, which leaves the number its room.
 */
const styles = StyleSheet.create({
  row: {
    ...cardShadowStyle,
    height: 52,
    paddingHorizontal: 12,
    gap: 8,
    borderRadius: 3,
    backgroundColor: colors.white,
  },
  name: { maxWidth: '55%', flexShrink: 1 },
});
