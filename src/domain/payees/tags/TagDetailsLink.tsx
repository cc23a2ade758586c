import { useEffect, useState } from 'react';
import { FieldLink } from '../../../commons/ktv/FieldLink';
import { useTranslation } from '../../../i18n';
import { isConnected } from '../../../platform/network';
import { useAppNavigation } from '../../../state/navigation';

/** Leads to whose tag is about to be charged. It is grey on a phone that was offline when the form opened. */
export function TagDetailsLink({ etcSerial, fromVC }: { etcSerial: string; fromVC?: boolean }) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const [isETCInfoEnabled, setEnabled] = useState(false);

  useEffect(() => {
    isConnected().then(setEnabled, () => {});
  }, []);

  return (
    <FieldLink
      icon="etc_tag"
      text={t('ETC.showEtcDetails').trim()}
      disabled={!etcSerial || !isETCInfoEnabled}
      onPress={() => navigation.navigate('etcInfo', { etcSerial, isDest: true, fromVC })}
    />
  );
}
