import type { ComponentProps } from 'react';
import { ScrollView, View } from 'react-native';
import { EmptyState } from '../../../commons/components/EmptyState';
import { SettingItem } from '../../../commons/components/SettingItem';
import { Picture } from '../../../commons/ui/Picture';
import { colors } from '../../../commons/ui/theme';
import { type TextKey, useTranslation } from '../../../i18n';

type Entry = [label: TextKey, icon: ComponentProps<typeof Picture>['name'], action: () => void];

export function ChequeMenu({ entries }: { entries: Entry[] }) {
  const { t } = useTranslation();
  return (
    <ScrollView contentContainerStyle={{ padding: 16, gap: 16 }}>
      <EmptyState type="info" description={t('dashboard.cheque.pichakHeaderDescription')} />
      <View style={{ gap: 8 }}>
        {entries.map(([label, icon, action]) => (
          <SettingItem
            key={label}
            label={t(label)}
            icon={<Picture name={icon} color={colors.orangeTheme} />}
            onPress={action}
          />
        ))}
      </View>
    </ScrollView>
  );
}
