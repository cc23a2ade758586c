import { useState } from 'react';
import type { DestinationPerson } from '@/api/answers/destinations';
import type { Contact } from '@/api/requestFields';
import { useOnOpen } from '@/commons/helpers/useOnOpen';
import { ListFooterComponent } from '@/commons/ktv/ListFooterComponent';
import { SearchPage } from '@/commons/ktv/SearchPage';
import { Pressable } from '@/commons/ui/Pressable';
import { cardShadowStyle } from '@/commons/ui/theme';
import { PageFailure } from '@/domain/asking/PageFailure';
import { searchBy } from '@/domain/people/book/persons';
import { useTranslation } from '@/i18n';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { useReloadInDoubt } from '@/state/inDoubt';
import type { PageProps } from '@/state/navigation';
import { ContactDestinationsListItem } from './ContactDestinationsListItem';
import { getContactDestinationsList } from './contactActions';

/** A person who has just been added comes as they were typed. */
export type ContactChoice = { onSelect: (person: DestinationPerson | Contact) => void };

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
  const { data, getContactListLoading, serverError } = useAppSelector(
    (state) => state.contactDestinationsList,
  );
  const [hasFailed, setFailed] = useState(false);

  const load = async () => setFailed(Boolean(await dispatch(getContactDestinationsList())));
  useOnOpen(load);
  useReloadInDoubt(load);

  const choose = (person: DestinationPerson) => {
    onSelect?.(person);
    navigation.goBack();
  };

  return (
    <SearchPage
      title={t('ContactDestinationsListScreen.selectContact')}
      placeholder={t('ContactDestinationsListScreen.contact')}
      onBack={navigation.goBack}
      items={data}
      search={search}
      delay={0}
      isLoading={getContactListLoading}
      failure={serverError ?? undefined}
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
            loading={getContactListLoading}
            onPress={load}
            style={cardShadowStyle}
          />
        )
      }
    >
      <PageFailure text={hasFailed && serverError} onDismiss={() => setFailed(false)} />
    </SearchPage>
  );
}
