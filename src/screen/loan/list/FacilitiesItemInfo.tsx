/*
 * Draws one loan as a card: a face with its title, controls and details, and below it a bar of
 * actions that a press on the face opens or closes. What is shown and which controls work comes
 * from `useFacilitiesItemInfo`, what the buttons do from `useLoanActions`, and the bar's state and
 * height from `useActionBar`. The component joins the three and keeps no state itself.
 */
import { Animated, StyleSheet, View } from 'react-native';
import { toPersian } from '@/bank/digits';
import { LoadingComponent } from '@/commons/ktv/LoadingComponent';
import { isolate } from '@/commons/ui/isolate';
import { Menu } from '@/commons/ui/Menu';
import { Picture, type PictureName } from '@/commons/ui/Picture';
import { Pressable } from '@/commons/ui/Pressable';
import { Row } from '@/commons/ui/Row';
import { Text } from '@/commons/ui/Text';
import { cardShadowStyle, colors, fonts } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';
import type { ListedLoan } from '../loanSlice';
import { BAR_HEIGHT, type Info, useActionBar, useFacilitiesItemInfo } from './useFacilitiesItemInfo';
import { type Place, useLoanActions } from './useLoanActions';

/**
 * Also greys the refresh icon while a refresh is running.
 */
const tint = (isUsable: boolean) => (isUsable ? colors.orangeTheme : colors.grayDark);

/** A loan's card. One that lacks a number or its borrower is shown as faulty, and can't be paid. */
export function FacilitiesItemInfo({ item, index, ...place }: Place & { item: ListedLoan; index: number }) {
  const { t } = useTranslation();
  // `btnDisable` turns the title red and blocks the menu, payment, status and statement.
  // Refreshing and deleting do not depend on it, so a faulty loan can still be loaded again or, in
  // a list that isn't the user's own, removed. Sharing has its own flag.
  const { btnDisable, accountTypeTitle, cardInfo, shareTouchable, shareCardInfo } = useFacilitiesItemInfo(
    item,
    place,
  );
  const actions = useLoanActions(item, place);
  // `isOpen` is what assistive technology is told, `isDrawn` decides whether the bar is mounted at
  // all, and `height` is the animated height of its frame. The row inside has a fixed height, so a
  // partly open bar is clipped and not squeezed.
  const bar = useActionBar(index === 0);

  // Every loan's menu has the account's information; the PIN change is added only where
  // `loanIdType` is 'MyAccount'.
  const settingData = [{ title: t('AccountsListScreen.accountInfo'), onPress: actions.onPressAccountInfo }];
  const pinChange = {
    title: t('AccountsListScreen.changeAccountPin'),
    onPress: actions.onPressChangeAccPass,
  };

  // The pressable that fills the face comes first and so lies beneath the rest. The head's
  // `box-none` lets touches through except on its buttons, and `none` on the title and the details
  // lets them through entirely. Without these settings, presses on the text would not reach the
  // toggle. The details use their labels as keys, so labels within a card must differ.
  return (
    <View style={styles.card}>
      <View style={styles.face}>
        {/* Behind the rest, so that no button lies within another. */}
        <Pressable
          accessibilityLabel={`${accountTypeTitle} ${item.accountNumber ?? ''}`}
          aria-expanded={bar.isOpen}
          onPress={bar.toggle}
          style={StyleSheet.absoluteFill}
        />
        <Row pointerEvents="box-none" style={styles.head}>
          <Row pointerEvents="none" style={styles.title}>
            <Picture name="account" size={20} color={colors.blue} />
            <Text
              weight="Bold"
              color={btnDisable ? colors.redError : colors.blue}
              numberOfLines={2}
              style={{ flexShrink: 1 }}
            >
              {accountTypeTitle}
            </Text>
          </Row>
          <LoadingComponent
            size={20}
            loading={actions.refreshing}
            iconColor={tint(!actions.refreshing)}
            onPress={actions.refreshItem}
          />
          <Pressable
            accessibilityLabel={t('common.share')}
            disabled={!shareTouchable}
            onPress={shareCardInfo}
            style={styles.control}
          >
            <Picture name="share" size={20} color={tint(shareTouchable)} />
          </Pressable>
          <Menu
            accessibilityLabel={t('common.options')}
            disabled={btnDisable}
            items={item.loanIdType === 'MyAccount' ? [...settingData, pinChange] : settingData}
            offset={{ top: 31 }}
          >
            <View style={styles.control}>
              <Picture name="setting" size={20} color={tint(shareTouchable)} />
            </View>
          </Menu>
        </Row>
        <View pointerEvents="none">
          {cardInfo.map((info) => (
            <InfoItem key={info.label} {...info} />
          ))}
        </View>
      </View>
      {bar.isDrawn && (
        <Animated.View style={{ height: bar.height, overflow: 'hidden' }}>
          <Row style={styles.bar}>
            <Action
              icon="payment"
              text={t('Loan.pay')}
              disabled={btnDisable}
              onPress={actions.onPressPayLoan}
            />
            <Action
              icon="statement"
              text={t('Loan.loanStatus')}
              disabled={btnDisable}
              onPress={actions.onPressLoanStatus}
            />
            {place.isMine ? (
              <Action
                icon="statement"
                text={t('Loan.statement')}
                disabled={btnDisable}
                onPress={actions.onPressStatement}
              />
            ) : (
              <Action icon="delete" text={t('Loan.delete')} onPress={actions.onDelete} />
            )}
          </Row>
        </Animated.View>
      )}
    </View>
  );
}

