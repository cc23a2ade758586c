import { useRef } from 'react';
import { isSmsi } from '@/api/channel';
import { usePageLoad } from '@/commons/helpers/usePageLoad';
import { useTranslation } from '@/i18n';

/**
 * `usePageLoad` for a list that an offline Android phone shall not ask for as its page opens: it then says that
 * there is no connection.
 */
export function useOpeningLoad(ask: () => Promise<string | undefined>, isThere = false) {
  const { t } = useTranslation();
  const isOpening = useRef(true);
  return usePageLoad(async () => {
    const isOffline = isOpening.current && (await isSmsi());
    isOpening.current = false;
    return isOffline ? t('main.connectionError') : ask();
  }, isThere);
}
