/*
 * Shows a card whose name, number and expiry are typed on its own picture, and saves it through
 * useCardEditor. The editor holds the form, the owner and the errors, while this component keeps
 * only whether the number is being typed and the two fields that focus moves to. A typed or
 * scanned number goes to the editor, which looks up the owner; a full number leads on to the
 * month, a full month to the year, and a full year ends the typing. With `item` the number is
 * locked and the scanner left out.
 */
import { type ComponentProps, type ComponentRef, useRef, useState } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { getCardBankLogo } from '@/bank/bankDirectory';
import { addCardSpaceSeparator, addCardSpaceSeparatorWithStart, digitsIn } from '@/bank/digits';
import { CardPicture, inksOf } from '@/commons/components/CardPicture';
import { BackHeader } from '@/commons/ktv/BackHeader';
import { CardScanner } from '@/commons/ktv/CardScanner';
import { FailureDialog } from '@/commons/ktv/FailureDialog';
import { KTVButton } from '@/commons/ktv/KTVButton';
import { Screen } from '@/commons/ktv/Screen';
import { Picture } from '@/commons/ui/Picture';
import { Pressable } from '@/commons/ui/Pressable';
import { FixedRow, Row } from '@/commons/ui/Row';
import { Spinner } from '@/commons/ui/Spinner';
import { Text } from '@/commons/ui/Text';
import { TextInput } from '@/commons/ui/TextInput';
import { colors, fonts } from '@/commons/ui/theme';
import type { SavedCard } from '@/domain/counter/dashboardSlice';
import { useTranslation } from '@/i18n';
import type { PageProps } from '@/state/navigation';
import { readMonth } from './cardForm';
import { useCardEditor } from './useCardEditor';

/**
 * What a ref to the project's TextInput holds, with the focus and blur that the handlers below
 * call.
 */
type Field = ComponentRef<typeof TextInput>;

/**
 * Shared by the number, month and year fields. Without `as const` the values would widen to string
 * and no longer fit the props' literal types.
 */
const numeric = { keyboardType: 'numeric', align: 'center', autoComplete: 'off' } as const;

