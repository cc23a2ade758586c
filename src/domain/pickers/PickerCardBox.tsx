/*
 * Draws a row from which an account, card or IBAN is picked, optionally with a remove button and a
 * line for its balance. A tap hands the parent the entity with its loan type worked out. The
 * balance stays hidden until the customer asks for it: `Balance` then requests an update and
 * reveals the line once that is done, and the figure itself arrives from the parent through
 * `entity`.
 */
import { type ReactNode, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import type { Id } from '@/api/rows';
import { displayFormatNumber, getBankInfo } from '@/bank/bankDirectory';
import { addCommas, toFaDigit, toPersian } from '@/bank/digits';
import { isolate } from '@/commons/ui/isolate';
import { Picture } from '@/commons/ui/Picture';
import { Pressable } from '@/commons/ui/Pressable';
import { Row } from '@/commons/ui/Row';
import { Text } from '@/commons/ui/Text';
import { colors, fonts } from '@/commons/ui/theme';
import { useSpin } from '@/commons/ui/useSpin';
import { loanDetector } from '@/domain/records/records';
import { useBalance } from '@/domain/records/useBalance';
import { useTranslation } from '@/i18n';

type Kind = 'account' | 'card' | 'iban';
/**
 * A balance that is null or absent is unknown, whereas 0 is a known balance.
 */
type Item = { id: Id; number: string; balance?: number | null };

/** What a tap on a row tells. The list adds which side of the transfer it is. */
type PickedRow<Entity, Type> = {
  /**
   * The number shown, taken from `value`, and not the entity's `id`.
   */
  key: string;
  title: string;
  type: Type;
  entity: Entity;
  /**
   * Null for what is no loan; `isLoan` is derived from this.
   */
  loanType: ReturnType<typeof loanDetector>;
  isLoan: boolean;
};

type Props<Entity, Type> = {
  title: string;
  /** Under the title, in lighter letters. */
  subtitle?: string;
  /** The number that is shown, and the `key` of what is picked. */
  value: string;
  /**
   * 'BANK_LOGO' looks up the bank's picture by `value`, 'DOCUMENT' gives the general account
   * picture in blue, and without an icon there is none.
   */
  icon?: 'DOCUMENT' | 'BANK_LOGO';
  type: Type;
  entity: Entity;
  /** For own accounts and cards. What is asked for goes to their slice, and comes back in `entity`. */
  showBalance?: boolean;
  /**
   * Matters only together with `showBalance`, and only while the balance is revealed.
   */
  showRefreshBalance?: boolean;
  showRemove?: boolean;
  onRemove?: (entity: Entity, type: Type) => void;
  onPress: (picked: PickedRow<Entity, Type>) => void;
};

/** An account, a card or an IBAN in a list from which one is picked. */
export function PickerCardBox<Entity extends Item, Type extends Kind>({
  title,
  subtitle,
  value,
  icon,
  type,
  entity,
  showBalance,
  showRefreshBalance,
  showRemove,
  onRemove,
  onPress,
}: Props<Entity, Type>) {
  const { t } = useTranslation();
  // The lookup may find no image, and then the row is drawn without a picture, as it is when
  // `icon` is not given.
  const picture = icon === 'BANK_LOGO' ? getBankInfo(value).image : icon && 'account';

  // The loan type is worked out on the tap, not on each render.
  const pick = () => {
    const loanType = loanDetector(type, entity);
    onPress({ key: value, title, type, entity, loanType, isLoan: loanType !== null });
  };

  // The remove button stands beside the pressable item and not inside it, so removing does not
  // also pick. An IBAN gets no balance line even if `showBalance` is set. The key made of `id` and
  // `value` gives another entity a new `Balance`, so a revealed state does not pass from one
  // account to the next.
  return (
    <View style={styles.box}>
      <Row>
        <Pressable onPress={pick} style={styles.item}>
          <Row style={{ gap: 8 }}>
            {picture && (
              <Picture name={picture} size={20} color={icon === 'DOCUMENT' ? colors.blue : undefined} />
            )}
            <View style={{ flex: 1 }}>
              <Text weight="Bold">{toPersian(title)}</Text>
              {!!subtitle && (
                <Text size={fonts.smallFont} color={colors.extraLight}>
                  {toFaDigit(subtitle)}
                </Text>
              )}
            </View>
          </Row>
          <Text color={colors.grayDarker}>{isolate(displayFormatNumber(value))}</Text>
        </Pressable>
        {showRemove && (
          <Pressable
            accessibilityLabel={[t('common.remove'), title].filter(Boolean).join(' ')}
            onPress={() => onRemove?.(entity, type)}
            style={styles.remove}
          >
            <Picture name="delete" size={20} color={colors.orangeTheme} />
            <Text size={fonts.xSmallFont} color={colors.orangeTheme} align="center">
              {t('common.remove')}
            </Text>
          </Pressable>
        )}
      </Row>
      {showBalance && type !== 'iban' && (
        <Balance key={`${entity.id} ${value}`} kind={type} item={entity} canRefresh={showRefreshBalance} />
      )}
    </View>
  );
}

/**
 * Has two faces: a button that asks for the balance, and the revealed line with its amount, an
 * optional refresh and a button to hide it.
 */
function Balance({ kind, item, canRefresh }: { kind: 'account' | 'card'; item: Item; canRefresh?: boolean }) {
  const { t } = useTranslation();
  const { loading, update } = useBalance(kind);
  const [isRevealed, setRevealed] = useState(false);
  // Turns only while revealed, because the refresh picture is not drawn before that; the first
  // load shows dots instead.
  const turning = useSpin(loading && isRevealed);
  // Tests the type and not the truth of the value, so that a balance of 0 is shown as an amount.
  const isKnown = typeof item.balance === 'number';
  // Labels both the button that opens and the one that closes; `isOpen` is what tells them apart
  // for a screen reader.
  const showText = t('dashboard.cardAccountManagement.showBalance');

  // Revealing waits for the update to resolve, so an old amount does not flash up first. If there
  // is still no number by then, the line asks for an update in red.
  if (!isRevealed)
    return (
      <Row style={styles.balance}>
        <Control
          label={showText}
          isBusy={loading}
          onPress={() => update(item.id).then(() => setRevealed(true))}
        >
          <Picture name="OpenEyeIcon" size={18} color={colors.orangeTheme} />
          <Text size={fonts.smallFont} color={colors.orangeTheme}>
            {loading ? '...' : showText}
          </Text>
        </Control>
      </Row>
    );

  // Hiding only flips the local state. Opening the line again sends a new request, even if the
  // last balance is still at hand.
  return (
    <Row style={styles.balance}>
      {canRefresh && (
        <Control label={t('dashboard.account.update')} isBusy={loading} onPress={() => update(item.id)}>
          <Animated.View style={turning}>
            <Picture name="refresh" size={18} color={colors.orangeTheme} />
          </Animated.View>
        </Control>
      )}
      <Text color={isKnown ? colors.darkText : colors.redError} style={{ flex: 1 }}>
        {isKnown
          ? `${isolate(toPersian(addCommas(item.balance)))} ${t('common.rial')}`
          : t('common.needToUpdate')}
      </Text>
      <Control label={showText} isOpen onPress={() => setRevealed(false)}>
        <Picture name="CloseEyeIcon" size={18} color={colors.grayDarkIcon} />
      </Control>
    </Row>
  );
}

type ControlProps = {
  /**
   * Read out by screen readers; the refresh and hide buttons show a picture alone and have no
   * other name.
   */
  label: string;
  /**
   * Also disables the button, so a second tap cannot send another request while one is running.
   */
  isBusy?: boolean;
  /**
   * Left undefined on buttons other than the one that hides the balance, so they announce no
   * expanded state.
   */
  isOpen?: boolean;
  onPress: () => void;
  children: ReactNode;
};

const Control = ({ label, isBusy, isOpen, onPress, children }: ControlProps) => (
  <Pressable
    accessibilityLabel={label}
    aria-busy={isBusy}
    aria-expanded={isOpen}
    disabled={isBusy}
    hitSlop={8}
    onPress={onPress}
  >
    <Row style={{ height: 38, gap: 8 }}>{children}</Row>
  </Pressable>
);

const styles = StyleSheet.create({
  box: { borderWidth: 1, borderColor: colors.grayBorder, borderRadius: 6, backgroundColor: colors.white },
  item: { flex: 1, padding: 12, gap: 6 },
  remove: {
    alignSelf: 'stretch',
    minWidth: 56,
    paddingHorizontal: 6,
    alignItems: 'center',
    justifyContent: 'center',
  },
  balance: { paddingHorizontal: 12, gap: 8, borderTopWidth: 1, borderTopColor: colors.grayLightReceipt },
});
