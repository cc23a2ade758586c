/*
 * Draws the card way of proving identity from the state that useOlvanaCard keeps. Confirming the
 * typed number checks it, and a success opens a sheet where an SMS code is requested, typed and
 * confirmed. The page and the sheet have an asking each: a failed code request shows inside the
 * sheet, while the card check and the final confirmation report on the page.
 */
import { addCardSeprator } from '@/bank/digits';
import { digitsField } from '@/commons/ktv/digitsField';
import { FormSheet } from '@/commons/ktv/FormSheet';
import { KTVButton } from '@/commons/ktv/KTVButton';
import { KTVTextInput } from '@/commons/ktv/KTVTextInput';
import { isolateNumbers } from '@/commons/ui/isolate';
import { Text } from '@/commons/ui/Text';
import { fonts } from '@/commons/ui/theme';
import { useCodeWait } from '@/domain/opening/useCodeWait';
import { StepPage } from '@/domain/steps/StepPage';
import { useTranslation } from '@/i18n';
import { useBackKey } from '@/state/navigation';
import { useOlvanaCard } from './useOlvanaCard';

/** Step 2 by a card of the bank, in place of face and mobile number. */
export default function OlvanaCard() {
  const { t } = useTranslation();
  // Held by the page rather than by the sheet, so it lives on when the sheet is closed and opened
  // again.
  const wait = useCodeWait();
  const { card, sheet, toOverview } = useOlvanaCard();
  // Grouped for display only: the length test and the requests use the bare digits of card.pan.
  const shownCard = addCardSeprator(card.pan);
  useBackKey({ onPress: toOverview });

  // The page's button opens at 16 digits, so 15 keep it shut; whether they belong to the right
  // bank is tested on the press. The field is locked while the page's asking is busy, so the
  // number can't change under a running check.
  return (
    <StepPage
      title={t('OpenAccount.olvanaHeader')}
      onBack={toOverview}
      footer={
        <KTVButton
          buttonText={t('OpenAccount.confirm')}
          disable={card.pan.length < 16}
          loading={card.asking.isBusy}
          onPress={card.check}
        />
      }
    >
      <KTVTextInput
        {...digitsField()}
        keyboardType="phone-pad"
        placeholder={t('OpenAccount.olvanaPlaceholder')}
        input={shownCard}
        maxLength={16}
        editable={!card.asking.isBusy}
        errorMessage={card.error}
        onChangeText={card.change}
      />
      <FormSheet
        isOpen={sheet.isOpen}
        title={isolateNumbers(`${t('OpenAccount.cardTitle')} ${shownCard}`)}
        onClose={sheet.close}
      >
        <Text size={fonts.smallFont}>{t('OpenAccount.activationCodeTitle')}</Text>
        <KTVTextInput
          {...sheet.sms.field}
          placeholder={t('OpenAccount.activationCode')}
          buttonName="درخواست کد"
          {...wait}
          onRequestCode={sheet.registerCode}
        />
        <KTVButton
          buttonText={t('OpenAccount.confirm')}
          disable={sheet.sms.code.length < 5}
          onPress={sheet.confirmCode}
        />
        {sheet.asking.dialog}
      </FormSheet>
      {card.asking.dialog}
    </StepPage>
  );
}
