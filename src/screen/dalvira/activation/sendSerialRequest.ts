import { hasReceipt, type Outcome, perform, unsent } from '@/domain/operation/perform';
import { doubtTokens } from '@/domain/pin/token/tokenStore';
import { resourcesI18n } from '@/i18n';
import { askBank, wordsOf } from '@/state/askBank';
import type { AppThunk } from '@/store';
import { dalviraActionCreators as actions } from '../dalvira2Slice';
import { DalviraServiceProvider as service } from './DalviraServiceProvider';

type SerialRequest = {
  cardNumber: string;
  phoneNumber: string;
  /** The one that came by SMS to prove the mobile number, not the token's. */
  activationCode: string;
};

/** Has the bank issue a card's new token, which voids the former one. Its serial is on the receipt, and in the SMS. */
export const sendSerialRequest =
  ({ cardNumber, phoneNumber, activationCode }: SerialRequest): AppThunk<Promise<Outcome>> =>
  async (dispatch) => {
    const { said, refusal, failure } = await askBank(() =>
      service.verifyOtpActivation(phoneNumber, activationCode),
    );
    if (refusal) return unsent(failure);
    if (!said) {
      dispatch(actions.sendActivationCode(false));
      return unsent(resourcesI18n.t('common.codeMayBeSpent'));
    }

    const trustTokens = await doubtTokens(cardNumber);
    const outcome = await perform({
      type: 'token',
      name: 'dalvira.serialRequest',
      unknownText: 'dalvira.tokenUnknown',
      acceptedText: 'dalvira.tokenIssued',
      send: () => service.registerOtp({ phoneNumber, cardNumber }),
      refusalHasReceipt: () => false,
      refusalText: wordsOf,
      readReceipt: ({ transactionTypeString, hasWorkflow, transactionId, workflowId }) =>
        service.fetchReceipt({ transactionTypeString, hasWorkflow, txId: transactionId, workflowId }),
    });
    if (hasReceipt(outcome)) {
      const serial = outcome.receiptDetails.receipt.find(({ key }) => key === '{TOKENSERIAL}');
      dispatch(actions.setTokenSerial(String(serial?.value ?? '')));
    }
    if (outcome.end === 'refused') {
      await trustTokens();
      // The code is spent.
      dispatch(actions.sendActivationCode(false));
    }
    return outcome;
  };
