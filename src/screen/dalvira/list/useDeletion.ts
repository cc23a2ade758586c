import { useState } from 'react';
import { removeToken } from '@/domain/pin/token/tokenStore';
import type { DalviraTokenRecord } from '@/domain/pin/token/tokenTypes';
import { useTranslation } from '@/i18n';
import { toastService } from '@/platform/toastService';
import { textOf } from '@/state/askBank';
import { deletePin2Token, deleteToken, type Source } from '../dalviraActions';

/** A card token that lacks its card can't be named to the bank; it goes from the phone only. */
async function deleteAtBank(token: DalviraTokenRecord, source: Source) {
  const { type, cardNumber, tokenSerial, activationCode } = token;
  if (type === 'account') await deleteToken(tokenSerial, activationCode, source);
  else if (cardNumber) await deletePin2Token(cardNumber, tokenSerial, activationCode, source);
}

/** A token is deleted after a question, first at the bank and only then on the phone. */
export function useDeletion(source: Source) {
  const { t } = useTranslation();
  const [selectedToken, setSelectedToken] = useState<DalviraTokenRecord>();
  const [isDelTokenLoading, setLoading] = useState(false);
  const [error, setError] = useState('');

  const confirm = async () => {
    if (!selectedToken) return;
    setLoading(true);
    try {
      await deleteAtBank(selectedToken, source);
      await removeToken(selectedToken).then(
        () => toastService.show(t('Dalvira.removeTokenSuccessful'), 2000, 'success'),
        () => setError(t('main.opFailure')),
      );
    } catch (failure) {
      setError(textOf(failure));
    }
    setLoading(false);
    setSelectedToken(undefined);
  };

  return {
    ask: setSelectedToken,
    question: {
      isModalVisible: selectedToken !== undefined,
      confirmLoading: isDelTokenLoading,
      onPressYes: confirm,
      onPressNo: () => setSelectedToken(undefined),
    },
    failure: { text: error, onDismiss: () => setError('') },
  };
}
