/*
 * Asks once whether to log in by biometrics and stores the answer as a string in plain storage.
 * Refusal is written as soon as the page mounts, and only a successful sensor check replaces it
 * with 'true'. Accepting and declining both end at the main tabs, whereas a failed check leaves
 * the page open for another try.
 */
import { useEffect } from 'react';
import { BiometricOffer } from '@/domain/gate/BiometricOffer';
import { isFaceSensor } from '@/domain/gate/biometricChoice';
import { type TextKey, useTranslation } from '@/i18n';
import { type BiometryType, biometrics } from '@/platform/biometrics';
import { useAppDispatch } from '@/state/hooks';
import { type PageProps, useBackKey } from '@/state/navigation';
import { commonActions } from '@/state/slices/common';
import { plainStorage } from '@/storage';

const saveChoice = (choice: 'true' | 'notWanted') => plainStorage.setItem('fingerPrintLogin', choice);

/** Offers to log in by finger or face from now on. Whoever leaves without an answer has declined. */
export default function ActiveFingerPrint({
  navigation,
  route,
}: PageProps<'activeFingerprintScreen', { biometryType: BiometryType }>) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const biometryType = route.params?.biometryType ?? 'TouchID';
  const isFace = isFaceSensor(biometryType);

  useEffect(() => {
    // Covers departures that call no handler, such as the app being closed. A failed write is
    // ignored, so it cannot disturb the page.
    saveChoice('notWanted').catch(() => {});
  }, []);

  /** Under the settings the tabs are open already. */
  const openTabs = () => {
    // Navigating returns to tabs that are already open; otherwise replacing removes this page, so
    // that going back does not lead to it.
    const areOpen = navigation.getState().routes.some(({ name }) => name === 'mainScreen');
    navigation[areOpen ? 'navigate' : 'replace']('mainScreen');
  };

  const decline = () => {
    saveChoice('notWanted').catch(() => {});
    openTabs();
  };
  useBackKey({ onPress: decline });

  const tell = (text: TextKey, type: 'success' | 'error') =>
    dispatch(commonActions.setShowToast({ message: t(text), showToast: true, duration: 2000, type }));

  const activate = async () => {
    try {
      if (await biometrics.ask()) {
        // Awaited before the success message: if the write fails, the catch below reports an error
        // and the page stays.
        await saveChoice('true');
        tell(
          `changePasswordScreen.${isFace ? 'activeFaceIdSuccess' : 'activeFingerPrintSuccess'}`,
          'success',
        );
        openTabs();
      } else {
        // Only exactly 'FaceID' gets the face text here, while the success text goes by
        // isFaceSensor.
        const isFaceID = biometryType === 'FaceID';
        tell(`changePasswordScreen.${isFaceID ? 'activeFaceIDError' : 'activeFingerPrintError'}`, 'error');
      }
    } catch {
      tell('changePasswordScreen.activeFingerPrintError', 'error');
    }
  };

  return <BiometricOffer biometryType={biometryType} onActivate={activate} onDecline={decline} />;
}
