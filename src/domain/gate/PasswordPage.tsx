/*
 * Lays out a gate's password form: a header whose back press leaves the page, a scrolling middle
 * with a picture and the caller's fields, and one button beneath. It keeps no state of its own:
 * entries, errors and the button's loading come from the caller through the props. The button
 * stands outside the scroll view, so it stays in place while the fields scroll.
 */
import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { DashedSeprator } from '@/commons/ktv/DashedSeprator';
import { KTVButton } from '@/commons/ktv/KTVButton';
import { Screen } from '@/commons/ktv/Screen';
import type { ButtonProps } from '@/commons/ui/Button';
import { Picture } from '@/commons/ui/Picture';
import { Text } from '@/commons/ui/Text';
import { colors, themeColors } from '@/commons/ui/theme';
import { useAppNavigation } from '@/state/navigation';
import { GateHeader } from './GateHeader';

/**
 * An empty `description` counts as none, and the dashed line under it goes too.
 */
type Props = { title: string; description?: string; button: ButtonProps; children: ReactNode };

/** The page on which a local password is chosen or changed. */
export function PasswordPage({ title, description, button, children }: Props) {
  const navigation = useAppNavigation();
  return (
    <Screen>
      <GateHeader title={title} onBack={navigation.goBack} />
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={{ padding: 16, gap: 12 }}>
        <Picture
          name="changePassword"
          size={86}
          color={themeColors.secondaryColor}
          style={{ alignSelf: 'center', marginVertical: 12 }}
        />
        {!!description && (
          <>
            <Text align="center" color={colors.grayDarker}>
              {description}
            </Text>
            <DashedSeprator color="#FBB47B" style={{ marginHorizontal: 0 }} />
          </>
        )}
        {children}
      </ScrollView>
      <View style={{ padding: 16 }}>
        <KTVButton {...button} />
      </View>
    </Screen>
  );
}
