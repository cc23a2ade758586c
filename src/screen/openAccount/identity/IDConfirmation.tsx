/*
 * Shows the applicant's data in four sections, of which one at most is open, and sends the form to
 * the bank. useIdentityForm holds the person, the form and the open section; the page turns these
 * into headers with their status and hands the same fields to the three sections that take input.
 * The first section only displays the person, and stays empty until there is one.
 */
import { View } from 'react-native';
import type { Applicant } from '@/api/answers/openAccount';
import { FullScreenLoading } from '@/commons/ktv/FullScreenLoading';
import { KTVButton } from '@/commons/ktv/KTVButton';
import { Summary } from '@/domain/operation/Summary';
import { StepPage } from '@/domain/steps/StepPage';
import { type TextKey, useTranslation } from '@/i18n';
import { useBackKey } from '@/state/navigation';
import { TransactionCode } from '../pieces/TransactionCode';
import { CollapsibleItem } from './CollapsibleItem';
import { isFilled, type Section, statusOf } from './identityForm';
import { AdditionalInfo, ResidentialInfo, WorkplaceInfo } from './sections';
import { useIdentityForm } from './useIdentityForm';

/** Step 3: what the bank knows of the applicant, and what it still has to ask. */
export default function IDConfirmation() {
  const { t } = useTranslation();
  const { person, fields, openSection, setOpenSection, isLoading, isSending, send, toOverview, dialog } =
    useIdentityForm();
  // The device's back key leaves for the overview, as the page's own back action does; it doesn't
  // close an open section first.
  useBackKey({ onPress: toOverview });

  // The status is worked out from the form on each render, not by the section's fields, which
  // aren't mounted while it is closed.
  const section = (name: Section, title: TextKey) => ({
    title: t(title),
    status: statusOf(name, fields.form),
    isOpen: openSection === name,
    // Only one name is kept, so pressing a closed section shuts the one that was open, and
    // pressing the open one leaves none.
    onPress: () => setOpenSection(openSection === name ? undefined : name),
  });

  // Confirming stays disabled until the person has loaded, even when the form is already filled.
  return (
    <StepPage
      title={t('OpenAccount.addressAndIdInfo')}
      onBack={toOverview}
      footer={
        <KTVButton
          buttonText={t('OpenAccount.confirm')}
          disable={!person || !isFilled(fields.form)}
          loading={isSending}
          onPress={send}
        />
      }
    >
      <TransactionCode />
      <View style={{ gap: 10 }}>
        <CollapsibleItem {...section('identityInfo', 'OpenAccount.birthCertificateInfo')}>
          {person && <IdentityInfo person={person} />}
        </CollapsibleItem>
        <CollapsibleItem {...section('additionalInfo', 'OpenAccount.suplementaryInfo')}>
          <AdditionalInfo {...fields} />
        </CollapsibleItem>
        <CollapsibleItem {...section('residentialInfo', 'OpenAccount.residenceInfo')}>
          <ResidentialInfo {...fields} />
        </CollapsibleItem>
        <CollapsibleItem {...section('workplaceInfo', 'OpenAccount.workplaceInfo')}>
          <WorkplaceInfo {...fields} />
        </CollapsibleItem>
      </View>
      <FullScreenLoading loading={isLoading} />
      {dialog}
    </StepPage>
  );
}

function IdentityInfo({ person }: { person: Applicant }) {
  const { t } = useTranslation();
  const { fName, lName, issuanceSeri, issuanceSerial } = person;
  // The mark keeps the digits of the series from joining those of the serial.
  const certificate = [issuanceSeri, issuanceSerial].join('\u200f / ');
  // join turns a missing part into an empty text, not into the word undefined: without a series,
  // the serial 123456 is shown with just the slash before it.
  return (
    <Summary
      rows={[
        { label: t('OpenAccount.fullName'), value: [fName, lName].join(' ') },
        { label: t('OpenAccount.fatherName'), value: person.fatherName },
        { label: t('OpenAccount.birthCertificateNumber'), value: person.issuanceNumber },
        { label: t('OpenAccount.sex'), value: person.sexType === 'M' ? 'مرد' : 'زن' },
        { label: t('OpenAccount.birthCertificateSerial'), value: certificate },
        { label: t('OpenAccount.birthDate'), value: person.birthDate },
      ]}
    />
  );
}
