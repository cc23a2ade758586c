/*
 * Turns a list of entries into setting rows, skipping those given as false, so a caller can write
 * a condition in place of an entry.
 */
import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { SettingItem } from '@/commons/components/SettingItem';
import { Picture } from '@/commons/ui/Picture';
import { colors } from '@/commons/ui/theme';
import { type TextKey, useTranslation } from '@/i18n';

/**
 * The label also serves as the row's key, so it must not occur twice in one menu.
 */
export type MenuEntry = [label: TextKey, icon: ComponentProps<typeof Picture>['name'], action: () => void];

/** An entry that isn't offered is given as false. */
export function MenuRows({ entries }: { entries: (MenuEntry | false)[] }) {
  const { t } = useTranslation();
  return (
    <View style={{ gap: 8 }}>
      {entries
        .filter((entry) => !!entry)
        .map(([label, icon, action]) => (
          <SettingItem
            key={label}
            label={t(label)}
            icon={<Picture name={icon} color={colors.orangeTheme} />}
            onPress={action}
          />
        ))}
    </View>
  );
}
