/*
 * Lists the saved people, narrows them by the typed term and hands the pressed one to the callback
 * that came with the route. The rows come from the store, while `usePageLoad` runs the request and
 * reports its progress and failure. Somebody who isn't listed is added on a further page, which
 * gets the same callback and so can answer the opener itself.
 */
import type { DestinationPerson } from '@/api/answers/destinations';
import type { Contact } from '@/api/requestFields';
import { usePageLoad } from '@/commons/helpers/usePageLoad';
import { ListFooterComponent } from '@/commons/ktv/ListFooterComponent';
import { SearchPage } from '@/commons/ktv/SearchPage';
import { Pressable } from '@/commons/ui/Pressable';
import { cardShadowStyle } from '@/commons/ui/theme';
import { searchBy } from '@/domain/people/book/persons';
import { useTranslation } from '@/i18n';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import type { PageProps } from '@/state/navigation';
import { ContactDestinationsListItem } from './ContactDestinationsListItem';
import { getContactDestinationsList } from './contactActions';

/** A person who has just been added comes as they were typed. */
export type ContactChoice = { onSelect: (person: DestinationPerson | Contact) => void };

/**
 * One term is looked for in all four fields, so `0007` finds the person with 09120000007.
 */
const search = searchBy(({ name, family, mobileNumber, email }: DestinationPerson) => [
  name,
  family,
  mobileNumber,
  email,
]);

/** Picks a person of the destination book. */
export default function ContactDestinationsListScreen({
  navigation,
  route,
}: PageProps<'contactDestinationsList', ContactChoice>) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const onSelect = route.params?.onSelect;
  const data = useAppSelector((state) => state.contactDestinationsList.data);
  // The request changes `data` only when it succeeds, so until then the rows of an earlier visit
  // are still there.
  const { isLoading, failure, load, dialog } = usePageLoad(() => dispatch(getContactDestinationsList()));

  // Without a callback a press just closes the page.
  const choose = (person: DestinationPerson) => {
    onSelect?.(person);
    navigation.goBack();
  };

  // An empty list has two texts: with a term nothing matches it, without one nobody is saved. The
  // link that loads the list again is left out while a term is typed.
  return (
    <SearchPage
      title={t('ContactDestinationsListScreen.selectContact')}
      placeholder={t('ContactDestinationsListScreen.contact')}
      onBack={navigation.goBack}
      items={data}
      search={search}
      delay={0}
      isLoading={isLoading}
      failure={failure}
      emptyText={(term) => t(`TransferScreen.${term ? 'emptyFilterWarning' : 'emptyWarning'}`)}
      onAdd={() => navigation.navigate('addContactDestinationList', { onSelect })}
      renderItem={(person) => (
        <Pressable onPress={() => choose(person)}>
          <ContactDestinationsListItem item={person} />
        </Pressable>
      )}
      footer={(term) =>
        term ? undefined : (
          <ListFooterComponent
            text={t('TransferScreen.updateList')}
            loading={isLoading}
            onPress={load}
            style={cardShadowStyle}
          />
        )
      }
    >
      {dialog}
    </SearchPage>
  );
}
