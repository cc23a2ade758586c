import { useEffect, useState } from 'react';
import { ActionButton } from '@/commons/components/ActionButton';
import { CheckboxItem } from '@/commons/components/CheckboxItem';
import { DialogCard } from '@/commons/ui/DialogCard';
import { FixedRow } from '@/commons/ui/Row';
import { colors } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';
import { plainStorage } from '@/storage';
import { Message } from '../../pieces/questions';

const KEY = 'dontShowAgain';

/** Shows on every visit, until the customer has asked not to see it again. */
export function WarningModal() {
  const { t } = useTranslation();
  const [isOpen, setOpen] = useState(false);
  const [isTicked, setTicked] = useState(false);
  const title = t('dashboard.cheque.atention');

  useEffect(() => {
    plainStorage.getItem(KEY).then(
      (stored) => setOpen(!stored),
      () => setOpen(true),
    );
  }, []);

  function close() {
    // If it can't be stored, the warning merely comes once more.
    if (isTicked) plainStorage.setItem(KEY, 'true').catch(() => undefined);
    setOpen(false);
  }

  return (
    <DialogCard isVisible={isOpen} title={title}>
      <Message title={title} icon="alert-circle" message={t('dashboard.cheque.atentionMessage')} />
      <CheckboxItem label={t('common.dontShowAgain')} value={isTicked} onPress={() => setTicked(!isTicked)} />
      <FixedRow>
        <ActionButton label={t('common.understood')} backgroundColor={colors.orageNew} onPress={close} />
      </FixedRow>
    </DialogCard>
  );
}
