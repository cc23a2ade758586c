/*
 * Asks for the serial of the national card and passes it, in capitals, to the face check. The page
 * keeps only the typed serial; the check itself, its loading state and its errors come from the
 * hooks.
 */
import { useState } from 'react';
import { codeIn } from '@/bank/digits';
import { KTVButton } from '@/commons/ktv/KTVButton';
import { KTVTextInput } from '@/commons/ktv/KTVTextInput';
import { useAsking } from '@/commons/ktv/useAsking';
import { StepPage } from '@/domain/steps/StepPage';
import { useTranslation } from '@/i18n';
import { useFaceCheck } from './useFaceCheck';

/**
 * Serves as both the longest input and the least that enables the button, so only a serial of
 * exactly 10 characters can be sent.
 */
const SERIAL_LENGTH = 10;

/** The film of the face, for those of whom the bank first wants the serial of the national card. */
export default function FaceDetectionScreen() {
  const { t } = useTranslation();
  const asking = useAsking();
  // The check is given this page's asking, so what it reports there appears in the dialog drawn
  // below.
  const { identify, isLoading } = useFaceCheck(asking);
  const [serial, setSerial] = useState('');
  return (
    <StepPage
      title={t('OpenAccount.faceDetectionHeader')}
      footer={
        <KTVButton
          buttonText={t('OpenAccount.confirmFaceDetection')}
          disable={serial.length < SERIAL_LENGTH}
          loading={isLoading}
          onPress={() => identify(serial.toUpperCase())}
        />
      }
    >
      <KTVTextInput
        placeholder={t('OpenAccount.nationalCodeSerial')}
        input={serial}
        onChangeText={setSerial}
        maxLength={SERIAL_LENGTH}
        reads={codeIn}
        autoCapitalize="characters"
        returnKeyType="done"
      />
      {asking.dialog}
    </StepPage>
  );
}
