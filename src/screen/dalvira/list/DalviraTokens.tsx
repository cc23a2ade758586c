/*
 * Draws the tokens of one tab as a scrolling list, or a remark if there are none. It holds no
 * state: both actions pass unchanged to the rows, each row calls them with its own token, and the
 * screen decides what a press leads to.
 */
import { FlatList, StyleSheet, View } from 'react-native';
import { addCardStarSeperator } from '@/bank/digits';
import { EmptyState } from '@/commons/components/EmptyState';
import { isolate } from '@/commons/ui/isolate';
import { Picture, type PictureName } from '@/commons/ui/Picture';
import { Pressable } from '@/commons/ui/Pressable';
import { Row } from '@/commons/ui/Row';
import { Text } from '@/commons/ui/Text';
import { colors, fonts, themeColors } from '@/commons/ui/theme';
import type { DalviraTokenRecord } from '@/domain/pin/token/tokenTypes';
import { useTranslation } from '@/i18n';
import { Remark } from '../Remark';

/**
 * Shared by the list and its rows, so that the list can spread the actions on without naming them.
 */
type Actions = {
  onShowCode: (token: DalviraTokenRecord) => void;
  /**
   * Leads to a question first; the token goes after a yes.
   */
  onDelete: (token: DalviraTokenRecord) => void;
};

/** The tokens of one tab. */
export function DalviraTokens({ tokens, ...actions }: Actions & { tokens: DalviraTokenRecord[] }) {
  const { t } = useTranslation();
  // Returned in place of the whole list, so the warning in its header is left out too.
  if (tokens.length === 0) return <Remark text={t('Dalvira.noTokenFound')} style={styles.empty} />;
  // Keys are mere positions, which suits rows that keep no state: after a deletion the rows below
  // simply take the data of the next token. State added to a row would stay with the position, not
  // with the token.
  return (
    <FlatList
      data={tokens}
      keyExtractor={(_, index) => String(index)}
      ListHeaderComponent={<EmptyState type="warning" description={t('Dalvira.info')} />}
      renderItem={({ item }) => <TokenRow token={item} {...actions} />}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.list}
    />
  );
}

function TokenRow({ token, onShowCode, onDelete }: Actions & { token: DalviraTokenRecord }) {
  const { t } = useTranslation();
  // The label hangs on cardNumber, not on the token's type: without a number the row reads as an
  // account token. The line about a void token appears only where mayBeVoid is set.
  const { cardNumber, tokenSerial, mayBeVoid } = token;
  return (
    <Row style={styles.row}>
      <View style={{ flex: 1, gap: 6 }}>
        <Text weight="Bold">
          {cardNumber ? isolate(addCardStarSeperator(cardNumber)) : t('Dalvira.accountToken')}
        </Text>
        <Text size={fonts.smallFont} color={colors.grayDarker}>
          {t('Dalvira.serialLine', { serial: tokenSerial })}
        </Text>
        {mayBeVoid && (
          <Text size={fonts.smallFont} color={colors.darkOrange}>
            {t('Dalvira.mayBeVoid')}
          </Text>
        )}
      </View>
      <RowButton icon="security" text={t('Dalvira.receivePassword')} onPress={() => onShowCode(token)} />
      <RowButton icon="delete" text={t('main.delete')} onPress={() => onDelete(token)} />
    </Row>
  );
}

/**
 * The label is held to one line, so a long translation is cut short rather than making the row
 * higher.
 */
const RowButton = ({ icon, text, onPress }: { icon: PictureName; text: string; onPress: () => void }) => (
  <Pressable onPress={onPress} style={styles.button}>
    <Picture name={icon} size={26} color={themeColors.secondaryColor} />
    <Text size={fonts.smallFont} color={colors.grayDarker} align="center" numberOfLines={1}>
      {text}
    </Text>
  </Pressable>
);

/**
 * A row has a minimum height rather than a fixed one, so it can grow when the third line of text
 * is present.
 */
const styles = StyleSheet.create({
  empty: { flex: 1, margin: 16, marginBottom: 80 },
  // The last row must be able to rise above the floating button.
  list: { padding: 16, paddingBottom: 80, gap: 12 },
  row: {
    minHeight: 90,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: colors.grayBorder,
    backgroundColor: colors.white,
  },
  button: { minWidth: 48, padding: 6, gap: 4, alignItems: 'center' },
});
