/*
 * Turns the state of one decision page into a single request. The item's account settles what the
 * PIN field asks for, and `send` gathers the PIN or code, the reason and, when a cheque issue is
 * being signed, a signature obtained beforehand, then dispatches `decide`. The page gets the field
 * values, a readiness flag and the callbacks to run once sending ends.
 */
import { useState } from 'react';
import { signText } from '@/domain/cheques/signText';
import { type Outcome, unsent } from '@/domain/operation/perform';
import { useAccountPin } from '@/domain/pin/useAccountPin';
import { useAppDispatch } from '@/state/hooks';
import { useAppNavigation } from '@/state/navigation';
import { codeOrderOf } from './codeOrder';
import { type DecisionParams, decide } from './decide';
import { useItemAccount } from './useItemAccount';

export function useDecision(params: DecisionParams) {
  const { type, item, detail } = params;
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { asked, passwordType } = useItemAccount(detail.accountNumber);
  const pin = useAccountPin({ account: asked, ...codeOrderOf(detail) });
  const [rejectReason, setRejectReason] = useState('');
  const [isInSigningApp, setInSigningApp] = useState(false);
  const isAccepted = type === 'Sign';

  async function send(): Promise<Outcome> {
    let cms: string | undefined;
    if (isAccepted && detail.serviceKey.includes('ChequeIssue')) {
      setInSigningApp(true);
      const { signature, failure } = await dispatch(signText(detail.tbs ?? ''));
      setInSigningApp(false);
      // Nothing has reached `decide` yet, so a missing signature, or a page that lost focus during
      // signing, ends as unsent.
      if (!signature || !navigation.isFocused()) return unsent(failure);
      cms = signature;
    }
    const { workflowRunId, isSign } = item;
    const { accountNumber, accountPin } = pin.accountInfo;
    const action = { cms, workflowRunId, rejectReason, isSign, isAccepted, accountPin, passwordType };
    return dispatch(decide(params, action, { accountNumber, accountPin, passwordType }));
  }

  const leave = () => navigation.goBack();
  // Signing needs only a complete PIN, while a rejection also needs a reason that isn't empty.
  return {
    isAccepted,
    pin,
    reason: { value: rejectReason, onChange: setRejectReason },
    isReady: pin.isComplete && (isAccepted || rejectReason !== ''),
    sending: { send, onReceipt: leave, onUnknown: leave, onRefused: leave, mayLeave: isInSigningApp },
  };
}
