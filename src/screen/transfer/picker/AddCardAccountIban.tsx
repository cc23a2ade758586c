/*
 * Draws the form for a new destination: an account number or IBAN in one field, a card in four
 * boxes, and under them the owner that the bank names. Number, owner, errors and permissions to
 * inquire or save all come from `useNewDestination`; this component keeps no state of its own.
 * Typed and scanned input goes into that hook, and its answer comes back as the props of the
 * fields and buttons.
 */
import { StyleSheet, View } from 'react-native';
import { getBankInfo } from '@/bank/bankDirectory';
import { ActionButton } from '@/commons/components/ActionButton';
import { ButtonsSection } from '@/commons/components/ButtonsSection';
import { InquiryView } from '@/commons/components/InquiryView';
import { useBankBins } from '@/commons/components/useBankBins';
import { CardScanner } from '@/commons/ktv/CardScanner';
import { KTVTextInput } from '@/commons/ktv/KTVTextInput';
import { Row } from '@/commons/ui/Row';
import { Text } from '@/commons/ui/Text';
import { colors } from '@/commons/ui/theme';
import type { DestinationType } from '@/domain/pickers/pickerSlice';
import { useTranslation } from '@/i18n';
import { CardNumberBoxes, enterGroup } from './CardNumberBoxes';
import { destinationTexts } from './destinationTexts';
import { ExistingItem } from './ExistingItem';
import { useNewDestination } from './useNewDestination';

/**
 * `onContinuePressed` isn't tied to a button here. It is handed to `useNewDestination`, whose
 * handlers the buttons call.
 */
type Props = { type: DestinationType; onContinuePressed: () => void };

/** Takes a destination that isn't saved yet, and shows whose it is. */
export function AddCardAccountIban({ type, onContinuePressed }: Props) {
  const { t } = useTranslation();
  const { getBankNameByLang } = useBankBins();
  const form = useNewDestination(type, onContinuePressed);
  const { number, groups, error, holder } = form;

  // All three names are worked out and `type` picks one. An account gets a fixed bank name, as its
  // number isn't looked up. A card asks the list from `useBankBins` first and falls back to the
  // built-in directory when that gives null or undefined.
  const bankName = {
    account: t('bankNames.rawNames.olvana'),
    card: getBankNameByLang(number) ?? getBankInfo(number).name,
    iban: getBankInfo(number).name,
  }[type];

  // One element for two places: beside an account number, and beside the payment id when one is
  // needed. An IBAN, or a card without a payment id, has no inquiry button in this form.
  const inquiryButton = (
    <View style={styles.inquiry}>
      <ActionButton
        label={t('common.inquiry')}
        backgroundColor={form.canInquire ? colors.greenJade : colors.grayDark}
        disabled={!form.canInquire}
        loading={form.isInquiring}
        onPress={form.handleInquiry}
      />
    </View>
  );

  // The return key inquires under the same condition as the button, so it can't get round a
  // disabled one. An `error` takes the place of the inquiry result, whereas an `objection` is
  // shown within it. A scanned text is entered as if typed into the first box, so sixteen digits
  // are spread over all four. The cancel button serves here to go on without saving, and unlike
  // the submit button it isn't disabled by `canSave`.
  return (
    <View style={styles.form}>
      {type === 'card' ? (
        <CardNumberBoxes groups={groups} onChange={form.setGroups} />
      ) : (
        <Row style={styles.line}>
          <KTVTextInput
            input={number}
            keyboardType="numeric"
            maxLength={form.longest}
            onChangeText={form.setNumber}
            onSubmitEditing={form.canInquire ? form.handleInquiry : undefined}
            placeholder={t(type === 'account' ? 'common.accountNumber' : 'common.ibanNumber')}
            textContentType="none"
            style={{ flex: 1 }}
          />
          {type === 'account' && inquiryButton}
        </Row>
      )}
      {form.isGovernmentFunds && (
        <Row style={styles.line}>
          <KTVTextInput
            input={form.typedPaymentId}
            onChangeText={form.setPaymentId}
            placeholder={t('transferMoney.paymentId')}
            textContentType="none"
            style={{ flex: 1 }}
          />
          {inquiryButton}
        </Row>
      )}
      <View aria-live="polite" style={styles.result}>
        {error ? (
          <Text color={colors.redError}>{error}</Text>
        ) : (
          <InquiryView
            number={number}
            name={form.owner}
            bankName={bankName}
            loading={form.isInquiring}
            errorMessage={form.objection}
          />
        )}
      </View>
      {holder && <ExistingItem title={t(destinationTexts[type].saved)} item={holder} />}
      {type === 'card' && (
        <CardScanner
          onScanned={(text) => form.setGroups(enterGroup(groups, 0, text))}
          style={{ marginVertical: 0 }}
        />
      )}
      <ButtonsSection
        submitText={t('common.saveAndConfirm')}
        disabled={!form.canSave}
        onSubmit={form.handleSaveAndContinuePressed}
        cancelText={t('common.continue')}
        onCancel={form.handleContinuePressed}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  form: { padding: 16, gap: 10 },
  line: { gap: 8 },
  inquiry: { width: 84, flexDirection: 'row' },
  // Keeps its room while it is empty: the buttons don't jump when the owner comes.
  result: { minHeight: 24, justifyContent: 'center' },
});
