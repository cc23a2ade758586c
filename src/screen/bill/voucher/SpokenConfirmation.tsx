import { useState } from 'react';
import type { ReceiptRow } from '@/api/answers/transfers';
import { FailureDialog } from '@/commons/ktv/FailureDialog';
import { VoiceConfirmation } from '@/domain/voice/VoiceConfirmation';
import { useTranslation } from '@/i18n';

/** The same in both languages: the assistant listens for a Persian answer. */
const QUESTION = 'آیا تراکنش را تایید می کنید';

/** Reads the summary aloud as soon as it is drawn, and takes a yes or a no. */
export function SpokenConfirmation({ rows, onYes }: { rows: ReceiptRow[]; onYes: () => void }) {
  const { t } = useTranslation();
  const [failure, setFailure] = useState('');
  const lines = rows.flatMap(({ label, value, type }) => [
    label,
    type === 'Amount' ? `${value} ${t('main.rial')}` : value,
  ]);

  return (
    <>
      <VoiceConfirmation
        openVirtualAssistant
        command={[...lines, QUESTION].join('\n')}
        setVariables={(confirm) => confirm && onYes()}
        setError={setFailure}
      />
      <FailureDialog text={failure} onDismiss={() => setFailure('')} />
    </>
  );
}
