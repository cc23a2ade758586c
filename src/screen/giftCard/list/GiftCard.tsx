/*
 * Lists the ordered gift cards and leads to sending one, renewing its PIN or ordering another.
 * useOrders supplies the orders with their loading state, and useFilter holds the criteria that
 * OrderFilter edits and filterOrders applies. The mode from the route goes along to each next
 * page, so the later requests use the same client.
 */
import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useFilter } from '@/commons/helpers/useFilter';
import { BackHeader } from '@/commons/ktv/BackHeader';
import { EmptyComponent, LoadFailure } from '@/commons/ktv/EmptyComponent';
import { FloatIcon } from '@/commons/ktv/FloatIcon';
import { KTVButton } from '@/commons/ktv/KTVButton';
import { Screen } from '@/commons/ktv/Screen';
import { Spinner } from '@/commons/ui/Spinner';
import { colors } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import type { PageProps } from '@/state/navigation';
import { emptySourceCard, type Mode } from '../giftCardActions';
import { useOffer } from '../useOffer';
import { filterOrders, noCriteria } from './filterOrders';
import { OrderFilter } from './OrderFilter';
import { OrderRow } from './OrderRow';
import { useOrders } from './useOrders';

/** The gift cards that the customer has ordered. */
export default function GiftCard({ navigation, route }: PageProps<'giftCardList', { type: Mode }>) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const type = route.params?.type;
  const { orders, isLoading, failure, load } = useOrders(type);
  // Finds the picture for an order's frame id, so the sending page receives it ready.
  const { frameOf } = useOffer();
  // The filter needs the frames as well: an occasion is a category, which stands on the frame,
  // while an order refers to its frame by id.
  const frames = useAppSelector(({ gift }) => gift.images);
  // The id of the one open row, undefined while all are closed. Opening another closes the first,
  // and as it is an id and not a position, filtering can't open the wrong row.
  const [expanded, setExpanded] = useState<number>();
  const filter = useFilter(noCriteria);

  // The failure is tested before the orders, because a failed load leaves them empty and would
  // otherwise read as having none. For the PIN page type is 'card', and the mode travels as from
  // instead.
  return (
    <Screen>
      <BackHeader title={t('GiftCard.virtualGiftCard')} onBack={navigation.goBack} />
      {isLoading ? (
        <Spinner style={styles.middle} />
      ) : failure ? (
        <View style={styles.middle}>
          <LoadFailure text={failure} />
          <KTVButton buttonText={t('main.retry')} color={colors.blue} onPress={load} />
        </View>
      ) : orders.length ? (
        <FlatList
          // Once it is applied, the filter follows its fields at once.
          data={filter.isApplied ? filterOrders(orders, filter.draft, frames) : orders}
          keyExtractor={({ id }) => String(id)}
          contentContainerStyle={styles.list}
          renderItem={({ item }) => (
            <OrderRow
              order={item}
              isOpen={item.id === expanded}
              onOpen={() => setExpanded(item.id)}
              onSend={() =>
                navigation.navigate('giftCardBeforeSend', {
                  type,
                  item,
                  cardUri: frameOf(item.giftCardProfileImageId),
                })
              }
              onSetPin={() => navigation.navigate('giftCardPassword', { type: 'card', from: type, item })}
            />
          )}
        />
      ) : (
        <EmptyComponent text={t('GiftCard.emptyList')} />
      )}
      <FloatIcon
        icon="plus"
        position="right"
        onPress={() => {
          // Must come before the new order starts, or a card picked for an earlier payment would
          // still be selected. At the counter it changes nothing.
          dispatch(emptySourceCard(type));
          navigation.navigate('giftCardChoosingFrame', { type });
        }}
      />
      <FloatIcon badgeCount={filter.isApplied ? 1 : 0} onPress={filter.open} />
      <OrderFilter filter={filter} />
    </Screen>
  );
}

const styles = StyleSheet.create({
  middle: { flex: 1, justifyContent: 'center', padding: 40, gap: 20 },
  // Ends above the floating buttons.
  list: { paddingTop: 16, paddingBottom: 80, gap: 16 },
});
