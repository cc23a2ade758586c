import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { isSmsi } from '@/api/channel';
import { useTelling } from '@/commons/ktv/useTelling';
import { useOtherOwner } from '@/domain/asking/useOtherOwner';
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
  const [states, setStates] = useState<Omit<Loading, 'reload'>[]>(
    loads.map(() => ({ isLoading: atOpening })),
  );
  const { tell, dialog } = useTelling();

  const mark = (own: number, state: (typeof states)[number]) =>
    setStates((former) => former.map((other, place) => (place === own ? state : other)));

  /** Counts the openings. Another owner is one too: what was asked before belongs to the former. */
  const opening = useRef(0);

  /** Gives the text of a failure. */
  async function run(place: number) {
    const own = opening.current;
    mark(place, { isLoading: true });
    const failure = await dispatch(loads[place]()).then(() => undefined, textOf);
    if (own !== opening.current) return undefined;
    mark(place, { isLoading: false, failure });
    return failure;
  }

  const open = useEffectEvent(async () => {
    opening.current += 1;
    const isOffline = await isSmsi();
    for (const place of loads.keys())
      if (isOffline) mark(place, { isLoading: false, failure: t('main.connectionError') });
      else void run(place);
  });
  useEffect(() => {
    if (atOpening) void open();
  }, [atOpening]);
  useOtherOwner(open);

  return {
    lists: states.map(
      (state, place): Loading => ({
        ...state,
        reload: () => void run(place).then(tell),
      }),
    ),
    tell,
    dialog,
  };
}
