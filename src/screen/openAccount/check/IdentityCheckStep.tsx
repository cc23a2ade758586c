/*
 * Offers the face check as a choice, and once it is pressed swaps that choice for the preparations
 * within the same page, so the page's back action first undoes the choice. The inner component
 * ties an asking, which shows failures in a dialog, to the face check hook that registers the
 * attempt and films.
 */
import { useState } from 'react';
import { useAsking } from '@/commons/ktv/useAsking';
import { FacePreparations } from '@/domain/face/FacePreparations';
import { StepPage } from '@/domain/steps/StepPage';
import { useTranslation } from '@/i18n';
import { useAppNavigation } from '@/state/navigation';
import { Choice } from '../pieces/Choice';
import { useFaceCheck } from './useFaceCheck';

/** Step 2 begins: the ways to prove one's identity, of which the face is the only one. */
export default function IdentityCheckStep() {
  const { t } = useTranslation();
  const [isByFace, setByFace] = useState(false);
  return (
    <StepPage
      title={t('OpenAccount.checkIdentityMethods')}
      onBack={isByFace ? () => setByFace(false) : undefined}
    >
      {isByFace ? (
        <FaceDetection />
      ) : (
        <Choice icon="face_detection" text={t('OpenAccount.faceDetection')} onPress={() => setByFace(true)} />
      )}
    </StepPage>
  );
}

function FaceDetection() {
  const navigation = useAppNavigation();
  const asking = useAsking({ title: 'common.failedProcess' });
  // Passing the second argument makes a refused registration lead to the page for the card's
  // serial instead of a dialog; a denied camera permission is still told through asking.
  const { identify, isLoading } = useFaceCheck(asking, () =>
    navigation.navigate('openAccountFaceDetectionScreen'),
  );
  // The arrow drops whatever the press hands over, so that identify keeps its default of an empty
  // serial.
  return (
    <>
      <FacePreparations isLoading={isLoading} onIdentify={() => identify()} />
      {asking.dialog}
    </>
  );
}
