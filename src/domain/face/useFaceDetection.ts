import { useEffect, useEffectEvent } from 'react';
import { baseURL } from '@/api/baseUrl';
import { type TextKey, useTranslation } from '@/i18n';
import { liveness } from '@/platform/liveness';
import { usesAndroidRoad } from '@/platform/os';
import { askPermissions } from '@/platform/permissions';

/** What is said of a result without a "success". The first that matches counts. */
const failures: [result: RegExp, text: TextKey][] = [
  [/interneterror/, 'faceDetection.internetError'],
  [/vpnerror/, 'faceDetection.vpnError'],
  [/fail/, 'faceDetection.faceFail'],
  [/senderror/, 'faceDetection.faceSendError'],
  [/facenotfind/, 'faceDetection.faceFaceNotFind'],
  [/timeout/, 'faceDetection.faceTimeOut'],
  [/faceverification_belongsameperson/, 'faceDetection.faceVerification_BelongSamePerson'],
  [/faceverification_belongdifferentperson/, 'faceDetection.FaceVerification_BelongDifferentPerson'],
  [/faceverification_notverify/, 'faceDetection.FaceVerification_NotVERIFY'],
  [/faceverification_facenotfound1/, 'faceDetection.FaceVerification_FaceFontFound1'],
  [/faceverification_facenotfound2/, 'faceDetection.FaceVerification_FaceFontFound2'],
  [/back/, 'faceDetection.faceBack'],
  [/error/, 'faceDetection.error'],
  [/^spoof$/, 'faceDetection.faceFail'],
];

const normalize = (text: string) => text.toLowerCase().replace(/\s/g, '');

/**
 * For a page that films the customer's face with `liveness.start(ticket)`: prepares the film and hears how
 * it ends. `onSuccess` is given the ticket that proves it. `setErr` also hears whether the bank may have recognised
 * the customer, and only its answer is lost: then the ticket of the film is spent.
 */
export function useFaceDetection(
  nationalCode: string,
  setErr: (text: string, isLost: boolean) => void,
  setLoading: (isLoading: boolean) => void,
  onSuccess: (ticket: string) => void,
) {
  const { t } = useTranslation();

  const hearState = useEffectEvent((text: string) => {
    const state = normalize(text);
    setLoading(usesAndroidRoad && state.includes('start'));
    if (state.includes('failure')) setErr(t('faceDetection.faceDetectionErr'), false);
  });

  const hearResult = useEffectEvent(async (text: string) => {
    setLoading(false);
    const result = normalize(text);
    if (result.includes('success')) {
      const ticket = await liveness.getTicket().catch(() => '');
      if (ticket) return onSuccess(ticket);
    }
    const failure = failures.find(([pattern]) => pattern.test(result));
    setErr(t(failure?.[1] ?? 'faceDetection.faceError'), /success|senderror|interneterror/.test(result));
  });

  const setUp = useEffectEvent(() =>
    liveness.setUp({
      nationalCode,
      baseURL: `${baseURL}FaceDetection/`,
      texts: {
        start: t('faceDetection.start'),
        back: t('faceDetection.back'),
        hint: t('faceDetection.hintTitle'),
        waiting: t('faceDetection.hintLoading'),
        guidance: [
          t('faceDetection.code100'),
          t('faceDetection.code101'),
          t('faceDetection.code104'),
          t('faceDetection.code105'),
          t('faceDetection.code106'),
          t('faceDetection.code107'),
          t('faceDetection.code109'),
          t('faceDetection.code200'),
        ],
      },
      onSendDataState: hearState,
      onLivenessResult: hearResult,
    }),
  );

  useEffect(() => {
    askPermissions(['camera', 'gallery']);
    return setUp();
  }, []);
}
