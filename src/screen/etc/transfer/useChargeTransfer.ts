import { useEffect, useRef, useState } from 'react';
import { validationRules } from '../../../bank/validationRules';
import { getETCInfo } from '../../../domain/pickers/inquiries';
import { useTranslation } from '../../../i18n';
import { useAppNavigation, useBackKey } from '../../../state/navigation';

export function useChargeTransfer(sourceTagSerial: string) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const [destTagSerial, setDestTagSerial] = useState('');
  const [destTagSerialError, setDestTagSerialError] = useState('');
  const [amount, setAmount] = useState('');
  const [isLoading, setLoading] = useState(false);
  const [message, setMessage] = useState('');
  const sourceNationalCode = useRef<string>(undefined);

  useBackKey({ isHeld: isLoading });
  useEffect(() => {
    if (!sourceTagSerial) return;
    getETCInfo(sourceTagSerial, true).then(
      (source) => {
        sourceNationalCode.current = source?.nationalCode || undefined;
      },
      // The transfer can do without it.
      () => {},
    );
  }, [sourceTagSerial]);

  function changeDestination(serial: string) {
    setDestTagSerial(serial);
    setDestTagSerialError('');
  }

  function clearForm() {
    changeDestination('');
    setAmount('');
  }

  /** Serial and amount are those of the press, whatever is typed meanwhile: the owner must be that tag's. */
  async function confirm() {
    if (!validationRules.tagSerial(destTagSerial)) return setDestTagSerialError(t('Validation.etcSerial'));
    if (destTagSerial === sourceTagSerial) return setMessage(t('ETC.sameSourceDestErrorMsg'));
    setLoading(true);
    const destination = await getETCInfo(destTagSerial, true).catch(setMessage);
    setLoading(false);
    if (!destination) return;
    const etcInfo = {
      owner: `${destination.firstName ?? ''} ${destination.lastName ?? ''}`,
      destTagSerial,
      sourceTagSerial,
      amount,
      sourceNationalCode: sourceNationalCode.current,
      destinationNationalCode: destination.nationalCode,
    };
    navigation.navigate('confirmTransferETC', { clearForm, etcInfo });
  }

  return {
    destTagSerial,
    destTagSerialError,
    changeDestination,
    pickDestination: (isMine: boolean) =>
      navigation.navigate('etcTagDest', { isMine, onSelect: changeDestination }),
    amount,
    setAmount,
    isLoading,
    canConfirm: Boolean(sourceTagSerial && destTagSerial && amount) && !destTagSerialError,
    confirm,
    message,
    hideMessage: () => setMessage(''),
  };
}
