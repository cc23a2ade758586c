/*
 * Checks that the reasons for replacing a card are loaded by the saga, and that a failed load ends
 * the waiting without losing them.
 */
import { waitFor } from '@testing-library/react-native';
import { bank, login, store } from '@/screen/testing';
import { cardReplicaActions } from './cardReplicaSlice';

/**
 * The saga lowers the two flags one after the other, so both are checked.
 */
const ended = () => {
  const { cardReplica, common } = store.getState();
  return !cardReplica.loading && !common.appLoading;
};

test('loads the reasons for replacing a card; a failure ends the waiting and keeps them', async () => {
  await login('direct');
  store.dispatch(cardReplicaActions.handleReplicaReasons([], { sagas: true }));
  await waitFor(() => expect(store.getState().cardReplica.reasons).not.toEqual([]));
  await waitFor(() => expect(ended()).toBe(true));
  const { reasons } = store.getState().cardReplica;

  bank.upsets.push({ kind: 'lost', path: 'RenewReplicaCard' });
  store.dispatch(cardReplicaActions.handleReplicaReasons([], { sagas: true }));
  // The upset leaves the list once a request has met it, which shows that the second load really
  // went out.
  await waitFor(() => expect(bank.upsets).toEqual([]));
  await waitFor(() => expect(ended()).toBe(true));
  // The very same array must remain, not just an equal one.
  expect(store.getState().cardReplica.reasons).toBe(reasons);
});
