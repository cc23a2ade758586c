import type { ReactNode } from 'react';
import { ActionButton } from '@/commons/components/ActionButton';
import { useTranslation } from '@/i18n';
import { Step } from '../pieces/ChequePage';

/** An answer that is only read, over "Return". */
export function AnswerStep({ onReturn, children }: { onReturn: () => void; children: ReactNode }) {
  const { t } = useTranslation();
  return <Step footer={<ActionButton label={t('common.goBack')} onPress={onReturn} />}>{children}</Step>;
}
