import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { KTVButton } from '../../../commons/ktv/KTVButton';
import { KTVHeader } from '../../../commons/ktv/KTVHeader';
import { KTVIcon } from '../../../commons/ktv/KTVIcon';
import { KTVTextTilte } from '../../../commons/ktv/KTVTextTilte';
import { Screen } from '../../../commons/ktv/Screen';
import type { ButtonProps } from '../../../commons/ui/Button';
import { colors, themeColors } from '../../../commons/ui/theme';
import { useTranslation } from '../../../i18n';
import { useAppNavigation } from '../../../state/navigation';

type Props = { title: string; confirm: ButtonProps; children: ReactNode };

/** The frame of the forms that add a token. */
export function AddPage({ title, confirm, children }: Props) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  return (
    <Screen>
      <KTVHeader
        rotate={false}
        style={{ backgroundColor: themeColors.darkBlue }}
        leftView={<KTVIcon name="back" color={colors.white} onPress={navigation.goBack} />}
        centerView={<KTVTextTilte text={title} style={{ color: colors.white }} />}
      />
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={{ padding: 16, gap: 16 }}>
        {children}
      </ScrollView>
      <View style={{ padding: 16 }}>
        <KTVButton buttonText={t('addNewDestinationCardScreen.confirm')} {...confirm} />
      </View>
    </Screen>
  );
}