/**
 * An empty or missing value is replaced by the error text in red, so a gap in the data is seen and
 * not left blank. The text on the right, such as a unit, is shown in either case.
 */
function InfoItem({ label, value, icon, rightText }: Info) {
  const { t } = useTranslation();
  // The label takes the width that is left over and is cut to one line, which keeps the value at
  // the row's far end.
  return (
    <Row style={styles.info}>
      <Picture name={icon} size={18} color={colors.orangeTheme} />
      <Text size={fonts.smallFont} color={colors.grayDarker} numberOfLines={1} style={{ flex: 1 }}>
        {label}
      </Text>
      <Text color={value ? colors.black : colors.redError} numberOfLines={1}>
        {value ? isolate(toPersian(value)) : t('common.error')}
      </Text>
      {rightText && (
        <Text size={fonts.smallFont} color={colors.grayDarker}>
          {rightText}
        </Text>
      )}
    </Row>
  );
}

type ActionProps = { icon: PictureName; text: string; disabled?: boolean; onPress: () => void };

/**
 * `disabled` falls back to false because the delete action passes none, and the icon's colour is
 * worked out from it.
 */
const Action = ({ icon, text, disabled = false, onPress }: ActionProps) => (
  <Pressable disabled={disabled} onPress={onPress} style={styles.action}>
    <Picture name={icon} size={24} color={tint(!disabled)} />
    <Text size={fonts.smallFont} align="center" color={disabled ? colors.grayDark : colors.grayText}>
      {text}
    </Text>
  </Pressable>
);

/**
 * `BAR_HEIGHT` is shared with the module that supplies the animated height, so the row and its
 * frame can agree; a number written here could drift from it. In the head, a 20 point icon with 7
 * points of padding on each side is 34 high, which with the head's own 6 above and below makes its
 * minimum of 46.
 */
const styles = StyleSheet.create({
  card: { ...cardShadowStyle, borderRadius: 3, backgroundColor: colors.white },
  face: { paddingHorizontal: 12, paddingBottom: 10 },
  head: { minHeight: 46, paddingVertical: 6 },
  title: { flex: 1, gap: 6 },
  // As much room as the picture that refreshes has around it.
  control: { padding: 7 },
  info: { height: 29, gap: 8 },
  bar: { height: BAR_HEIGHT, borderTopWidth: 1, borderTopColor: colors.grayLightBorder },
  action: { flex: 1, height: '100%', alignItems: 'center', justifyContent: 'center', gap: 4 },
});
