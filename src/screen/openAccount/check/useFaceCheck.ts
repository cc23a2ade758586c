import { useEffect, useState } from 'react';
import type { useAsking } from '@/commons/ktv/useAsking';
import { useFaceDetection } from '@/domain/face/useFaceDetection';
import { useTranslation } from '@/i18n';
import { liveness } from '@/platform/liveness';
import { askPermissions } from '@/platform/permissions';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { virtualCounterActions } from '@/state/slices/virtualCounter';
import { faceDetectionRegister } from '../openAccountActions';
import { useSteps } from '../pieces/useSteps';

/** A camera that never reports back must not keep the button for ever. */
const LONGEST_FILM = 60_000;

const NEEDS_SERIAL = 2;

/**
 * Registers an attempt with the bank and films the face. With `askForSerial`, a refusal leads there instead
 * of being told: the bank refuses those whom it can't find without the serial of their national card.
 */
export function useFaceCheck(asking: ReturnType<typeof useAsking>, askForSerial?: () => void) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const steps = useSteps();
  const nationalCode = useAppSelector(({ openAccount }) => openAccount.nationalCode);
  const [isFilming, setFilming] = useState(false);

  useFaceDetection(nationalCode, asking.fail, setFilming, (ticket) => {
    if (!steps.isOpen()) return;
    dispatch(virtualCounterActions.setVCServicesTicket(ticket));
    steps.goOn('openAccountPhoneConfirmation');
  });

  useEffect(() => {
    if (!isFilming) return;
    const timer = setTimeout(() => setFilming(false), LONGEST_FILM);
    return () => clearTimeout(timer);
  }, [isFilming]);

  const identify = (nationalCardSerial = '') =>
    asking.run(async () => {
      if (!(await askPermissions(['camera', 'gallery']))) throw t('faceDetection.cameraPermissionError');
      const answer = await dispatch(faceDetectionRegister({ nationalCardSerial, nationalCode })).catch(
        (text) => {
          if (!askForSerial) throw text;
        },
      );
      if (!steps.isOpen()) return;
      if (answer?.status === 0 || answer?.status === 1) {
        setFilming(true);
        liveness.start(answer.ticket);
      } else if (askForSerial && (!answer || answer.status === NEEDS_SERIAL)) askForSerial();
      else throw answer?.extendedMessage || t('faceDetection.faceError');
    });

  return { identify, isLoading: asking.isBusy || isFilming };
}
