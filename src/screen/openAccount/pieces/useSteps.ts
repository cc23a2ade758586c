import { CommonActions, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import type { StepRoute } from '@/domain/opening/openAccountSlice';

const OVERVIEW = 'openAccountStep';

/** The ways out of a step's page. One that has closed goes nowhere, however late its answer or timer comes. */
export function useSteps() {
  const navigation = useNavigation();
  const { key } = useRoute();
  const isMounted = useRef(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
      clearTimeout(timer.current);
    };
  }, []);

  // A page that slides out is still mounted.
  const isOpen = () =>
    isMounted.current && Boolean(navigation.getState()?.routes.some((route) => route.key === key));

  /** Only the overview stays, so no way back leads into a step that is done. */
  function leave(...above: { name: StepRoute }[]) {
    if (!isOpen()) return;
    navigation.dispatch((state) => {
      const overview = state.routes.find(({ name }) => name === OVERVIEW) ?? { name: OVERVIEW };
      return CommonActions.reset({ ...state, index: above.length, routes: [overview, ...above] as never });
    });
  }

  return {
    isOpen,
    toOverview: () => leave(),
    /** `delay` is in milliseconds. */
    goOn(name: StepRoute, delay = 0) {
      clearTimeout(timer.current);
      if (delay) timer.current = setTimeout(() => leave({ name }), delay);
      else leave({ name });
    },
  };
}
