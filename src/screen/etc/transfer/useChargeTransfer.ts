/*
 * Keeps the state of the charge transfer form and carries it to the confirmation page. An effect
 * looks up the national code of the source tag, while confirm checks the destination, looks it up
 * and navigates with the data of both.
 */
import { useEffect, useRef, useState } from 'react';
import { validationRules } from '@/bank/validationRules';
import { useLookUp } from '@/domain/asking/useLookUp';
import { getETCInfo } from '@/domain/pickers/inquiries';
import { useTranslation } from '@/i18n';
import { useAppNavigation } from '@/state/navigation';
import { reportFault } from '@/state/workers';

export function useChargeTransfer(sourceTagSerial: string) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const [destTagSerial, setDestTagSerial] = useState('');
  const [destTagSerialError, setDestTagSerialError] = useState('');
  const [amount, setAmount] = useState('');
  const lookUp = useLookUp([destTagSerial, amount]);
  // A ref, since the code is never drawn and its arrival needs no render. It is read when the
  // destination's answer comes, and is still undefined if the source has not answered by then.
  const sourceNationalCode = useRef<string>(undefined);

  useEffect(() => {
    if (!sourceTagSerial) return;
    getETCInfo(sourceTagSerial, true).then(
      (source) => {
        sourceNationalCode.current = source?.nationalCode || undefined;
      },
      // The transfer can do without it.
      reportFault,
    );
  }, [sourceTagSerial]);

  // An error keeps canConfirm false, so a change of serial must lift it too, or the button would
  // stay disabled after a correction.
  function changeDestination(serial: string) {
    setDestTagSerial(serial);
    setDestTagSerialError('');
  }

  function clearForm() {
    changeDestination('');
    setAmount('');
  }

  function confirm() {
    // A malformed serial marks the field, while equal tags are reported through the look-up. Both
    // cases end before an inquiry is sent.
    if (!validationRules.tagSerial(destTagSerial)) return setDestTagSerialError(t('Validation.etcSerial'));
    if (destTagSerial === sourceTagSerial) return lookUp.fail(t('ETC.sameSourceDestErrorMsg'));
    lookUp.run(
      () => getETCInfo(destTagSerial, true),
      (destination) => {
        const etcInfo = {
          owner: `${destination.firstName ?? ''} ${destination.lastName ?? ''}`,
          destTagSerial,
          sourceTagSerial,
          amount,
          sourceNationalCode: sourceNationalCode.current,
          destinationNationalCode: destination.nationalCode,
        };
        // clearForm goes along because the transfer is sent from the next page, and this form is
        // to be emptied at that moment.
        navigation.navigate('confirmTransferETC', { clearForm, etcInfo });
      },
    );
  }

  return {
    destTagSerial,
    destTagSerialError,
    changeDestination,
    pickDestination: (isMine: boolean) =>
      navigation.navigate('etcTagDest', { isMine, onSelect: changeDestination }),
    amount,
    setAmount,
    lookUp,
    canConfirm: Boolean(sourceTagSerial && destTagSerial && amount) && !destTagSerialError,
    confirm,
  };
}
