/*
 * Shows the carousel of saved cards and, below it, the service tiles for the card in view. A swipe
 * dispatches `selectCard`, the new position comes back through `useCardServices` together with a
 * fresh `offer`, and each tile asks its `isOn` whether that offer enables it. While
 * `publicServices` is empty, a loading footer with retry stands in for the tiles, under the
 * failure text if there is one.
 */
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { Carousel } from '@/commons/components/Carousel';
import { LoadFailure } from '@/commons/ktv/EmptyComponent';
import { ListFooterComponent } from '@/commons/ktv/ListFooterComponent';
import { ModalMessage } from '@/commons/ktv/ModalMessage';
import { useTranslation } from '@/i18n';
import { useScreenWidth } from '@/platform/screen';
import { useAppDispatch } from '@/state/hooks';
import { useAppNavigation } from '@/state/navigation';
import { deleteCard, selectCard } from '../dashboardActions';
import { AddCardButton, CardItem } from './CardItem';
import { DashboardItem, TileGrid } from './DashboardItem';
import { serviceTiles } from './serviceTiles';
import { useCardServices } from './useCardServices';

/** The saved cards, and under them what the card in view may do. */
export function CardServices() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  // `position` also counts the add button, which is the extra `undefined` at the end of the
  // carousel's data. With two cards, position 2 is that button: no card is in view,
  // `offer.services` is empty, and only the tile for opening an account can be enabled.
  const { cardList, position, publicServices, loading, offer } = useCardServices();
  // The number of the card whose deletion awaits an answer. Having a value is what opens the
  // dialog, so there is no separate flag to keep in step.
  const [toDelete, setToDelete] = useState<string>();

  const confirmDeletion = () => {
    if (toDelete) dispatch(deleteCard(toDelete));
    // Closes the dialog at once, without waiting for the dispatched deletion.
    setToDelete(undefined);
  };

  return (
    <>
      <ScrollView style={{ width: useScreenWidth() }}>
        <Carousel
          data={[...cardList, undefined]}
          index={position}
          setIndex={(index) => dispatch(selectCard(index))}
          renderItem={({ item }, alone) =>
            item ? (
              <CardItem
                card={item}
                deleteCard={() => setToDelete(item.cardNumber)}
                editCard={() => navigation.navigate('addNewDashboardCard', { item })}
              />
            ) : (
              <AddCardButton isLarge={alone} onPress={() => navigation.navigate('addNewDashboardCard')} />
            )
          }
        />
        {publicServices.length > 0 ? (
          <TileGrid>
            {serviceTiles.map(({ icon, text, isOn, open }) => (
              <DashboardItem
                key={text}
                icon={icon}
                text={t(text)}
                disabled={!isOn(offer)}
                onPress={() => open(navigation, dispatch)}
              />
            ))}
          </TileGrid>
        ) : (
          <>
            {loading.failure ? (
              <LoadFailure text={loading.failure} style={{ margin: 10, marginBottom: 0 }} />
            ) : null}
            <ListFooterComponent
              text={t('Dashboard.retry')}
              loading={loading.isLoading}
              onPress={loading.load}
            />
          </>
        )}
      </ScrollView>
      {loading.dialog}
      <ModalMessage
        type="confirm"
        isModalVisible={Boolean(toDelete)}
        message={t('TransferScreen.doYouConfirmToDeleteThisCard')}
        onPressYes={confirmDeletion}
        onPressNo={() => setToDelete(undefined)}
        onDismiss={() => setToDelete(undefined)}
      />
    </>
  );
}
