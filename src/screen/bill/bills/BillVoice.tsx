import { TOKEN_TYPE } from '../../../bank/appConstants';
import { getNumber } from '../../../bank/digits';
import type { BillIds } from '../../../domain/payees/bills/useBillIds';
import { type Entity, entityOf } from '../../../domain/voice/entities';
import { useAppDispatch } from '../../../state/hooks';
import type { AppThunk } from '../../../store';
import { VoicePair } from '../VoicePair';
import type { BillSource } from './useBillPin';
import type { CityForm } from './useCityServices';

// The assistant speaks Persian in both languages.

function promptOf(number: string | undefined, { billId, paymentId }: BillIds) {
  const context = [
    ' قبض ',
    paymentId && ` شناسه پرداخت ${paymentId} `,
    billId && ` شناسه قبض ${billId} `,
    number ? ` با کارت ${number} ` : 'با کارت',
  ].join('');
  const questions = [
    !number && 'لطفا شماره حساب یا کارت را بگو',
    !billId && 'شناسه قبض را بگو',
    !paymentId && 'شناسه پرداخت را بگو',
  ];
  return { context, question: questions.find(Boolean) || undefined };
}

const accountPrompt = (tokenType?: number) => ({
  command:
    tokenType === TOKEN_TYPE.SFT
      ? 'فیلد رمز تکمیل گردید لطفا رمز را بگو'
      : 'رمز پیامکی ارسال شد لطفا رمز را بگو',
  extraText: 'رمز',
});

/** From the store itself: the assistant may have loaded a list since the form was last drawn. */
const ownSource =
  (spoken?: string): AppThunk<BillSource | undefined> =>
  (_, getState) => {
    const { account, card } = getState();
    return [...account.accounts, ...card.userCards].find(({ number }) => number === spoken);
  };

/** Fills the city form by speech: first source and identifiers, then the PIN. */
export function BillVoice({ form, openVirtualAssistant }: { form: CityForm; openVirtualAssistant: boolean }) {
  const { source, ids, pin, voice } = form;
  const dispatch = useAppDispatch();
  const prompt = promptOf(source?.number, ids);
  if (!prompt.question && !pin.isAsked) return null;

  function onHeard(entities: Entity[]) {
    const named = dispatch(ownSource(entityOf(entities, 'ORIGINACCOUNT')));
    if (named) form.setSource(named);
    ids.fill({
      billId: getNumber(entityOf(entities, 'BILLID')) || ids.billId,
      paymentId: getNumber(entityOf(entities, 'PAYID')) || ids.paymentId,
    });
  }

  /** An account has no choice of method: its code is fetched as the dialogue begins. */
  function beginPassword() {
    pin.clear();
    if (!pin.byCard) pin.account.request();
  }

  return (
    <VoicePair
      order={{ ...prompt, onHeard }}
      pin={{ clear: beginPassword, type: pin.type, request: pin.request }}
      password={voice}
      passwordPrompt={pin.byCard ? undefined : accountPrompt(source?.tokenTypeId)}
      openVirtualAssistant={openVirtualAssistant}
    />
  );
}
