import { useTranslation } from '@/i18n';
import { Picker } from './Picker';

type Props = { onPress: () => void; input?: { name: string } | null };

/** Shows how the customer wants to get a dynamic PIN. */
export function DynmaicPinGetMethodPicker({ onPress, input }: Props) {
  const { t } = useTranslation();
  return (
    <Picker
      input={input?.name}
      onPress={onPress}
      placeholder={t('TransferScreen.dynamicPinGetMethod')}
      style={{ marginBottom: 16 }}
    />
  );
}
