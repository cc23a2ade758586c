/*
 * Draws what lies over the pages and, once mounted, starts the deferred tasks and the recall of
 * untold operations. The update offer is local state, which `runDeferredStartup` fills through the
 * setter it is given. All but the SMS question sit in one fault boundary, whose fallback clears
 * what they show before drawing them again.
 */
import { useEffect, useState } from 'react';
import { FeedbackAlert } from '@/commons/components/FeedbackAlert';
import { Toast } from '@/commons/components/Toast';
import { ModalMessage } from '@/commons/ktv/ModalMessage';
import { Toast as OlderToast } from '@/commons/ktv/Toast';
import type { UpdateDetails } from '@/domain/update/appUpdate';
import { UpdateDialog } from '@/domain/update/UpdateDialog';
import { useTranslation } from '@/i18n';
import { useAppDispatch } from '@/state/hooks';
import { commonActions, tellUntold } from '@/state/slices/common';
import { untold } from '@/state/untold';
import { AppLoading } from './AppLoading';
import type { Persistor } from './deferredStart';
import { FaultBoundary } from './FaultBoundary';
import { SmsDialog } from './SmsDialog';

/** Whatever may lie over the pages, and the tasks that wait until these are on screen. */
export function Overlays({ persistor }: { persistor: Persistor }) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const [updateDetails, setUpdateDetails] = useState<UpdateDetails>();

  // Loaded from an effect, so that the code of these tasks doesn't hold up the first drawing of
  // the overlays. If the load fails, the app goes on without them.
  useEffect(() => {
    import('./deferredStart').then(
      ({ runDeferredStartup }) => runDeferredStartup(persistor, setUpdateDetails),
      () => {},
    );
  }, [persistor]);

  // The dispatch waits for `recall`, so that the telling can include what was recalled.
  useEffect(() => {
    untold.recall().then(() => dispatch(tellUntold()));
  }, [dispatch]);

  /** Whichever of them could not be drawn must not come back at once. */
  const closeAll = () => {
    // The boundary doesn't say which child threw, so the state behind all of them is reset, the
    // local update offer included.
    dispatch(commonActions.setShowError(false));
    dispatch(commonActions.setShowToast({ showToast: false, message: '' }));
    dispatch(commonActions.setAppLoading(false));
    setUpdateDetails(undefined);
  };

  return (
    <>
      <FaultBoundary
        instead={(drawAgain) => (
          <ModalMessage
            isModalVisible
            forceMessage
            message={t('common.pageFault')}
            onDismiss={() => {
              // Clearing comes before `drawAgain`: with the same state the children would throw
              // again and the message could not be left.
              closeAll();
              drawAgain();
            }}
          />
        )}
      >
        <OlderToast />
        <FeedbackAlert title={t('common.failedProcess')} />
        <Toast />
        <AppLoading />
        {updateDetails && (
          <UpdateDialog details={updateDetails} onClose={() => setUpdateDetails(undefined)} />
        )}
      </FaultBoundary>
      {/* A request waits for its answer. */}
      <SmsDialog />
    </>
  );
}
