import { StyleSheet } from 'react-native';
import { convertNumberToEnglish } from '../../../../bank/digits';
import { SearchPage } from '../../../../commons/ktv/SearchPage';
import { Picture } from '../../../../commons/ui/Picture';
import { Pressable } from '../../../../commons/ui/Pressable';
import { Row } from '../../../../commons/ui/Row';
import { Text } from '../../../../commons/ui/Text';
import { colors } from '../../../../commons/ui/theme';
import { useTranslation } from '../../../../i18n';
import { useAppSelector } from '../../../../state/hooks';
import type { PageProps } from '../../../../state/navigation';
import { type CounterPersonItem, selectCounterPeople } from '../people/dashboardPeopleSlice';

type Tag = CounterPersonItem & { owner: string };

function search(tags: Tag[], term: string) {
  const wanted = convertNumberToEnglish(term);
  return tags.filter(({ number, owner }) => number.includes(wanted) || owner.includes(wanted));
}

/** The toll tags of everybody in the counter's book. */
export default function TagSelector({
  navigation,
  route,
}: PageProps<'dashboardEtcTagSelector', { onSelect: (tag: Tag) => void }>) {
  const { t } = useTranslation();
  const tags = useAppSelector(selectCounterPeople).flatMap(({ name, family, etcList }) =>
    etcList.map((tag) => ({ ...tag, owner: `${name} ${family}` })),
  );

  function choose(tag: Tag) {
    // The page takes presses while it slides away.
    if (!navigation.isFocused()) return;
    route.params?.onSelect?.(tag);
    navigation.goBack();
  }

  return (
    <SearchPage
      title={t('ETC.selectEtcTag')}
      onBack={navigation.goBack}
      items={tags}
      search={search}
      delay={0}
      emptyText={(term) => t(term ? 'Loan.emptyFilterWarning' : 'Loan.emptyWarning')}
      renderItem={(tag) => <ETCItem {...tag} onPress={() => choose(tag)} />}
    />
  );
}

const ETCItem = ({ owner, number, onPress }: Tag & { onPress: () => void }) => (
  <Pressable onPress={onPress}>
    <Row style={styles.item}>
      <Picture name="account" size={20} color={colors.grayZambezi} />
      <Text color={colors.grayText} numberOfLines={1} style={{ flex: 1 }}>
        {owner}
      </Text>
      <Text weight="Bold" color={colors.blueDark}>
        {number}
      </Text>
      <Picture name="etc_tag" size={20} color={colors.orangeTheme} />
    </Row>
  </Pressable>
);

const styles = StyleSheet.create({
  item: {
    minHeight: 56,
    paddingHorizontal: 12,
    gap: 8,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: colors.grayLightBorder,
    backgroundColor: colors.white,
  },
});
