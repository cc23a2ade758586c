import { PeoplePage } from '@/domain/people/book/PeoplePage';
import { useAppSelector } from '@/state/hooks';
import type { PageProps } from '@/state/navigation';
import { type CounterPerson, selectCounterPeople } from './dashboardPeopleSlice';

type Props = PageProps<'dashboardPeopleDestList', { onSelect: (person: CounterPerson) => void }>;

/** Picks a person of the counter's book, or a new one. */
export default function PeopleDestList({ navigation, route }: Props) {
  const people = useAppSelector(selectCounterPeople);

  function choose(person: CounterPerson) {
    // The page takes presses while it slides away.
    if (!navigation.isFocused()) return;
    route.params?.onSelect?.(person);
    navigation.goBack();
  }

  return (
    <PeoplePage
      people={people}
      onChoose={choose}
      onAdd={() => navigation.navigate('dashboardAddPeopleToDestinationList', { onSelect: choose })}
    />
  );
}
