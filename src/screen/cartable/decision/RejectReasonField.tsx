/*
 * Draws the reason's field, whose text the caller holds; it stops at 1000 characters and leaves
 * judging an empty reason to the caller.
 */
import { KTVTextInput } from '@/commons/ktv/KTVTextInput';
import { useTranslation } from '@/i18n';

export function RejectReasonField({ value, onChange }: { value: string; onChange: (text: string) => void }) {
  const { t } = useTranslation();
  return (
    <KTVTextInput
      placeholder={t('Cartable.rejectReason')}
      input={value}
      maxLength={1000}
      onChangeText={onChange}
    />
  );
}
