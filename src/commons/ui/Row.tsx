import { View, type ViewProps } from 'react-native';
import { useTranslation } from '../../i18n';

/** Lays its children out in reading order: from the right in Persian, from the left in English. */
export function Row({ style, ...props }: ViewProps) {
  const { isRtl } = useTranslation();
  return (
    <View
      {...props}
      style={[{ flexDirection: isRtl ? 'row-reverse' : 'row', alignItems: 'center' }, style]}
    />
  );
}
