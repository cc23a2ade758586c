import { type ComponentRef, type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { convertNumberToEnglish } from '../../../bank/digits';
import { IdentityPicker } from '../../../commons/components/IdentityPicker';
import { KTVButton } from '../../../commons/components/KTVButton';
import { AmountField } from '../../../commons/ktv/AmountField';
import { KTVTextInput } from '../../../commons/ktv/KTVTextInput';
import { Row } from '../../../commons/ui/Row';
import type { TextInput } from '../../../commons/ui/TextInput';
import { AccountPinField } from '../../../domain/pin/AccountPinField';
import { CardPinFields } from '../../../domain/pin/CardPinFields';
import { useTranslation } from '../../../i18n';
import { useAppNavigation } from '../../../state/navigation';
import { AmountInWords } from '../form/AmountInWords';
import { CardData, PIN_ALONE } from '../form/CardData';
import { ReasonField } from '../form/ReasonField';
import { ConfirmTransactionModal } from './ConfirmTransactionModal';
import { OwnerLine, SourceBalance } from './EndLines';
import { IbanKinds } from './IbanKinds';
import { Link } from './Link';
import { getOperationType, type IbanType } from './transferKind';
import type { Ends } from './useEnds';
import { useSmartTransfer } from './useSmartTransfer';

export type SmartTransferHandle = { clearSmartTransfer: () => void };

type Props = {
  ref: Ref<SmartTransferHandle>;
  /** A tile has sent the customer here to choose a destination for its account or card. */
  hasIntent: boolean;
  onIntentMet: () => void;
};

/** One form for every transfer: its two ends decide which kind it is. */
export function SmartTransfer({ ref, hasIntent, onIntentMet }: Props) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const form = useSmartTransfer();
  const { ends, values, pins, errors, loading, confirmation, governmentId } = form;
  const { source, destination } = ends;
  const description = useRef<ComponentRef<typeof TextInput>>(null);

  useImperativeHandle(ref, () => ({ clearSmartTransfer: form.resetSmartTransferMoney }));

  const pickDestination = () => navigation.navigate('destinationTransferPicker');
  const meetIntent = useEffectEvent(() => {
    onIntentMet();
    pickDestination();
  });
  // The tile's source may come a moment after its intent.
  const isIntentDue = hasIntent && Boolean(source.entity);
  useEffect(() => {
    if (isIntentDue) meetIntent();
  }, [isIntentDue]);

  const afterPin = () => values.areDetailsOpen && description.current?.focus();
  const optional = values.isLarge ? '' : ` (${t('common.optional')})`;

  return (
    <>
      <ScrollView
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.page}
      >
        <IdentityPicker
          selectedIdentity={source}
          onPress={() => navigation.navigate('sourceTransferPicker')}
          showClear
          onClearPressed={form.handelClearSelectedSource}
        />
        <SourceBalance source={source} />
        <IdentityPicker
          selectedIdentity={destination}
          onPress={pickDestination}
          showClear
          onClearPressed={form.handelClearSelectedDestination}
        />
        <OwnerLine
          destination={destination}
          isLoan={ends.isLoan}
          loan={ends.loan}
          lacksLoanStatus={ends.lacksLoanStatus}
        />
        <AmountField
          value={values.amount}
          onChange={values.setAmount}
          errorMessage={errors?.amount}
          rightText={t('common.rial')}
          isLoading={loading.amount}
        />
        <AmountInWords amount={values.amount} />

        <View style={styles.fields}>
          {values.isReasonAsked && <ReasonField {...values.why} errorMessage={errors?.reason} />}
          <CardData {...pins.card.fields} />
          {values.iban && (
            <IbanKinds
              chosen={values.ibanType}
              canChoose={values.iban.canChoose}
              onChoose={values.setIbanType}
            />
          )}
          <AccountPinField
            {...pins.account.fields}
            placeholder={t(pins.account.fields.isCode ? 'common.otp' : 'common.accountPassword')}
            onSubmitEditing={afterPin}
          />
          <KTVTextInput
            Ref={description}
            placeholder={t('common.description') + optional}
            input={values.description}
            onChangeText={(text) => values.setDescription(convertNumberToEnglish(text))}
            errorMessage={errors?.description}
            textContentType="none"
          />
          {source.type === 'card' && (
            <CardPinFields
              {...pins.card.fields}
              {...PIN_ALONE}
              placeholder={t('common.secondPass')}
              onSubmitEditing={afterPin}
            />
          )}
          {values.hasExtras && !!destination.key && (
            <View style={{ gap: 4 }}>
              {values.areDetailsOpen && (
                <KTVTextInput
                  placeholder={t('transferMoney.transactionId')}
                  input={governmentId || values.paymentId}
                  editable={!governmentId}
                  onChangeText={(text) => values.setPaymentId(convertNumberToEnglish(text))}
                  keyboardType="numeric"
                  textContentType="none"
                />
              )}
              <Row style={{ justifyContent: 'space-between' }}>
                <LimitsLink ends={ends} ibanType={values.ibanType} />
                <Link
                  text={t(
                    `dashboard.common.${values.areDetailsOpen ? 'hideTransactionDetail' : 'moreDetail'}`,
                  )}
                  onPress={values.toggleDetails}
                />
              </Row>
            </View>
          )}
          <KTVButton
            buttonText={t('common.ok')}
            loading={loading.smartPage}
            disable={!form.canSubmit}
            onPress={form.submit}
          />
        </View>
      </ScrollView>
      <ConfirmTransactionModal {...confirmation.sheet} />
      {confirmation.dialog}
    </>
  );
}

function LimitsLink({ ends: { source, type }, ibanType }: { ends: Ends; ibanType: IbanType }) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  if (!type || !source.type) return <View />;

  const isCard = source.type === 'card';
  const title = t(isCard ? 'transferMoney.displayCardLimits' : 'transferMoney.displayAccountLimits');
  const { transactionType, serviceName } = getOperationType(type, ibanType);
  const subject = { type: source.type, number: source.key, isCard, serviceName };
  return (
    <Link
      text={title}
      onPress={() =>
        navigation.navigate('AocLimitModal', { ...subject, title, transactionType: t(transactionType) })
      }
    />
  );
}

const styles = StyleSheet.create({
  page: { padding: 16 },
  fields: { marginTop: 2, gap: 12 },
});
