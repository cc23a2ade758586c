import { useEffect, useLayoutEffect, useState } from 'react';
import { momentaryPins } from '@/api/momentaryPins';
import { usePageLoad } from '@/commons/helpers/usePageLoad';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { useBackgroundLogout } from '@/state/useBackgroundLogout';
import { useLogoutEvent } from '@/state/useLogoutEvent';
import { plainStorage } from '@/storage';
import { fixCardList, getPublicServices, selectCard } from '../dashboardActions';
import { rowOf } from './serviceTiles';

/**
 * While the page exists, the counter closes after 200 seconds in the background, and at a 401 answer. No token's code
 * that was taken there is renewed after it.
 */
export function useCounterGuard() {
  useLogoutEvent();
  useBackgroundLogout({ duration: 200_000, textKey: 'Dashboard.pleaseLoginAgain' });
  useEffect(() => momentaryPins.clear, []);
}

export function useCardServices() {
  const dispatch = useAppDispatch();
  const dashboard = useAppSelector((state) => state.dashboard);
  const { cardList, position, publicServices } = dashboard;
  const inView: string | undefined = cardList[position]?.cardNumber;

  useLayoutEffect(() => {
    dispatch(selectCard(0));
    dispatch(fixCardList());
    plainStorage.setItem('isNotFirstTimeOpenDashboard', true).catch(() => {});
  }, [dispatch]);
  const loading = usePageLoad(() => dispatch(getPublicServices()));

  // Opening an account needs no card, so its tile follows no swipe: only a card that comes or goes.
  const [decisive, setDecisive] = useState({ count: cardList.length, card: cardList.at(0)?.cardNumber });
  if (decisive.count !== cardList.length)
    setDecisive({ count: cardList.length, card: inView ?? decisive.card });

  return {
    ...dashboard,
    loading,
    offer: {
      services: rowOf(publicServices, inView)?.services ?? [],
      openAccountDisabled: rowOf(publicServices, decisive.card)?.openAccountDisabled === true,
    },
  };
}
