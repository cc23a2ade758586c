/*
 * Gives the older pages the parts they share for an account or a card: a balance behind an eye, a
 * share button and an account's menu. `Balance` keeps no state; the page owns the balance, the
 * loading mark and whether it is revealed, and hears of each turn through `onTurn`. `ShareButton`
 * builds its text from its props when pressed and holds only its own short lock.
 */
import { useState } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import type { Account } from '@/api/answers/accounts';
import type { Id } from '@/api/rows';
import { addSeparator, toFaDigit, toPersian } from '@/bank/digits';
import { isolate } from '@/commons/ui/isolate';
import { Picture } from '@/commons/ui/Picture';
import { Pressable } from '@/commons/ui/Pressable';
import { Row } from '@/commons/ui/Row';
import { Text } from '@/commons/ui/Text';
import { colors, fonts } from '@/commons/ui/theme';
import { resourcesI18n, useTranslation } from '@/i18n';
import { shareText } from '@/platform/share';
import type { AppNavigation } from '@/state/navigation';

// What the older pages show of an account or a card.

type BalanceProps = {
  /**
   * Null or missing shows as an error once revealed and not loading; 0 is a real balance and shows
   * as an amount.
   */
  balance?: number | null;
  loading: boolean;
  /** Missing where the bank tells no balance: then the one that is known shows at once. */
  ask?: () => void;
  isRevealed: boolean;
  onTurn: (isRevealed: boolean) => void;
  /** Persian digits in English too, as those of the numbers beside it. */
  isPersian?: boolean;
  amountStyle?: StyleProp<TextStyle>;
  unitStyle?: StyleProp<TextStyle>;
};

/** A balance that is asked for when its eye is opened. */
export function Balance({
  balance,
  loading,
  ask,
  isRevealed,
  onTurn,
  isPersian = false,
  amountStyle,
  unitStyle,
}: BalanceProps) {
  const { t } = useTranslation();

  const amount = toFaDigit(balance ?? '', true);
  // Without `ask` there is no eye to open, so the balance is never hidden, whatever `isRevealed`
  // says.
  const isHidden = ask !== undefined && !isRevealed;
  // Opening asks for the balance anew each time; closing only hides it. A balance that was closed
  // while loading can't be opened again until the load ends, which prevents a second request for
  // it.
  const turn = () => {
    if (isHidden && loading) return;
    if (isHidden) ask();
    onTurn(isHidden);
  };

  return (
    <Row style={{ gap: 4 }}>
      {isHidden ? null : loading ? (
        <Text>...</Text>
      ) : typeof balance === 'number' ? (
        <>
          <Text style={[amountStyle, { color: '#707070' }]}>
            {isolate(isPersian ? toPersian(amount) : amount)}
          </Text>
          <Text color={colors.blue} style={unitStyle}>
            {t('listItem.rial')}
          </Text>
        </>
      ) : (
        <Text size={fonts.smallFont} color={colors.red}>
          {t('listItem.invetoryError')}
        </Text>
      )}
      {/* One button for both, and never disabled: the keyboard's focus stays on it. */}
      {ask && (
        <Pressable
          accessibilityLabel={t('listItem.showBalance')}
          aria-busy={loading}
          aria-expanded={!isHidden}
          hitSlop={isHidden ? undefined : 8}
          onPress={turn}
        >
          <Row style={{ gap: 4 }}>
            <Picture
              name={isHidden ? 'eye' : 'eye_off'}
              size={20}
              color={isHidden ? colors.orangeTheme : undefined}
            />
            {isHidden && <Text size={fonts.smallFont}>{loading ? '...' : t('listItem.showBalance')}</Text>}
          </Row>
        </Pressable>
      )}
    </Row>
  );
}

/**
 * Owners without a name are left out, so three owners of whom the second has none give "A - C". No
 * owners give an empty text.
 */
export const ownersOf = ({ owners }: Pick<Account, 'owners'>) =>
  (owners ?? []).flatMap(({ fullName }) => fullName || []).join(' - ');

/**
 * A missing `owner` leaves its line out of the message, while an empty one keeps the label with
 * nothing after it. An empty `iban` is left out like a missing one.
 */
type Shared = { kind: 'account' | 'card'; number: string; iban?: string; owner?: string };

function makeShareMessage({ kind, number, iban, owner }: Shared) {
  const { t } = resourcesI18n;
  return [
    `${t(kind === 'card' ? 'main.cardNumber' : 'main.accountNumber')} : `,
    kind === 'card' ? `  ${addSeparator(number)}` : `  ${number ?? ''} `,
    iban && `${t('main.iban')} : ${iban}`,
    owner !== undefined && `${t('main.owner')} : ${owner} `,
    t('main.olvanaBank'),
  ]
    .filter(Boolean)
    .join('\n');
}

export function ShareButton(shared: Shared) {
  const { t } = useTranslation();
  const [shareEnable, setShareEnable] = useState(true);

  const share = async () => {
    // Locked before the share sheet opens, so that a second press doesn't open another.
    setShareEnable(false);
    // A rejected share is swallowed; otherwise the next line would not run and the button would
    // stay disabled.
    await shareText(makeShareMessage(shared)).catch(() => {});
    // The third argument is handed to `setShareEnable`, so the button works again half a second
    // after sharing ends.
    setTimeout(setShareEnable, 500, true);
  };

  return (
    <Pressable accessibilityLabel={t('listItem.share')} disabled={!shareEnable} hitSlop={8} onPress={share}>
      <Picture name="share" size={22} color={shareEnable ? colors.orangeTheme : colors.grayDark} />
    </Pressable>
  );
}

/** An account's menu. One that takes one-time codes has no PIN to change. */
export function accountSettings(
  { id, passwordType }: { id: Id; passwordType?: number },
  navigation: AppNavigation,
) {
  const { t } = resourcesI18n;
  const information = {
    title: t('AccountsListScreen.accountInfo'),
    onPress: () => navigation.navigate('accountInfo', { accountId: id }),
  };
  const password = {
    title: t('AccountsListScreen.changeAccountPin'),
    onPress: () => navigation.navigate('changeAccPassword', { accountId: id }),
  };
  // Only type 1 loses the PIN entry. A missing `passwordType` keeps both.
  return passwordType === 1 ? [information] : [information, password];
}
