import { Fragment, type ReactElement, type ReactNode } from 'react';
import { SearchPage } from '@/commons/ktv/SearchPage';
import { useTranslation } from '@/i18n';
import { useAppNavigation } from '@/state/navigation';
import { PeopleDestItem } from './PeopleDestItem';
import { fullName, type Person, searchPeople } from './persons';

type Props<Someone> = {
  people: Someone[];
  /** Shown while there is somebody in the book. */
  hint?: string;
  onChoose: (person: Someone) => void;
  onAdd: () => void;
  menuOf?: (person: Someone) => ReactNode;
  isLoading?: boolean;
  failure?: string;
  footer?: ReactElement;
  /** Dialogs. */
  children?: ReactNode;
};

/** The persons of a people book, to be searched, chosen and added to. */
export function PeoplePage<Someone extends Person & { id: number }>({
  people,
  hint,
  onChoose,
  menuOf,
  ...page
}: Props<Someone>) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  return (
    <SearchPage
      {...page}
      title={t('PeopleInfo.peopleInfoBook')}
      onBack={navigation.goBack}
      hint={people.length ? hint : undefined}
      items={people}
      search={searchPeople}
      delay={0}
      emptyText={() => t('PeopleInfo.thereIsNoRecordedPeople')}
      renderItem={(person) => (
        <PeopleDestItem
          name={fullName(person)}
          mobileNumber={person.mobileNumber}
          email={person.email}
          onPress={() => onChoose(person)}
          // An open menu closes when the book loads anew and its row gets another person.
          menu={<Fragment key={person.id}>{menuOf?.(person)}</Fragment>}
        />
      )}
    />
  );
}
