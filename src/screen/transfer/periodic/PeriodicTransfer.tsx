/*
 * Draws the form for a standing order and passes every edit to `usePeriodicTransfer`, which holds
 * the values, the checks and the sending. Source and destination are chosen on other pages and
 * come back through that hook, while the start date comes from a picker at the bottom of the tree.
 * Fields report partial changes through `change` and get their messages from `errorOf`. Faults
 * without a field of their own appear in the failure dialog.
 */
import { type ComponentRef, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { displayFormatNumber, getBankInfo } from '@/bank/bankDirectory';
import { numPadReturnType } from '@/bank/labels';
import { daysBack, dayText } from '@/bank/periods';
import { AmountField } from '@/commons/ktv/AmountField';
import { FailureDialog } from '@/commons/ktv/FailureDialog';
import { JalaliDatePicker, type JalaliDatePickerRef } from '@/commons/ktv/JalaliDatePicker';
import { KTVButton } from '@/commons/ktv/KTVButton';
import { KTVTextInput } from '@/commons/ktv/KTVTextInput';
import { isolate } from '@/commons/ui/isolate';
import { Picture } from '@/commons/ui/Picture';
import { Pressable } from '@/commons/ui/Pressable';
import { Row } from '@/commons/ui/Row';
import { Text } from '@/commons/ui/Text';
import type { TextInput } from '@/commons/ui/TextInput';
import { colors, fonts } from '@/commons/ui/theme';
import { AccountPinField } from '@/domain/pin/AccountPinField';
import { useTranslation } from '@/i18n';
import { useAppNavigation } from '@/state/navigation';
import { ReasonField } from '../form/ReasonField';
import { useRevealedBalance } from '../form/useRevealedBalance';
import { Withdrawable } from '../form/Withdrawable';
import { Repetition } from './Repetition';
import { secretOf } from './standingOrder';
import { usePeriodicTransfer } from './usePeriodicTransfer';

/** The tab on which a standing order is registered. */
export function PeriodicTransfer() {
  const { t, language, byLanguage } = useTranslation();
  const navigation = useAppNavigation();
  // The rest, kept as `page`, supplies `submit`, `message` and `dismiss` for the button and the
  // dialog.
  const { source, destination, form, change, why, pin, sending, errorOf, ...page } = usePeriodicTransfer();
  // Called even before a source is chosen, as hooks must run on each render. The balance itself is
  // drawn once `source.id` is defined.
  const balance = useRevealedBalance('account', source.id);
  const picker = useRef<JalaliDatePickerRef>(null);
  // Shared by two fields: the description moves on to it as its `next`, and the PIN field attaches
  // it. Without either end the keyboard's next key would lead nowhere.
  const password = useRef<ComponentRef<typeof TextInput>>(null);
  // Opened by a tap on the date row and also by submitting the amount, so the user goes from the
  // amount straight to the date.
  const showPicker = () => picker.current?.showPicker();

  // Stays undefined until a day is chosen, which leaves the placeholder in the row. The same text
  // marks the chosen day in the picker, so both have to be written in the same language.
  const startDate = form.startDate && dayText(form.startDate, language);
  const logo = getBankInfo(destination.number).image;

  // While an order is being sent the scroll view takes no touches, so the fields can't be changed
  // by tapping under a running request. The PIN field is asked for as long as no source is chosen,
  // because whether a PIN is needed depends on the account.
  return (
    <>
      <ScrollView
        contentContainerStyle={styles.form}
        keyboardShouldPersistTaps="handled"
        pointerEvents={sending.isSending ? 'none' : 'auto'}
      >
        <View>
          <Choice
            label={t('common.source')}
            value={displayFormatNumber(source.number)}
            onPress={() => navigation.navigate('selectSourceHavale')}
          />
          {source.id !== undefined && <Withdrawable {...balance} />}
        </View>
        <View>
          <Choice
            label={t('common.destination')}
            value={displayFormatNumber(destination.number)}
            onPress={() => navigation.navigate('selectDistHavale')}
          />
          {Boolean(destination.name) && (
            <Row style={styles.owner}>
              {logo && <Picture name={logo} size={20} />}
              <Text size={fonts.smallFont} color={colors.grayDarker} style={{ flexShrink: 1 }}>
                {destination.name}
              </Text>
            </Row>
          )}
        </View>
        <AmountField
          value={form.amount}
          onChange={(amount) => change({ amount })}
          placeholder={t('common.amount')}
          rightText={t('common.rial')}
          errorMessage={errorOf('amount')}
          returnKeyType={numPadReturnType()}
          onSubmitEditing={showPicker}
        />
        <Choice label={t('transferMoney.startDate')} value={startDate} onPress={showPicker} />
        <Repetition form={form} change={change} periodError={errorOf('period')} />
        <ReasonField {...why} />
        <KTVTextInput
          input={form.description}
          align="start"
          onChangeText={(description) => change({ description })}
          placeholder={t('common.description')}
          errorMessage={errorOf('description')}
          returnKeyType="next"
          next={password}
          textContentType="none"
        />
        <AccountPinField
          {...pin.fields}
          isAsked={pin.isAsked || !source.number}
          pinRef={password}
          placeholder={t(secretOf(source).name)}
          failureTitle={t('common.error')}
        />
      </ScrollView>
      <View style={styles.footer}>
        <KTVButton
          buttonText={t('common.submit')}
          disable={sending.isShut}
          loading={sending.isSending}
          onPress={page.submit}
        />
      </View>
      <JalaliDatePicker
        ref={picker}
        type={byLanguage('Jalali', 'Gregorian')}
        minDate={dayText(tomorrow(), language)}
        yearCount={10}
        selectedDate={startDate}
        onConfirm={(date) => change({ startDate: date })}
        pickerTitleText={t('transferMoney.startDate')}
        pickerCancelBtnText={t('common.cancel')}
        pickerConfirmBtnText={t('common.ok')}
      />
      <FailureDialog text={page.message} title={t('common.error')} forceMessage onDismiss={page.dismiss} />
      {sending.dialog}
    </>
  );
}

/**
 * `daysBack` counts into the past, so -1 is the day after today. It is worked out on each render,
 * which keeps the limit right when the page stays open past midnight. The picker thus starts at
 * tomorrow, although the form's check also accepts today.
 */
const tomorrow = () => daysBack(-1);

/** A field that is filled elsewhere. */
const Choice = ({ label, value, onPress }: { label: string; value?: string; onPress: () => void }) => (
  <Pressable accessibilityLabel={value ? `${label} ${value}` : label} onPress={onPress}>
    <KTVTextInput aria-hidden editable={false} input={value && isolate(value)} placeholder={label} />
  </Pressable>
);

/**
 * Defined below the component that uses it, which works because the component reads it when it
 * renders, after the module has loaded.
 */
const styles = StyleSheet.create({
  form: { padding: 16, gap: 12 },
  owner: { gap: 8, paddingTop: 8, paddingHorizontal: 4 },
  footer: { paddingHorizontal: 16, paddingVertical: 10 },
});
