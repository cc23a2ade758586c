import { useEffect, useState } from 'react';
import { useTranslation } from '@/i18n';
import { useAppDispatch } from '@/state/hooks';
import { clearForm, getSavedBillList } from './billActions';

type BillTab = 'MCI' | 'CityServices';

/** Which tab shows. While the page is open, the saved bills are at hand for their titles. */
export function useBill(byVoice: boolean) {
  const { byLanguage } = useTranslation();
  const dispatch = useAppDispatch();
  // The assistant fills the city form only.
  const [tab, setTab] = useState<BillTab>(byVoice ? 'CityServices' : byLanguage('MCI', 'CityServices'));

  useEffect(() => {
    dispatch(getSavedBillList());
    return () => void dispatch(clearForm());
  }, [dispatch]);

  return { tab, setTab };
}
