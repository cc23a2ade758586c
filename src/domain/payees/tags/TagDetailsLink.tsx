import { useState } from 'react';
import { useOnOpen } from '../../../commons/helpers/useOnOpen';
import { FieldLink } from '../../../commons/ktv/FieldLink';
import { useTranslation } from '../../../i18n';
import { isConnected } from '../../../platform/network';
import { useAppNavigation } from '../../../state/navigation';

/** Leads to whose tag is about to be charged. After a login it is grey if the form opened offline. */
export function TagDetailsLink({ etcSerial, fromVC }: { etcSerial: string; fromVC?: boolean }) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const [isETCInfoEnabled, setEnabled] = useState(false);

  useOnOpen(() => isConnected().then(setEnabled, () => {}));

  return (
    <FieldLink
      icon="etc_tag"
      text={t('ETC.showEtcDetails').trim()}
      disabled={!etcSerial || !(fromVC || isETCInfoEnabled)}
      onPress={() => navigation.navigate('etcInfo', { etcSerial, isDest: true, fromVC })}
    />
  );
}
