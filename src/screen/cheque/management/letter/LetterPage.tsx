/*
 * Collects the number and date of a letter and sends an operation built from them and the selected
 * leaf. The page that uses it supplies the texts, any extra fields and the function that builds
 * the operation. The button opens the signing notice, the notice's OK calls submit, and submit
 * hands the built operation to useChequeOperation. Closing that hook's dialog leaves the page.
 */
import { type ReactNode, useState } from 'react';
import { Keyboard, View } from 'react-native';
import { asText } from '@/bank/digits';
import { ChequeInfoBox, SignModal } from '@/commons/chequeKit';
import { ButtonsSection } from '@/commons/components/ButtonsSection';
import { DatePicker } from '@/commons/components/DatePicker';
import { InputWithFloatingLable } from '@/commons/components/InputWithFloatingLable';
import { Picture } from '@/commons/ui/Picture';
import { colors } from '@/commons/ui/theme';
import { type TextKey, useTranslation } from '@/i18n';
import { useAppSelector } from '@/state/hooks';
import { useAppNavigation } from '@/state/navigation';
import type { ChequeOperation } from '../../operations';
import { ChequePage, Step } from '../../pieces/ChequePage';
import { chequeRows } from '../../pieces/chequeRows';
import { useChequeOperation } from '../../useChequeOperation';
import { Notice } from '../Notice';
import { NoCheque } from '../Unanswered';

/**
 * The number goes out as typed. The date goes out without slashes, so '1405/01/05' becomes
 * '14050105'.
 */
type Letter = { letterNumber: string; letterDate: string };

type Props = {
  title: TextKey;
  notice: TextKey;
  button: TextKey;
  /** Missing while the page's own fields are not filled. */
  operation?: (letter: Letter, sayadId: string) => ChequeOperation;
  /** The page's own fields, over those of the letter. */
  children?: ReactNode;
};

/** Acts on the chosen leaf on the strength of an official letter. It shows the signing notice, but signs nothing. */
export function LetterPage({ title, notice, button, operation, children }: Props) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const leaf = useAppSelector(({ digitalCheque }) => digitalCheque.selectedChakadChequeSerial);
  // The button needs more than spaces here, but the text itself is not trimmed before it is sent.
  const [letterNumber, setLetterNumber] = useState('');
  const [date, setDate] = useState('');
  // One state for both sheets, so the date picker and the signing notice cannot be open together.
  // Undefined means that neither is.
  const [sheet, setSheet] = useState<'date' | 'sign'>();
  const { send, isSending, isShut, dialog } = useChequeOperation({ onClose: () => navigation.goBack() });

  const sayadId = leaf?.sayyadId;
  // This return must stay below the hooks, which have to run in the same order on each render.
  // Past it, sayadId is known to be a string, which submit and the info box rely on.
  if (!sayadId)
    return (
      <ChequePage title={t(title)}>
        <NoCheque />
      </ChequePage>
    );

  const closeSheet = () => setSheet(undefined);
  // Returns a handler, so a button or field can be given its sheet directly. The keyboard goes
  // first, as the letter number may still have the focus.
  const openSheet = (name: typeof sheet) => () => {
    Keyboard.dismiss();
    setSheet(name);
  };
  // Does nothing while a request is under way, so the user stays to see how it ended. Both the
  // page's back and the Cancel button come here.
  const leave = () => {
    if (!isSending) navigation.goBack();
  };
  // Without an operation nothing is sent. The builder runs only now, so it takes the letter as it
  // stands when the notice is accepted.
  const submit = () =>
    operation && send(operation({ letterNumber, letterDate: date.replaceAll('/', '') }, sayadId));
  const cheque = { sayadId, seriesNo: asText(leaf.series), serialNo: asText(leaf.serial) };

  return (
    <ChequePage title={t(title)} onBack={leave}>
      <Step
        footer={
          <ButtonsSection
            submitText={t(button)}
            disabled={!operation || !letterNumber.trim() || !date || isShut}
            loading={isSending}
            onSubmit={openSheet('sign')}
            onCancel={leave}
          />
        }
      >
        <Notice description={t(notice)} />
        <ChequeInfoBox items={chequeRows(cheque, ['sayadId', 'seriesSerial'], t)} />
        <View style={{ gap: 16, paddingVertical: 8 }}>
          {children}
          <InputWithFloatingLable
            placeholder={t('dashboard.cheque.management.courtLetterNumber')}
            value={letterNumber}
            onChangeText={setLetterNumber}
          />
          <InputWithFloatingLable
            placeholder={t('dashboard.cheque.management.courtLetterDate')}
            value={date}
            alignment="left"
            icon={<Picture name="CalendarIcon" size={20} color={colors.grayDarkIcon} />}
            onPress={openSheet('date')}
          />
        </View>
      </Step>
      <DatePicker
        isOpen={sheet === 'date'}
        title={t('dashboard.cheque.dueDate')}
        selectedDate={date}
        isToday
        startYear={1390}
        endYear={1500}
        onSubmit={setDate}
        onCancel={closeSheet}
      />
      <SignModal isOpen={sheet === 'sign'} closeModal={closeSheet} onOk={submit} />
      {dialog}
    </ChequePage>
  );
}
