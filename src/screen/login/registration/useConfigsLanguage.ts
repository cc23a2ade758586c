import { useEffect, useRef } from 'react';
import { useTranslation } from '@/i18n';
import { useAppDispatch } from '@/state/hooks';
import { userActions } from '@/state/slices/user';

/** The bank names its ways to activate a phone in the language that it was asked in. */
export function useConfigsLanguage() {
  const dispatch = useAppDispatch();
  const { language } = useTranslation();
  const askedIn = useRef(language);
  useEffect(() => {
    if (askedIn.current === language) return;
    askedIn.current = language;
    dispatch(userActions.getProjectConfigs());
  }, [language, dispatch]);
}
