/*
 * Leads a holder from a cheque's id to the confirmation of an operation. While the inquiry has no
 * answer, QuestionStep asks for the cheque; with one, KnownCheque shows its details first and the
 * caller's `LastStep` after that. The pages differ only in their texts, their last step and an
 * optional test that sends an unfit cheque elsewhere.
 */
import { type ComponentType, useState } from 'react';
import type { ChakadCheque } from '@/api/answers/chakad';
import { ActionButton } from '@/commons/components/ActionButton';
import { ButtonsSection } from '@/commons/components/ButtonsSection';
import { Picture } from '@/commons/ui/Picture';
import { colors } from '@/commons/ui/theme';
import { type TextKey, useTranslation } from '@/i18n';
import { ChequeDetails } from '../../pieces/ChequeDetails';
import { ChequePage, Step } from '../../pieces/ChequePage';
import { holderRows } from '../../pieces/chequeRows';
import { PersonBoxes } from '../../pieces/PersonBoxes';
import { useInquiry } from '../../pieces/useInquiry';
import { inquiryByHolder } from '../../reads';
import { Notice } from '../Notice';
import { QuestionStep } from '../QuestionStep';
import type { LastStepProps } from './ConfirmTransaction';

/** Why the cheque can't go on here, and the way to the page that fits it. */
type Detour = { text: TextKey; button: TextKey; onPress: () => void };

type Props = {
  title: TextKey;
  notice: TextKey;
  /** The Sayad id of a cheque that another page has passed on. */
  handedOver?: string;
  /**
   * Returning undefined, or leaving this out, lets the cheque go on. A returned detour takes away
   * the button that continues, so the last step can't be reached with that cheque.
   */
  detourOf?: (cheque: ChakadCheque) => Detour | undefined;
  LastStep: ComponentType<LastStepProps>;
};

/** The three steps of a holder's operation: which cheque, what the bank knows of it, and the confirmation. */
export function HolderFlow({ title, notice, handedOver, detourOf, LastStep }: Props) {
  const { t } = useTranslation();
  const inquiry = useInquiry(inquiryByHolder, (sayyadId) => ({ sayyadId }), handedOver);
  // The answer doubles as the step marker: no separate step number exists that could disagree with
  // it.
  const { answer: cheque } = inquiry;

  // The page's back button calls `inquiry.back` on each step, the last one included, so from the
  // confirmation it doesn't merely turn back to the details. The last step itself gets
  // `inquiry.leave`, for its cancel button and the closed receipt.
  return (
    <ChequePage title={t(title)} onBack={inquiry.back}>
      {cheque ? (
        <KnownCheque
          cheque={cheque}
          detour={detourOf?.(cheque)}
          LastStep={LastStep}
          onBack={inquiry.back}
          onLeave={inquiry.leave}
        />
      ) : (
        <QuestionStep takesLonger inquiry={inquiry} notice={t(notice)} />
      )}
    </ChequePage>
  );
}

type KnownProps = Omit<InformationProps, 'onContinue'> & LastStepProps & Pick<Props, 'LastStep'>;

/** Each inquired cheque has to be read first, even the one before. */
function KnownCheque({ LastStep, onLeave, ...information }: KnownProps) {
  // This state belongs here and not in HolderFlow: KnownCheque is unmounted as soon as the inquiry
  // has no answer, and the mark goes with it. Kept higher up, it would let the next cheque skip
  // its details.
  const [isRead, setRead] = useState(false);
  return isRead ? (
    <LastStep cheque={information.cheque} onLeave={onLeave} />
  ) : (
    <InquiryInformation {...information} onContinue={() => setRead(true)} />
  );
}

type InformationProps = { cheque: ChakadCheque; detour?: Detour; onContinue: () => void; onBack: () => void };

/**
 * Shows the details in both cases, so that a holder sees why the cheque was turned away. With a
 * detour the footer only leads back, and the way onward is the button within the notice.
 */
function InquiryInformation({ cheque, detour, onContinue, onBack }: InformationProps) {
  const { t } = useTranslation();
  return (
    <Step
      footer={
        detour ? (
          <ActionButton label={t('common.goBack')} onPress={onBack} />
        ) : (
          <ButtonsSection onSubmit={onContinue} onCancel={onBack} />
        )
      }
    >
      {detour && (
        <Notice
          description={t(detour.text)}
          icon={<Picture name="CautionIcon" size={20} color={colors.grayApproxSnow} />}
          haveButton
          buttonText={t(detour.button)}
          pressAction={detour.onPress}
        />
      )}
      <ChequeDetails cheque={cheque} rows={holderRows} dashed={['fromIban', 'toIban', 'signer']} />
      <PersonBoxes persons={cheque.holders} title={t('dashboard.cheque.management.holdersInfo')} />
    </Step>
  );
}
