import { useEffect, useEffectEvent, useRef } from 'react';
import { isSmsi } from '@/api/channel';
import { usePageLoad } from '@/commons/helpers/usePageLoad';
import { useTranslation } from '@/i18n';
import { useCustomer } from './useCustomer';

/**
 * `usePageLoad` for a list of the customer's. An offline Android phone doesn't ask for it as its page opens: it then
 * says that there is no connection.
 */
export function useOpeningLoad(ask: () => Promise<string | undefined>, isThere = false) {
  const { t } = useTranslation();
  const customer = useCustomer();
  const isOpening = useRef(true);
  const loading = usePageLoad(async () => {
    const isOffline = isOpening.current && (await isSmsi());
    isOpening.current = false;
    if (isOffline) return t('main.connectionError');
    void customer.find();
    return ask();
  }, isThere);

  const loadAgain = useEffectEvent(loading.reload);
  useEffect(() => {
    if (customer.hasCome) loadAgain();
  }, [customer.hasCome]);

  return { ...loading, ...customer.standingOf(loading) };
}
