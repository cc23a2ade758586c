/*
 * Shows who was identified and collects a mobile number, a postal code and an IBAN. The state, the
 * look-ups and the step to the payment live in useInfoCompletion, and this page draws what it
 * returns. Below the IBAN stands one of three things: a spinner while the owner is read, the owner
 * once the IBAN is confirmed, or a hint. The IBAN cannot be edited while its owner is read.
 */
import { getBankInfo } from '@/bank/bankDirectory';
import { mobileIn } from '@/bank/digits';
import { KTVTextInput } from '@/commons/ktv/KTVTextInput';
import { Picture } from '@/commons/ui/Picture';
import { Row } from '@/commons/ui/Row';
import { Spinner } from '@/commons/ui/Spinner';
import { Text } from '@/commons/ui/Text';
import { colors, fonts } from '@/commons/ui/theme';
import { Summary } from '@/domain/operation/Summary';
import { useTranslation } from '@/i18n';
import type { PageProps } from '@/state/navigation';
import { FormPage } from '../FormPage';
import type { Identified } from './registration';
import { useInfoCompletion } from './useInfoCompletion';

type Props = PageProps<'dashbaoardInfoCompletion', { regParams: Identified }>;

export default function InfoCompletion({ route }: Props) {
  const { t } = useTranslation();
  // Without params the person is undefined, and the summary shows empty values.
  const person = route.params?.regParams;
  // sheba is the text in the IBAN field, while iban holds the state of its look-up: whether it is
  // running, whether it confirmed the IBAN, and the owner.
  const { field, sheba, iban, lookUp, confirm, isReady } = useInfoCompletion(person);
  // The filter drops a missing part, so a family name alone gets no space before it.
  const fullName = [person?.name, person?.familyName].filter(Boolean).join(' ');

  return (
    <FormPage
      title={t('Investment.infoCompletion')}
      cancelText={t('Investment.cancel')}
      isReady={isReady}
      isLoading={lookUp.isLoading}
      onConfirm={confirm}
    >
      <Summary
        rows={[
          { label: t('Investment.fullName'), value: fullName },
          { label: t('Investment.nationalCode'), value: person?.nationalCode ?? '' },
          { label: t('Investment.birthDate'), value: person?.showableBirthDate ?? '' },
        ]}
      />
      <KTVTextInput
        {...field('mobileNo', 'postalCode')}
        placeholder={t('ActivationScreen.mobileNumber')}
        reads={mobileIn}
      />
      <KTVTextInput {...field('postalCode', 'iban')} placeholder={t('Investment.postalCode')} />
      <KTVTextInput
        {...field('iban')}
        // Confirm may have been pressed before the bank named the owner.
        {...(iban.isConfirmed && { errorMessage: '' })}
        input={sheba}
        editable={!iban.shebaLoading}
        placeholder={t('addNewDestinationIbanScreen.iban')}
      />
      {iban.shebaLoading ? (
        <Spinner size="small" />
      ) : iban.isConfirmed ? (
        <IbanOwner owner={iban.owner} sheba={sheba} />
      ) : (
        <Text size={fonts.smallFont} color={colors.grayZambezi}>
          {t('Investment.enterIban')}
        </Text>
      )}
      {lookUp.dialog}
    </FormPage>
  );
}

/**
 * The owner comes from the look-up, the bank's name and picture from the IBAN itself. Each may be
 * missing: with owner and bank the two are joined by a dash, and with one of them the dash is gone
 * too.
 */
function IbanOwner({ owner, sheba }: { owner?: string; sheba: string }) {
  const { name, image } = getBankInfo(sheba);
  return (
    <Row style={{ gap: 8 }}>
      {image && <Picture name={image} size={20} />}
      <Text size={fonts.smallFont} color={colors.grayDarker} style={{ flexShrink: 1 }}>
        {[owner, name && `بانک ${name}`].filter(Boolean).join(' - ')}
      </Text>
    </Row>
  );
}
