import { useState } from 'react';
import type { PinStatus } from '@/commons/ktv/PinRequest';
import { useAsking } from '@/commons/ktv/useAsking';
import { resumeSmsCodeRetriever } from '@/domain/pin/smsCodes';
import { useAppDispatch } from '@/state/hooks';
import { useAppNavigation } from '@/state/navigation';
import { catchUp } from '../account/unsaved';
import { findTransactionCode } from '../openAccountActions';
import { useSmsCode } from '../pieces/useSmsCode';
import { clearOpenAccount } from '../stepActions';

/** Finds an earlier opening, and proves by an SMS code that it is the applicant's. */
export function useResume(id: string, nationalCode: string) {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const asking = useAsking();
  const sms = useSmsCode(10);
  const [status, setStatus] = useState<PinStatus>('init');
  const [isSheetOpen, setSheetOpen] = useState(false);

  function closeSheet() {
    setSheetOpen(false);
    sms.clear();
  }

  const confirm = (password: string) =>
    asking.run(async () => {
      await dispatch(findTransactionCode({ id, nationalCode, authNeeded: true, password })).finally(
        closeSheet,
      );
      await dispatch(catchUp());
      if (navigation.isFocused()) navigation.navigate('openAccoutModal');
    });

  const requestCode = () =>
    asking.run(async () => {
      sms.clear();
      setStatus('loading');
      dispatch(clearOpenAccount());
      try {
        await dispatch(findTransactionCode({ id, nationalCode, authNeeded: false, password: '' }));
      } catch (text) {
        setStatus('init');
        throw text;
      }
      setStatus(Date.now());
      setSheetOpen(true);
      sms.listen(resumeSmsCodeRetriever, confirm);
    });

  return {
    asking,
    sms,
    status,
    isSheetOpen,
    closeSheet,
    requestCode,
    confirm: () => confirm(sms.code),
    endWait: () => setStatus('init'),
  };
}
