import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { EmptyComponent } from '../../../commons/ktv/EmptyComponent';
import { ModalMessage } from '../../../commons/ktv/ModalMessage';
import { useTranslation } from '../../../i18n';

/** Tells why a list is missing: once in a dialog, and afterwards in the list's place. */
export function LoadFailure({ text }: { text: string }) {
  const { t } = useTranslation();
  const isInFront = useIsFocused();
  const [isRead, setRead] = useState(false);
  if (isRead) return <EmptyComponent text={text} />;
  return (
    <ModalMessage
      isModalVisible={isInFront}
      title={t('main.OPFailed')}
      message={text}
      onDismiss={() => setRead(true)}
    />
  );
}
