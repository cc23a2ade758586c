import { useEffect, useState } from 'react';
import { FeedbackAlert } from '../commons/components/FeedbackAlert';
import { Toast } from '../commons/components/Toast';
import { Toast as OlderToast } from '../commons/ktv/Toast';
import type { UpdateDetails } from '../domain/update/appUpdate';
import { UpdateDialog } from '../domain/update/UpdateDialog';
import { useTranslation } from '../i18n';
import { AppLoading } from './AppLoading';
import type { Persistor } from './deferredStart';
import { SmsDialog } from './SmsDialog';

/** Whatever may lie over the pages, and the tasks that wait until these are on screen. */
export function Overlays({ persistor }: { persistor: Persistor }) {
  const { t } = useTranslation();
  const [updateDetails, setUpdateDetails] = useState<UpdateDetails>();

  useEffect(() => {
    import('./deferredStart').then(
      ({ runDeferredStartup }) => runDeferredStartup(persistor, setUpdateDetails),
      () => {},
    );
  }, [persistor]);

  return (
    <>
      <OlderToast />
      <FeedbackAlert title={t('common.failedProcess')} />
      <Toast />
      <AppLoading />
      <SmsDialog />
      {updateDetails && <UpdateDialog details={updateDetails} onClose={() => setUpdateDetails(undefined)} />}
    </>
  );
}
