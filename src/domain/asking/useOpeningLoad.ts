import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { isSmsi } from '@/api/channel';
import { usePageLoad } from '@/commons/helpers/usePageLoad';
import { useTranslation } from '@/i18n';
import { useAppSelector } from '@/state/hooks';
import { selectUid } from '@/state/selectors';

/**
 * `usePageLoad` for a list that an offline Android phone shall not ask for as its page opens: it then says that
 * there is no connection.
 */
export function useOpeningLoad(ask: () => Promise<string | undefined>, isThere = false) {
  const { t } = useTranslation();
  const isOpening = useRef(true);
  const loading = usePageLoad(async () => {
    const isOffline = isOpening.current && (await isSmsi());
    isOpening.current = false;
    return isOffline ? t('main.connectionError') : ask();
  }, isThere);

  // What was loaded before the bank has told who the customer is belongs to nobody.
  const isKnown = useAppSelector((state) => Boolean(selectUid(state)));
  const [wasKnown] = useState(isKnown);
  const loadAgain = useEffectEvent(loading.reload);
  useEffect(() => {
    if (isKnown && !wasKnown) loadAgain();
  }, [isKnown, wasKnown]);

  return loading;
}