/** Adds a card to the counter, or edits the name and expiry of `item`. The fields lie on the card itself. */
export default function AddNewDashboardCard({
  navigation,
  route,
}: PageProps<'addNewDashboardCard', { item: SavedCard }>) {
  const { t } = useTranslation();
  // Undefined when a card is being added; each test of `item` below then takes the adding side.
  const item = route.params?.item;
  // changeNumber stays inside `editor` on purpose of its name: the local function that wraps it is
  // called the same.
  const { form, owner, errorName, isLoading, change, ...editor } = useCardEditor(item);
  // True while a new card's number is being entered. Tapping the prompt sets it, which mounts the
  // field with autoFocus; leaving the field empty brings the prompt back. While editing, onFocus
  // keeps it false.
  const [isTyping, setTyping] = useState(false);
  const month = useRef<Field>(null);
  const year = useRef<Field>(null);
  // Colours and logo follow the number in the form, so they can change while it is typed.
  const inks = inksOf(form.cardNumber);
  const logo = getCardBankLogo(form.cardNumber);

  // Serves the field and the scanner alike. The editor gets the text as it came, since withNumber
  // counts its characters before stripping them: "6104 33" is seven long but has six digits.
  const changeNumber = (text: string) => {
    editor.changeNumber(text);
    // Counted from `text`, because form.cardNumber still holds the former number until the next
    // render.
    if (digitsIn(text).length >= 16) month.current?.focus();
  };
  const changeMonth = (text: string) => {
    const expMonth = readMonth(text);
    // For "13" or "00" nothing is stored, and the field, whose value comes from the form, goes on
    // showing what it had. The test is for undefined and not for any falsy value, since an empty
    // string is a valid result and lets the field be cleared.
    if (expMonth === undefined) return;
    change({ expMonth });
    // "5" has become "05" by now and moves on at once, while "1" stays a single digit and waits.
    if (expMonth.length === 2) year.current?.focus();
  };
  const changeYear = (text: string) => {
    const expYear = digitsIn(text);
    // One digit is enough to save: "7" keeps the focus here and is padded to "07" by the editor.
    change({ expYear });
    if (expYear.length === 2) year.current?.blur();
  };

  // The place at the foot of the card shows one thing at a time: the spinner while the bank is
  // asked, otherwise the error, otherwise the owner. Typing a name sets isDefaultName to false, so
  // that a default no longer replaces it when the number changes. The taps setting of the
  // ScrollView lets its buttons react while the keyboard is open instead of merely closing it.
  return (
    <Screen>
      <BackHeader
        title={t(item ? 'Dashboard.editCard' : 'Dashboard.addNewCard')}
        onBack={navigation.goBack}
      />
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.padded}>
        <CardPicture cardNumber={form.cardNumber} style={styles.card}>
          <Row style={styles.top}>
            <CardField
              accessibilityLabel={t('Dashboard.cardName')}
              placeholder={t('Dashboard.cardName')}
              placeholderTextColor={colors.grayDarkIcon}
              maxLength={33}
              value={form.cardName}
              onChangeText={(cardName) => change({ cardName, isDefaultName: false })}
              box={styles.wide}
            />
            {logo && <Picture name={logo} size={52} />}
          </Row>
          {isTyping || form.cardNumber ? (
            <CardField
              {...numeric}
              accessibilityLabel={t('Dashboard.cardNumber')}
              autoFocus={isTyping}
              editable={!item}
              maxLength={16}
              size={fonts.xlargFont}
              color={item && inks.number}
              value={
                item
                  ? addCardSpaceSeparatorWithStart(item.cardNumber)
                  : addCardSpaceSeparator(form.cardNumber)
              }
              onChangeText={changeNumber}
              onFocus={() => setTyping(!item)}
              onBlur={() => setTyping(false)}
              box={[styles.number, item && styles.fixed]}
            />
          ) : (
            <Pressable onPress={() => setTyping(true)} style={[styles.field, styles.number]}>
              <Text align="center" color={colors.blue}>
                {t('Dashboard.enterManually')}
              </Text>
            </Pressable>
          )}
          <Row style={styles.foot}>
            <View style={styles.wide}>
              {isLoading ? (
                <Spinner size="small" color={inks.foot} />
              ) : errorName ? (
                <Text role="alert" size={fonts.smallFont} color={colors.redError} numberOfLines={3}>
                  {errorName}
                </Text>
              ) : (
                <Text color={inks.foot} numberOfLines={2}>
                  {owner}
                </Text>
              )}
            </View>
            <View>
              <Text align="center" size={fonts.xSmallFont} color={inks.foot}>
                {t('Dashboard.exDate')}
              </Text>
              <FixedRow style={styles.expiry}>
                <CardField
                  {...numeric}
                  ref={month}
                  accessibilityLabel={t('Dashboard.month')}
                  placeholder={t('Dashboard.month')}
                  maxLength={2}
                  value={form.expMonth}
                  onChangeText={changeMonth}
                  box={styles.short}
                />
                <Text color={inks.foot}>/</Text>
                <CardField
                  {...numeric}
                  ref={year}
                  accessibilityLabel={t('Dashboard.year')}
                  placeholder={t('Dashboard.year')}
                  maxLength={2}
                  value={form.expYear}
                  onChangeText={changeYear}
                  box={styles.short}
                />
              </FixedRow>
            </View>
          </Row>
        </CardPicture>
        {!item && <CardScanner onScanned={changeNumber} />}
      </ScrollView>
      <View style={styles.padded}>
        <KTVButton
          buttonText={t(item ? 'main.edit' : 'main.confirm')}
          disable={!editor.canSave}
          loading={isLoading}
          onPress={editor.save}
        />
      </View>
      <FailureDialog text={editor.serverError} forceMessage onDismiss={editor.hideError} />
    </Screen>
  );
}

/**
 * `box` styles the frame and everything else goes to the input. As the input's style is set after
 * the spread, a `style` from the caller has no effect; sizes belong in `box`.
 */
type CardFieldProps = ComponentProps<typeof TextInput> & { box: StyleProp<ViewStyle> };

/** A light box keeps what is typed readable on any bank's colours. */
const CardField = ({ box, ...props }: CardFieldProps) => (
  <View style={[styles.field, box]}>
    <TextInput {...props} style={{ height: '100%' }} />
  </View>
);

/**
 * CardField lays `box` over `field`, so later entries win: `number` raises the height from 38 to
 * 46, `short` takes away the side padding, and `fixed` removes frame and background so that a
 * locked number looks printed on the card.
 */
const styles = StyleSheet.create({
  padded: { padding: 16 },
  card: { height: 230 },
  top: { height: 52, gap: 12 },
  foot: { alignItems: 'flex-end', gap: 12 },
  expiry: { gap: 4, marginTop: 2 },
  wide: { flex: 1, minWidth: 0 },
  field: {
    height: 38,
    paddingHorizontal: 8,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: colors.grayBorder,
    backgroundColor: '#ffffffe0',
  },
  number: { height: 46, justifyContent: 'center' },
  fixed: { borderWidth: 0, backgroundColor: 'transparent' },
  short: { width: 56, paddingHorizontal: 0 },
});
