/*
 * Lists the ways of activation as buttons, with a help message over them. While the list is empty,
 * an alert tells whether it is still loading or couldn't be loaded, and a button loads it again.
 * The choice itself is left to useSelectMethod; the help asks the phone on its own whether it has
 * Google services.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { KTVButton } from '@/commons/ktv/KTVButton';
import { formStyle } from '@/commons/ktv/LogoFrame';
import { ModalMessage } from '@/commons/ktv/ModalMessage';
import { Text } from '@/commons/ui/Text';
import { useTranslation } from '@/i18n';
import { hasGoogleServices } from '@/platform/device';
import { useAppSelector } from '@/state/hooks';
import { useSelectMethod } from './useSelectMethod';

/** Asks how the customer wants to prove that the phone is theirs. */
export function SelectMethod() {
  const { t } = useTranslation();
  // isLoading disables all the methods at once, while loadingMethod is the id of the one whose
  // button shows the progress.
  const { methods, areMethodsLoading, loadMethods, isLoading, loadingMethod, onPressMethod } =
    useSelectMethod();
  return (
    <View style={formStyle}>
      {methods.length ? (
        <Text align="center">{t('registration.activationMethod')}</Text>
      ) : (
        <>
          <Text role="alert" align="center">
            {t(areMethodsLoading ? 'common.loadingData' : 'common.listNotLoaded')}
          </Text>
          <KTVButton buttonText={t('main.retry')} loading={areMethodsLoading} onPress={loadMethods} />
        </>
      )}
      {methods.map(({ id, name }) => (
        <KTVButton
          key={id}
          buttonText={name}
          disable={isLoading}
          loading={id === loadingMethod}
          onPress={() => onPressMethod(id)}
        />
      ))}
      <Help />
    </View>
  );
}

/** Tells which of the methods work on this phone. */
function Help() {
  const { t } = useTranslation();
  // Only dismissing sets this to false. An alert merely hides the message, which shows again once
  // the alert is gone.
  const [isOpen, setOpen] = useState(true);
  // Until the check answers, the message is the one for a phone without Google Play, and a check
  // that fails leaves it so.
  const [haveGooglePlay, setHaveGooglePlay] = useState(false);
  // A face whose check got no answer leads back here, and the alert that says so comes first.
  const hasAlert = useAppSelector(({ common }) => common.showError);

  useEffect(() => {
    hasGoogleServices().then(setHaveGooglePlay, () => {});
  }, []);

  return (
    <ModalMessage
      isModalVisible={isOpen && !hasAlert}
      type="message"
      title={t('common.pageTitles.help')}
      message={t(haveGooglePlay ? 'registration.haveGooglePlay' : 'registration.notHaveGooglePlay')}
      onDismiss={() => setOpen(false)}
    />
  );
}
