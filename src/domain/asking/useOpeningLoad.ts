import { useRef } from 'react';
import { isSmsi } from '@/api/channel';
import { usePageLoad } from '@/commons/helpers/usePageLoad';
import { useTranslation } from '@/i18n';
import { useOtherOwner } from './useOtherOwner';

/**
 * `usePageLoad` for a list of the customer's. An offline Android phone doesn't ask for it as its page opens: it then
 * says that there is no connection.
 */
export function useOpeningLoad(ask: () => Promise<string | undefined>, isThere = false) {
  const { t } = useTranslation();
  const isOpening = useRef(true);
  const loading = usePageLoad(async () => {
    const isOffline = isOpening.current && (await isSmsi());
    isOpening.current = false;
    if (isOffline) return t('main.connectionError');
    return ask();
  }, isThere);

  useOtherOwner(loading.reload);

  return loading;
}
