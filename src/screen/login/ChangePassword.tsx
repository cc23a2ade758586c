/*
 * Shows a menu of three rows, each of which opens the page where one secret is changed: the login
 * password, the one of dalvira, or the first PIN of a card. The page keeps no state and changes
 * nothing itself. The login password's page is told that the change is not forced, since here the
 * customer has chosen it.
 */
import { View } from 'react-native';
import { SettingItem } from '@/commons/components/SettingItem';
import { StandalonePage } from '@/commons/components/StandalonePage';
import { Picture } from '@/commons/ui/Picture';
import { colors } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';
import type { PageProps } from '@/state/navigation';

/** The passwords that the customer can change. */
export default function ChangePassword({ navigation }: PageProps<'changePassword'>) {
  const { t } = useTranslation();
  // One element serves all three rows, which React allows because elements are never changed after
  // they are made.
  const lock = <Picture name="LockIcon" color={colors.grayDarkIcon} />;
  return (
    <StandalonePage
      title={t('common.changePasswordManagement')}
      onBack={navigation.goBack}
      navigation={navigation}
    >
      <View style={{ width: '100%', gap: 8 }}>
        <SettingItem
          label={t('dashboard.changePassword')}
          icon={lock}
          onPress={() => navigation.navigate('changePasswordScreen', { forceChangePassword: false })}
        />
        <SettingItem
          label={t('dalvira.changePassword')}
          icon={lock}
          onPress={() => navigation.navigate('dalviraChangePassword')}
        />
        <SettingItem
          label={t('dashboard.card.changeFirstPin')}
          icon={lock}
          onPress={() => navigation.navigate('changeCardPin')}
        />
      </View>
    </StandalonePage>
  );
}
