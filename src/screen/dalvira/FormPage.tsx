/*
 * Sets a form between a header that goes back and a confirm button. The fields scroll, while the
 * button stands outside the `ScrollView` and so keeps its place below them however long the form
 * is.
 */
import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { BackHeader } from '@/commons/ktv/BackHeader';
import { KTVButton } from '@/commons/ktv/KTVButton';
import { Screen } from '@/commons/ktv/Screen';
import type { ButtonProps } from '@/commons/ui/Button';
import { useTranslation } from '@/i18n';
import { useAppNavigation } from '@/state/navigation';

/**
 * `confirm` is spread after the default wording, so a `buttonText` in it wins.
 */
type Props = { title: string; confirm: ButtonProps; children: ReactNode };

/** The frame of most forms about tokens. */
export function FormPage({ title, confirm, children }: Props) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  return (
    <Screen>
      <BackHeader title={title} onBack={navigation.goBack} />
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={{ padding: 16, gap: 16 }}>
        {children}
      </ScrollView>
      <View style={{ padding: 16 }}>
        <KTVButton buttonText={t('addNewDestinationCardScreen.confirm')} {...confirm} />
      </View>
    </Screen>
  );
}
