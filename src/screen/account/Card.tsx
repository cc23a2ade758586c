/*
 * Hands the cards in the `card` slice, with their loading flag and load error, to the shared
 * RecordsTab, together with the action that loads them and the card services. The page decides
 * little beyond that; its one handler answers the refresh button.
 */
import { cardActions } from '@/domain/records/cardSlice';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import type { PageProps } from '@/state/navigation';
import { dashboard2Actions } from '@/state/slices/dashboard2';
import { cardReplicaActions } from './cardService/cardReplicaSlice';
import { RecordsTab } from './RecordsTab';
import { cardServices, DeletedFromCardOtherServices } from './serviceTiles';

const CardTransfersKeys = ['Card_ShetabTransfer', 'Card_Transfer'];

export default function Card({ navigation }: PageProps<'cardListScreen'>) {
  const dispatch = useAppDispatch();
  const { userCards, loading, listError } = useAppSelector(({ card }) => card);

  // Two dispatches: the replica reasons are asked for with an empty list, and the user info sync
  // is limited to 'card'.
  const handleRefreshCardList = () => {
    dispatch(cardReplicaActions.handleReplicaReasons([], { sagas: true }));
    dispatch(dashboard2Actions.syncUserInfo('card'));
  };

  return (
    <RecordsTab
      kind="card"
      navigation={navigation}
      records={userCards}
      loading={loading}
      listError={listError}
      load={cardActions.setUserCards}
      refresh={handleRefreshCardList}
      services={cardServices}
      hiddenServices={DeletedFromCardOtherServices}
      transfers={CardTransfersKeys}
    />
  );
}
