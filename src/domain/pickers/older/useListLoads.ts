import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { isSmsi } from '@/api/channel';
import { useTelling } from '@/commons/ktv/useTelling';
import { useCustomer } from '@/domain/asking/useCustomer';
import { useTranslation } from '@/i18n';
import { textOf } from '@/state/askBank';
import { useAppDispatch } from '@/state/hooks';
import type { AppThunk } from '@/store';

export type Load = () => AppThunk<Promise<unknown>>;

/** How the load of one list stands. */
export type Loading = { isLoading: boolean; failure?: string; reload: () => void };

/** The loads of a picker's lists, with the one dialog that tells a failure of what was pressed. */
export function useListLoads(loads: Load[], { atOpening = true } = {}) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const customer = useCustomer();
  const [states, setStates] = useState<Omit<Loading, 'reload'>[]>(
    loads.map(() => ({ isLoading: atOpening })),
  );
  const { tell, dialog } = useTelling();

  const mark = (places: number[], state: (typeof states)[number]) =>
    setStates((former) => former.map((other, place) => (places.includes(place) ? state : other)));

  /** Counts the openings: the customer's coming is one too, and what was asked before it belongs to nobody. */
  const opening = useRef(0);

  /** One after the other; a failure stands for those that were still to come, too. It gives its text. */
  async function run(places: number[]) {
    const own = opening.current;
    mark(places, { isLoading: true });
    void customer.find();
    for (const [step, place] of places.entries())
      try {
        await dispatch(loads[place]());
        if (own !== opening.current) return undefined;
        mark([place], { isLoading: false });
      } catch (error) {
        const failure = textOf(error);
        if (own !== opening.current) return undefined;
        mark(places.slice(step), { isLoading: false, failure });
        return failure;
      }
    return undefined;
  }

  const open = useEffectEvent(async () => {
    opening.current += 1;
    const all = [...loads.keys()];
    if (await isSmsi()) mark(all, { isLoading: false, failure: t('main.connectionError') });
    else await run(all);
  });
  useEffect(() => {
    if (atOpening || customer.hasCome) void open();
  }, [atOpening, customer.hasCome]);

  return {
    lists: states.map(
      (state, place): Loading => ({
        ...customer.standingOf(state),
        reload: () => void run([place]).then(tell),
      }),
    ),
    tell,
    dialog,
  };
}
