/*
 * Flattens the people of the counter's book into one searchable list of tags and gives the pressed
 * one back to the page that opened it. The way back is the onSelect of the route. A person without
 * tags adds no row, and one with three adds three.
 */
import { SearchPage } from '@/commons/ktv/SearchPage';
import { TagRow } from '@/domain/payees/tags/TagRow';
import { fullName, searchBy } from '@/domain/people/book/persons';
import { useTranslation } from '@/i18n';
import { useAppSelector } from '@/state/hooks';
import type { PageProps } from '@/state/navigation';
import { type CounterPersonItem, selectCounterPeople } from '../people/dashboardPeopleSlice';

type Tag = CounterPersonItem & { owner: string; ownerId: number };

/**
 * Made once, outside the component, as it depends on no state. It offers the tag's number and the
 * owner's name to the search.
 */
const search = searchBy(({ number, owner }: Tag) => [number, owner]);

/** The toll tags of everybody in the counter's book. */
export default function TagSelector({
  navigation,
  route,
}: PageProps<'dashboardEtcTagSelector', { onSelect: (tag: Tag) => void }>) {
  const { t } = useTranslation();
  const tags = useAppSelector(selectCounterPeople).flatMap((person) =>
    person.etcList.map((tag) => ({ ...tag, owner: fullName(person), ownerId: person.id })),
  );

  function choose(tag: Tag) {
    // The page takes presses while it slides away.
    if (!navigation.isFocused()) return;
    // Runs before the page leaves, so the form already has the tag when it comes back into view.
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
      renderItem={(tag) => <TagRow {...tag} onPress={() => choose(tag)} />}
    />
  );
}
