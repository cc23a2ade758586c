import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { ReceiptRow } from '../../api/answers/transfers';
import { KTVButton } from '../../commons/ktv/KTVButton';
import { KTVHeader } from '../../commons/ktv/KTVHeader';
import { KTVIcon } from '../../commons/ktv/KTVIcon';
import { KTVTextTilte } from '../../commons/ktv/KTVTextTilte';
import { Screen } from '../../commons/ktv/Screen';
import { Text } from '../../commons/ui/Text';
import { colors, fonts } from '../../commons/ui/theme';
import { useTranslation } from '../../i18n';
import { useAppNavigation } from '../../state/navigation';
import { Summary } from './Summary';
import { type Sending, useSending } from './useSending';

type Props<Said> = Sending<Said> & {
  title: string;
  /** Pages that cover the others are closed; the rest go back. */
  leaveIcon?: 'back' | 'close';
  /** What is going to be sent. */
  rows?: ReceiptRow[];
  /** What the customer still has to give: an agreement, a PIN. */
  children?: ReactNode;
  /** Until then the button is grey. */
  isReady?: boolean;
  /** Asked at the press; where it says no, the fields show why and nothing is sent. */
  validate?: () => boolean;
  buttonText?: string;
};

/** The last page before an operation goes out. */
export function Confirmation<Said>({
  title,
  leaveIcon = 'back',
  rows = [],
  children,
  isReady = true,
  validate = () => true,
  buttonText,
  ...sending
}: Props<Said>) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const { confirm, isSending, isShut, isUnknown, dialog } = useSending(sending);

  return (
    <Screen>
      <KTVHeader
        rotate={false}
        leftView={
          <KTVIcon
            name={leaveIcon}
            color={isSending ? colors.grayDark : undefined}
            onPress={isSending ? undefined : () => navigation.goBack()}
          />
        }
        centerView={<KTVTextTilte text={title} />}
      />
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <Summary rows={rows} />
        <View pointerEvents={isShut ? 'none' : 'auto'} style={styles.fields}>
          {children}
        </View>
      </ScrollView>
      <View style={styles.foot}>
        {isUnknown && (
          <Text align="center" size={fonts.smallFont} color={colors.darkOrange}>
            {t('common.outcomeUnknown')}
          </Text>
        )}
        <KTVButton
          buttonText={buttonText ?? t('main.confirm')}
          disable={isShut || !isReady}
          loading={isSending}
          onPress={() => validate() && confirm()}
        />
      </View>
      {dialog}
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: { padding: 16, gap: 20 },
  fields: { gap: 12 },
  foot: { padding: 16, gap: 12 },
});
