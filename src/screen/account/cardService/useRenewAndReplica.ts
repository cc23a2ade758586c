/*
 * Holds the state behind a request for a renewed or replica card: the entered fields, the card's
 * PIN and the bank's list of reasons. The fields are merged in through `change`, and `asksReason`
 * and `isFilled` are worked out from them at each render. `submit` either leaves an error in the
 * form or hands the fields on to the confirmation page, so the request itself isn't sent here.
 */
import { useState } from 'react';
import type { BankBranch } from '@/api/answers/branches';
import type { RenewalReason } from '@/api/answers/cards';
import { bankApi } from '@/api/bankApi';
import { validateMobileNumber } from '@/bank/validators';
import { usePageLoad } from '@/commons/helpers/usePageLoad';
import { useCardPin } from '@/domain/pin/useCardPin';
import { useTranslation } from '@/i18n';
import { answerOrThrow } from '@/state/askBank';
import { useAppNavigation } from '@/state/navigation';

export type RequestType = { key: 'renew' | 'replica'; title: string };

type Form = {
  mobileNumber: string;
  mobileNumberError?: string;
  selectedBranch?: BankBranch;
  requestType?: RequestType;
  reason?: RenewalReason;
};

const emptyForm: Form = { mobileNumber: '' };

/** The bank's reasons for a new card, or in words why there are none. */
async function getReasonsForRenewal() {
  const answer = await answerOrThrow(bankApi.getReplicaReasons);
  // A list that the answer lacks counts as empty.
  return [...(answer.replicaReasons ?? []), ...(answer.renewReasons ?? [])];
}

function useReasons() {
  const [list, setList] = useState<RenewalReason[]>([]);
  // The list is set after the answer has come, so a failed load leaves the earlier reasons in
  // place.
  const { load, dialog } = usePageLoad(async () => setList(await getReasonsForRenewal()));
  return { list, load, dialog };
}

export function useRenewAndReplica(card?: string) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const [form, setForm] = useState(emptyForm);
  const pin = useCardPin({ card, service: 'CardAuthorize' });
  const reasons = useReasons();

  // Merges into the latest state, so two changes in one event don't undo each other.
  const change = (fields: Partial<Form>) => setForm((before) => ({ ...before, ...fields }));
  const { mobileNumber, mobileNumberError, selectedBranch, requestType, reason } = form;
  // Only a replica needs a reason: with 'renew' the form is filled without one.
  const asksReason = requestType?.key === 'replica';
  const isFilled = Boolean(
    mobileNumber && !mobileNumberError && selectedBranch && requestType && (reason || !asksReason),
  );

  // Goes along to the confirmation page, which can thus empty this form and its PIN together.
  function clearForm() {
    setForm(emptyForm);
    pin.clear();
  }

  function submit() {
    // An error set here keeps `isFilled` false until a later `change` passes `mobileNumberError`
    // as undefined.
    if (!validateMobileNumber(mobileNumber))
      change({ mobileNumberError: t('CardsListScreen.mobileNumberInputError') });
    else if (selectedBranch && requestType)
      navigation.navigate('renewAndReplicaConfirm', {
        data: { cardInfo: pin.cardInfo, mobileNumber, selectedBranch, requestType, reason },
        clearForm,
      });
  }

  return { form, change, asksReason, isFilled, pin, reasons, submit };
}
