/*
 * Draws one row of the accounts or cards list: a summary of fixed height and, below it, a bar of
 * services that slides open at a press. The row itself keeps whether the bar is open and whether
 * the balance is revealed. The amount is read from `item` and the loading flag is handed in, so
 * asking for a balance changes nothing in the row's own state. The summary and the bar get the
 * same `askBalance`, which keeps them agreed on whether the balance can be asked for.
 */
import { memo, useEffect, useRef, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import type { Id } from '@/api/rows';
import { getBankInfo } from '@/bank/bankDirectory';
import { asText, toFaDigit, truncateLongerThan } from '@/bank/digits';
import { DropDown } from '@/commons/ktv/DropDown';
import { isolate } from '@/commons/ui/isolate';
import { Picture } from '@/commons/ui/Picture';
import { Pressable } from '@/commons/ui/Pressable';
import { Row } from '@/commons/ui/Row';
import { Text } from '@/commons/ui/Text';
import { cardShadowStyle, colors, fontMaker, fonts, type Theme, themed } from '@/commons/ui/theme';
import { accountSettings, Balance, ownersOf, ShareButton } from '@/domain/records/lists/summaryParts';
import { hasOnlyEnabled, type ListedAccount, type ListedCard } from '@/domain/records/records';
import { useTranslation } from '@/i18n';
import { useAppDispatch } from '@/state/hooks';
import type { AppNavigation } from '@/state/navigation';
import { reportFault } from '@/state/workers';
import type { AppThunk } from '@/store';
import type { Kind } from '../serviceTiles';
import { BAR_HEIGHT, ServiceBar } from './ServiceBar';

/**
 * Either kind of row, with the fields that just one kind has as optional ones, so that
 * `item.owner` or `item.iban` can be read without first telling the kinds apart.
 */
type Item = (ListedAccount | ListedCard) &
  Partial<Pick<ListedAccount, 'accountName' | 'iban' | 'owners'> & Pick<ListedCard, 'cardName' | 'owner'>>;

export type ListItemProps = {
  kind: Kind;
  item: Item;
  /** The first row of a list shows its services at once. */
  index: number;
  navigation: AppNavigation;
  /**
   * The number that it resolves to isn't used here: the row shows `item.balance`.
   */
  getBalance: (id: Id) => AppThunk<Promise<number>>;
  getBalanceLoading: boolean;
  /**
   * Not called by the row itself, but passed on to the service bar with the other props.
   */
  showServicesModal: (id: Id) => void;
  theme?: Theme;
};

const styleConstructor = themed('stylesheet.commons.component.ListItem', {
  containerStyle: { marginTop: 10, marginHorizontal: 10, backgroundColor: '#F4F3F3' },
  typeTextStyle: {
    ...fontMaker(fonts.primaryFontFamily, fonts.weightMedium),
    fontSize: fonts.smallFont,
    color: colors.blue,
  },
  reialTextStyle: {
    ...fontMaker(fonts.primaryFontFamily, fonts.weightMedium),
    fontSize: fonts.mediumFont,
    color: colors.blue,
  },
  balanceTextStyle: { fontSize: fonts.mediumFont, color: colors.black },
});

/**
 * Height of the summary and of the whole closed row. Both must agree, or a closed row would cut
 * off its summary or show a gap.
 */
const HEIGHT = 90;

/** An account or a card of the older lists; a press shows what can be done with it. */
export const ListItem = memo(function ListItem(props: ListItemProps) {
  // `memo` skips a render only while each prop is identical to the last one, so a function made
  // anew at each render of the list would undo it.
  const { kind, item, index, navigation, getBalance, getBalanceLoading, theme } = props;
  const { t, byLanguage } = useTranslation();
  const dispatch = useAppDispatch();
  const themeStyles = styleConstructor(theme);
  // `index` counts only when the row is mounted. A row that a filter moves from place 3 to 0 keeps
  // its state and doesn't open by itself.
  const [showServices, setShowServices] = useState(index === 0);
  const [isRevealed, setRevealed] = useState(false);
  const fullHeight = showServices ? HEIGHT + BAR_HEIGHT : HEIGHT;
  // Starts at the row's present height, so the first row appears open without sliding. The ref
  // keeps the same value for later renders.
  const height = useRef(new Animated.Value(fullHeight)).current;
  const { id, number, type, balance } = item;
  // `||` also passes over an empty owner and goes on to the owners of the account.
  const owner = item.owner || ownersOf(item);

  // On mounting, the value is already at its target and nothing moves. A new animation stops the
  // one under way, so a quick second press turns round from the height reached. The native driver
  // can't animate `height`. On closing, the bar is removed at once and the empty space shrinks.
  useEffect(() => {
    Animated.timing(height, {
      toValue: fullHeight,
      duration: 150,
      easing: Easing.linear,
      useNativeDriver: false,
    }).start();
  }, [height, fullHeight]);

  // Used for cards alone; the menu of an account comes from `accountSettings`.
  const cardInformation = {
    title: t('CardsListScreen.cardInfo'),
    onPress: () => navigation.navigate('cardInfo', { cardId: id }),
  };

  // A failure shows in place of the balance.
  const askBalance = hasOnlyEnabled(item, 'Card_Balance', 'Account_Balance')
    ? () => {
        dispatch(getBalance(id)).catch(reportFault);
      }
    : undefined;

  // The first pressable lies beneath the whole summary. The rows over it let touches through with
  // `box-none` and the texts with `none`, so a press on a text opens the bar, while the share
  // button, the menu and the balance get their own presses. Placed after the rows, it would cover
  // those.
  return (
    <View style={[themeStyles.containerStyle, cardShadowStyle]}>
      <Animated.View style={{ height, overflow: 'hidden' }}>
        <View style={styles.summary}>
          <Pressable
            accessibilityLabel={byLanguage(
              `نوع  ${type ?? ''} شماره حساب ${number ?? ''}`,
              [type, number].filter(Boolean).join(' '),
            )}
            aria-expanded={showServices}
            onPress={() => setShowServices(!showServices)}
            onLongPress={() => setShowServices(false)}
            style={StyleSheet.absoluteFill}
          />
          <Row pointerEvents="box-none" style={styles.line}>
            <Row pointerEvents="none" style={styles.texts}>
              <Picture
                name={(kind === 'card' && getBankInfo(number).image) || 'account'}
                size={22}
                color={kind === 'card' ? undefined : colors.blue}
              />
              <Text numberOfLines={1} style={[themeStyles.typeTextStyle, styles.shrinking]}>
                {type}
              </Text>
            </Row>
            <ShareButton kind={kind} number={number} iban={item.iban} owner={owner || undefined} />
            <DropDown
              size={22}
              data={kind === 'card' ? [cardInformation] : accountSettings(item, navigation)}
            />
          </Row>
          <Row pointerEvents="box-none" style={styles.line}>
            <Row pointerEvents="none" style={[styles.texts, styles.numberAndName]}>
              <Text numberOfLines={1} size={fonts.smallFont} weight="Bold" style={{ flexShrink: 0 }}>
                {isolate(toFaDigit(number, kind === 'card', '-', 4))}
              </Text>
              <Text numberOfLines={1} size={fonts.smallFont} style={styles.shrinking}>
                {ownName(item)}
              </Text>
            </Row>
            <Balance
              balance={balance}
              loading={getBalanceLoading}
              ask={askBalance}
              isRevealed={isRevealed}
              onTurn={setRevealed}
              amountStyle={themeStyles.balanceTextStyle}
              unitStyle={themeStyles.reialTextStyle}
            />
          </Row>
        </View>
        {showServices && <ServiceBar {...props} askBalance={askBalance} />}
      </Animated.View>
    </View>
  );
});

/** The name that the customer has given; the bank's own names only repeat the number. */
function ownName({ number, accountName, cardName }: Item) {
  const shown = (name: string, length: number) => ` (${truncateLongerThan(length, name)}) `;
  // A name made up by the bank holds the word for account and the number in brackets: account 12
  // named 'حساب (12)' shows no name. Another name is cut for length at 15.
  if (accountName && !asText(accountName).includes(`حساب (${number})`)) return shown(accountName, 15);
  // Positions 12 to 15 are the last four digits of a 16-digit card number: 1234567890123456 gives
  // 3456, and a name with 'کارت 3456' isn't shown. The limit is 10 here.
  if (cardName && !asText(cardName).includes(`کارت ${asText(number).slice(12, 16)}`))
    return shown(cardName, 10);
  return '';
}

const styles = StyleSheet.create({
  summary: {
    height: HEIGHT,
    paddingHorizontal: 12,
    justifyContent: 'space-evenly',
    borderBottomWidth: 1,
    borderBottomColor: colors.grayBorder,
    backgroundColor: colors.white,
  },
  line: { gap: 12 },
  texts: { flex: 1, columnGap: 6 },
  // A name for which there is no room beside the number goes under it.
  numberAndName: { height: 40, flexWrap: 'wrap', alignContent: 'center' },
  shrinking: { flexShrink: 1 },
});
