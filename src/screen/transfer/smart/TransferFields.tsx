/*
 * Draws the fields of a transfer and passes what is typed to `useTransferFields`, which returns
 * the values, the PIN fields, the errors and whether the form may be sent. Which fields appear
 * follows from the two ends and those values: the ways to an IBAN, a card's second password and
 * the extra details come and go. The button calls `submit`, and the page reaches the typed text
 * only through the `clear` handle. `Description` and `Details` are memoized, so they stay as they
 * are while their props do.
 */
import { type ComponentRef, memo, type Ref, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { codeIn, convertNumberToEnglish } from '@/bank/digits';
import { KTVButton } from '@/commons/components/KTVButton';
import { AmountField } from '@/commons/ktv/AmountField';
import { KTVTextInput } from '@/commons/ktv/KTVTextInput';
import { Row } from '@/commons/ui/Row';
import type { TextInput } from '@/commons/ui/TextInput';
import { AccountPinField } from '@/domain/pin/AccountPinField';
import { CardPinFields } from '@/domain/pin/CardPinFields';
import { useTranslation } from '@/i18n';
import { LayoutIsland } from '@/platform/LayoutIsland';
import { useAppNavigation } from '@/state/navigation';
import { AmountInWords } from '../form/AmountInWords';
import { CardData, PIN_ALONE } from '../form/CardData';
import { MissingRules } from '../form/MissingRules';
import { ReasonField } from '../form/ReasonField';
import { IbanKinds } from './IbanKinds';
import { Link } from './Link';
import { getOperationType, type IbanType } from './transferKind';
import type { Ends } from './useEnds';
import type { FieldsHandle, TransferForm } from './useSmartTransfer';
import { useTransferFields } from './useTransferFields';

type Input = ComponentRef<typeof TextInput>;

/** All that is typed. It is kept here, so that a key draws neither the page nor the fields it leaves alone. */
export function TransferFields({ ref, form }: { ref: Ref<FieldsHandle>; form: TransferForm }) {
  const { t } = useTranslation();
  const { ends, why, loading } = form;
  // `form` brings what the page knows and the hook adds what is typed. `errors` may be missing as
  // a whole, hence the `?.` at each use.
  const { values, pins, errors, canSubmit, submit, clear } = useTransferFields(form);
  const description = useRef<Input>(null);

  // Fills the `fields` ref that the page passes in, so that a reset from there can empty values
  // which live only in this component.
  useImperativeHandle(ref, () => ({ clear }));

  // The PIN fields lead on to the description only while the details are open; otherwise they get
  // no next field.
  const afterPin = values.areDetailsOpen ? description : undefined;

  // `pins.card.fields` is spread into both `CardData` and `CardPinFields`. In the latter
  // `PIN_ALONE` follows it, so its props win over equal names; moving it ahead would undo that.
  return (
    <>
      <LayoutIsland>
        <AmountField
          value={values.amount}
          onChange={values.setAmount}
          errorMessage={errors?.amount}
          rightText={t('common.rial')}
          isLoading={loading.amount}
        />
        <AmountInWords amount={values.amount} />
      </LayoutIsland>

      <View style={styles.fields}>
        {values.isReasonAsked && <ReasonField {...why} errorMessage={errors?.reason} />}
        <CardData {...pins.card.fields} />
        {values.iban && (
          <IbanKinds
            chosen={values.ibanType}
            canChoose={values.iban.canChoose}
            onChoose={values.setIbanType}
          />
        )}
        {pins.account.lacksLimit && <MissingRules />}
        <AccountPinField
          {...pins.account.fields}
          placeholder={t(pins.account.fields.isCode ? 'common.otp' : 'common.accountPassword')}
          next={afterPin}
        />
        <Description
          ref={description}
          text={values.description}
          onChange={values.setDescription}
          isOptional={!values.isLarge}
          error={errors?.description}
        />
        {ends.source.type === 'card' && (
          <CardPinFields
            {...pins.card.fields}
            {...PIN_ALONE}
            placeholder={t('common.secondPass')}
            next={afterPin}
          />
        )}
        {values.hasExtras && !!ends.destination.key && (
          <Details
            ends={ends}
            ibanType={values.ibanType}
            isOpen={values.areDetailsOpen}
            setOpen={values.setDetailsOpen}
            governmentId={form.governmentId}
            paymentId={values.paymentId}
            setPaymentId={values.setPaymentId}
          />
        )}
        <KTVButton
          buttonText={t('common.ok')}
          loading={loading.smartPage}
          disable={!canSubmit}
          onPress={submit}
        />
      </View>
    </>
  );
}

type DescriptionProps = {
  ref: Ref<Input>;
  text: string;
  onChange: (text: string) => void;
  /**
   * Only changes the placeholder, which gains "(optional)"; whether an empty text is accepted is
   * decided where `error` comes from.
   */
  isOptional: boolean;
  error?: string;
};

/**
 * `memo` compares props one by one, so `onChange` has to be the same function from draw to draw.
 * That is why the setter is passed directly and the digits are converted in here: an inline
 * wrapper in the parent would redraw this field on every key.
 */
const Description = memo(function Description({ ref, text, onChange, isOptional, error }: DescriptionProps) {
  const { t } = useTranslation();
  return (
    <KTVTextInput
      Ref={ref}
      placeholder={t('common.description') + (isOptional ? ` (${t('common.optional')})` : '')}
      input={text}
      align="start"
      onChangeText={(typed) => onChange(convertNumberToEnglish(typed))}
      errorMessage={error}
      textContentType="none"
    />
  );
});

/**
 * The open state and the payment ID are kept by the parent, so folding the details away removes
 * the field but not what was typed in it.
 */
type DetailsProps = Pick<TransferForm, 'ends' | 'governmentId'> & {
  ibanType: IbanType;
  isOpen: boolean;
  setOpen: (isOpen: boolean) => void;
  paymentId: string;
  setPaymentId: (id: string) => void;
};

/**
 * A `governmentId` goes before the typed ID: it is shown in its place and the field can't be
 * edited. `paymentId` itself is left untouched, and shows again once `governmentId` is empty.
 */
const Details = memo(function Details(props: DetailsProps) {
  const { ends, ibanType, isOpen, setOpen, governmentId, paymentId, setPaymentId } = props;
  const { t } = useTranslation();
  return (
    <View style={{ gap: 4 }}>
      {isOpen && (
        <KTVTextInput
          placeholder={t('transferMoney.transactionId')}
          input={governmentId || paymentId}
          editable={!governmentId}
          onChangeText={(text) => setPaymentId(codeIn(text))}
          keyboardType="numeric"
          textContentType="none"
        />
      )}
      <Row style={{ justifyContent: 'space-between' }}>
        <LimitsLink ends={ends} ibanType={ibanType} />
        <Link
          text={t(`dashboard.common.${isOpen ? 'hideTransactionDetail' : 'moreDetail'}`)}
          onPress={() => setOpen(!isOpen)}
        />
      </Row>
    </View>
  );
});

function LimitsLink({ ends: { source, type }, ibanType }: { ends: Ends; ibanType: IbanType }) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  // The row spreads its children apart, so an empty view holds this place; with null the remaining
  // link would move to the start of the row.
  if (!type || !source.type) return <View />;

  const isCard = source.type === 'card';
  const title = t(isCard ? 'transferMoney.displayCardLimits' : 'transferMoney.displayAccountLimits');
  // The kind of transfer and the chosen way to an IBAN together settle which service's limits are
  // shown, so a change of either changes what the link opens.
  const { transactionType, serviceName } = getOperationType(type, ibanType);
  // Gathers what the modal needs to know about the source. `transactionType` is still a
  // translation key here and is translated only on the press.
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

const styles = StyleSheet.create({ fields: { marginTop: 2, gap: 12 } });
