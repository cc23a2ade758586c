/*
 * Keeps the state of the card way and runs its requests in order: checkCard opens the sheet,
 * registerCode has the SMS code sent, and confirmCode accepts the rules with it, gets the tracking
 * code and goes on to step 3. Confirming closes the sheet first and runs through the page's
 * asking, so after a failure the applicant is back at the card number and starts from its check.
 */
import { useState } from 'react';
import { isOlvanaCard } from '@/bank/bankDirectory';
import { digitsIn } from '@/bank/digits';
import { useAsking } from '@/commons/ktv/useAsking';
import { openAccountHarim } from '@/domain/opening/openAccountHarim';
import { APP_ID } from '@/domain/pin/dynamicPin';
import { otpSMSRetriever } from '@/domain/pin/smsCodes';
import { useTranslation } from '@/i18n';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { checkNationalCode, olvanaAcceptRules } from '../openAccountActions';
import { useSmsCode } from '../pieces/useSmsCode';
import { useSteps } from '../pieces/useSteps';
import { endIdentityCheck } from './endIdentityCheck';

export function useOlvanaCard() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const steps = useSteps();
  const asking = useAsking();
  const askingForCode = useAsking();
  const sms = useSmsCode(12);
  const { nationalCode, mobileNumber } = useAppSelector(({ openAccount }) => openAccount);
  const [pan, setPan] = useState('');
  const [error, setError] = useState('');
  const [isSheetOpen, setSheetOpen] = useState(false);

  // The field shows the number with separators, so the text that comes back may hold them;
  // digitsIn keeps pan to bare digits.
  function changePan(text: string) {
    setPan(digitsIn(text));
    setError('');
  }

  function closeSheet() {
    setSheetOpen(false);
    sms.clear();
  }

  function checkCard() {
    // A card of another bank is told under the field, without any request.
    if (!isOlvanaCard(pan)) return setError(t('OpenAccount.cardErr'));
    asking.run(async () => {
      await dispatch(checkNationalCode({ nationalCode, pan, appId: APP_ID }));
      setSheetOpen(true);
    });
  }

  // Shared by the code request and the confirmation, so that both carry the same amount, number
  // and app.
  const authorisation = { amount: '0', mobileNumber, AppId: APP_ID };

  const registerCode = () =>
    askingForCode.run(async () => {
      sms.clear();
      const cardInfo = { pan, expirationDate: '', cvv2: '' };
      await dispatch(openAccountHarim({ ...authorisation, cardInfo, serviceName: 'CardAuthorize' }));
      // Listening starts only once the bank has accepted the request for a code.
      sms.listen((onCode) => otpSMSRetriever(onCode, true));
    });

  const confirmCode = () =>
    asking.run(async () => {
      // The lines below rely on sms.code still holding the code of the render in which the button
      // was pressed, although closeSheet has just cleared the field.
      closeSheet();
      const card = { pan, expirationMonth: '', expirationYear: '', cvv2: '', pin2: sms.code };
      await dispatch(olvanaAcceptRules({ ...authorisation, ...card }));
      await dispatch(endIdentityCheck());
      steps.goOn('openAccountIDConfirmation');
    });

  return {
    card: { pan, error, change: changePan, check: checkCard, asking },
    sheet: { isOpen: isSheetOpen, close: closeSheet, sms, registerCode, confirmCode, asking: askingForCode },
    toOverview: steps.toOverview,
  };
}
