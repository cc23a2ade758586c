/*
 * Lets one city be picked and hands it back through a callback in the route's params. The page
 * loads the provinces, reads them from the store, flattens them to one row for each city and
 * leaves the searching to SearchPage. A pick calls onSelect and then closes the page.
 */
import { StyleSheet } from 'react-native';
import type { Province } from '@/api/answers/openAccount';
import { holds } from '@/bank/digits';
import { usePageLoad } from '@/commons/helpers/usePageLoad';
import { ListFooterComponent } from '@/commons/ktv/ListFooterComponent';
import { SearchPage } from '@/commons/ktv/SearchPage';
import { Picture } from '@/commons/ui/Picture';
import { Pressable } from '@/commons/ui/Pressable';
import { Row } from '@/commons/ui/Row';
import { Text } from '@/commons/ui/Text';
import { cardShadowStyle, colors, fonts } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import type { PageProps } from '@/state/navigation';
import { getProvince } from '../openAccountActions';

/** The province's code and name, with one of its cities. */
export type CityChoice = { code: string; name: string; city: Province['cities'][number] };

type Props = PageProps<'provinceList', { header: string; onSelect: (choice: CityChoice) => void }>;

/**
 * Each city carries the code and name of its province: a province with two cities gives two rows,
 * and one whose cities are empty or null gives none.
 */
const choicesIn = (provinces: Province[]) =>
  provinces.flatMap(({ code, name, cities }) => (cities ?? []).map((city) => ({ code, name, city })));

/**
 * Only the city's name is searched, although the province stands beside it in the row.
 */
const byCity = (choices: CityChoice[], term: string) => choices.filter(({ city }) => holds(city.name, term));

export default function ProvinceList({ navigation, route }: Props) {
  const { t } = useTranslation();
  // The list of an earlier visit may still be here while a new one loads, which is why the rows
  // are held back until isLoading ends.
  const list = useAppSelector(({ provinceList }) => provinceList.list);
  const dispatch = useAppDispatch();
  const { isLoading, failure, load } = usePageLoad(() => dispatch(getProvince()));

  const choose = (choice: CityChoice) => {
    // Called before the page closes, so that the caller has the choice by the time it is in front
    // again.
    route.params?.onSelect?.(choice);
    navigation.goBack();
  };

  // Retrying is offered only when loading failed and the store holds no list. After a failed
  // reload the earlier cities can still be picked.
  return (
    <SearchPage
      title={route.params?.header ?? 'انتخاب شهر'}
      onBack={navigation.goBack}
      items={isLoading ? [] : choicesIn(list)}
      search={byCity}
      isExact
      isLoading={isLoading}
      failure={failure}
      renderItem={(choice) => <ProvinceItem choice={choice} onPress={() => choose(choice)} />}
      footer={
        failure && !list.length ? (
          <ListFooterComponent text={t('main.retry')} onPress={load} style={cardShadowStyle} />
        ) : undefined
      }
    />
  );
}

/**
 * The filter drops an empty name, so the spoken label has no stray comma; with both names it reads
 * the city, then the province.
 */
const ProvinceItem = ({ choice: { name, city }, onPress }: { choice: CityChoice; onPress: () => void }) => (
  <Pressable accessibilityLabel={[city.name, name].filter(Boolean).join('، ')} onPress={onPress}>
    <Row style={styles.card}>
      <Picture name="map-marker-outline" size={22} color={colors.orangeTheme} />
      <Text color={colors.grayText} align="start" style={{ flex: 1 }}>
        {city.name}
      </Text>
      <Text size={fonts.smallFont} color={colors.orangeTheme}>
        {name}
      </Text>
    </Row>
  </Pressable>
);

const styles = StyleSheet.create({
  card: { ...cardShadowStyle, padding: 12, gap: 8, borderRadius: 3, backgroundColor: colors.white },
});
