import { useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { addCardSpaceSeparator, addCommas, asText, firstLetters } from '@/bank/digits';
import { useItemWidth } from '@/commons/components/Carousel';
import { Picture } from '@/commons/ui/Picture';
import { Pressable } from '@/commons/ui/Pressable';
import { Row } from '@/commons/ui/Row';
import { Text } from '@/commons/ui/Text';
import { colors, fonts } from '@/commons/ui/theme';
import { useSpin } from '@/commons/ui/useSpin';
import { type AccountDto, type CardModel, hasService } from '@/domain/records/records';
import { useBalance } from '@/domain/records/useBalance';
import { useTranslation } from '@/i18n';
import { SCREEN, useScreenWidth } from '@/platform/screen';

type Props = {
  info: AccountDto | CardModel;
  content: 'account' | 'card';
  big?: boolean;
  /** Whether the balance may be looked at. */
  activeBalance: boolean;
  /** Opens what else there is to do with the account or card. */
  handleSetting: () => void;
};

/** An account or a card, drawn like a card of the bank. */
export function AccountBox({ info, content, big = false, activeBalance, handleSetting }: Props) {
  const { t } = useTranslation();
  const name = nameLine(content, info);
  const screenWidth = useScreenWidth();
  const itemWidth = useItemWidth();
  const size = big
    ? { width: screenWidth * 0.84, minHeight: SCREEN.height > 500 ? 200 : 180 }
    : { width: itemWidth, minHeight: (itemWidth * 2) / 3 };
  const numberSize = Math.min(fonts.xlargFont, Math.floor((size.width - 2 * PADDING) / NUMBER_WIDTH));
  return (
    <View style={[styles.box, size]}>
      <Picture name="OlvanaCard" style={[styles.face, !big && styles.apart]} />
      <Row style={styles.line}>
        <Picture name="LogoWithTextIcon" size={40} />
        <Text weight="Bold" numberOfLines={1} align="end" style={{ flex: 1 }}>
          {info.type}
        </Text>
      </Row>
      <View>
        <Text size={numberSize} weight="Bold" align="center">
          {content === 'card' ? addCardSpaceSeparator(info.number) : info.number}
        </Text>
        {!!name && (
          <Text size={fonts.smallFont} align="center" numberOfLines={1}>
            {name}
          </Text>
        )}
      </View>
      <Row style={[styles.line, styles.foot]}>
        <Pressable hitSlop={10} onPress={handleSetting}>
          <Text size={fonts.smallFont} weight="Bold">
            {t('common.options')}
          </Text>
        </Pressable>
        {activeBalance && <Balance key={info.id} info={info} content={content} />}
      </Row>
    </View>
  );
}

/** Says nothing that the number doesn't say: names that the bank has made of it are left out. */
function nameLine(content: Props['content'], info: Props['info']) {
  const name = asText(info.name);
  const madeUp = content === 'account' ? 'حساب (' : `کارت ${asText(info.number).slice(-4)}`;
  if (!name || name.startsWith(madeUp)) return undefined;
  return ` (${firstLetters(name, /^[a-z\s]*$/i.test(name) ? 10 : 20)}...)`;
}

/** Hidden until it is asked for. */
function Balance({ info, content }: Pick<Props, 'info' | 'content'>) {
  const { t } = useTranslation();
  const { loading, update } = useBalance(content);
  const [revealed, setRevealed] = useState(false);
  const turning = useSpin(loading);

  const refresh = async () => {
    if (hasService(info, 'Account_Balance', 'Card_Balance')) await update(info.id);
  };
  const reveal = async () => {
    if (loading) return;
    await refresh();
    setRevealed(true);
  };

  const showBalance = t('dashboard.cardAccountManagement.showBalance');

  return (
    <Row style={styles.balance}>
      {revealed &&
        (info.balance === null ? (
          <Text size={fonts.smallFont} color={colors.redError}>
            {t('dashboard.account.needsUpdate')}
          </Text>
        ) : (
          // The unit stands to the left of the amount in both languages.
          <View style={styles.amount}>
            <Text size={fonts.smallFont}>{t('common.rial')}</Text>
            <Text weight="Bold">{addCommas(info.balance)}</Text>
          </View>
        ))}
      {/* One button for both, and never disabled: the keyboard's focus stays on it. */}
      {revealed && info.balance === null ? null : (
        <Pressable
          accessibilityLabel={showBalance}
          aria-busy={loading}
          aria-expanded={revealed}
          hitSlop={revealed ? 8 : 10}
          onPress={revealed ? () => setRevealed(false) : reveal}
        >
          <Row style={styles.balance}>
            <Picture name={revealed ? 'CloseEyeIcon' : 'OpenEyeIcon'} size={20} color={colors.darkText} />
            {!revealed && <Text size={fonts.smallFont}>{loading ? '...' : showBalance}</Text>}
          </Row>
        </Pressable>
      )}
      {revealed && (
        <Pressable
          accessibilityLabel={t('dashboard.account.update')}
          aria-busy={loading}
          disabled={loading}
          hitSlop={8}
          onPress={refresh}
        >
          <Animated.View style={turning}>
            <Picture name="RefreshIcon" size={20} color={colors.darkText} />
          </Animated.View>
        </Pressable>
      )}
    </Row>
  );
}

const PADDING = 20;
/** The width of a card's number, in font sizes. */
const NUMBER_WIDTH = 11;

const styles = StyleSheet.create({
  box: {
    paddingVertical: 14,
    paddingHorizontal: PADDING,
    justifyContent: 'space-between',
  },
  face: { borderRadius: 12, overflow: 'hidden' },
  // Boxes side by side touch each other; their pictures don't.
  apart: { left: 6, right: 6 },
  line: { justifyContent: 'space-between', gap: 8 },
  // On a narrow phone a long balance takes a line of its own.
  foot: { flexWrap: 'wrap', rowGap: 4 },
  balance: { flexShrink: 1, flexWrap: 'wrap', columnGap: 6 },
  amount: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
