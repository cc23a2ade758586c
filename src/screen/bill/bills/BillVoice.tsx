import { useEffect, useState } from 'react';
import { TOKEN_TYPE } from '@/bank/appConstants';
import { getNumber } from '@/bank/digits';
import type { BillIds } from '@/domain/payees/bills/useBillIds';
import { type Entity, entityOf } from '@/domain/voice/entities';
import { useAppDispatch } from '@/state/hooks';
import { secureStorage } from '@/storage';
import type { AppThunk } from '@/store';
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
  const { question, context } = promptOf(source?.number, ids);
  // Only the conversation that opens with the page is told the customer's own number.
  const [mobileNumber, setMobileNumber] = useState('');
  useEffect(() => {
    if (openVirtualAssistant) secureStorage.getItem('mobileNumber').then((own) => setMobileNumber(own ?? ''));
  }, [openVirtualAssistant]);
  if (!question && !pin.isAsked) return null;

  function onHeard(entities: Entity[]) {
    const named = dispatch(ownSource(entityOf(entities, 'ORIGINACCOUNT')));
    if (named) form.setSource(named);
    ids.fill({
      billId: getNumber(entityOf(entities, 'BILLID')) || ids.billId,
      paymentId: getNumber(entityOf(entities, 'PAYID')) || ids.paymentId,
    });
  }

  /** An account has no choice of method: its code is fetched at once. */
  function beginPassword() {
    pin.clear();
    if (!pin.byCard) pin.account.request();
  }

  return (
    <VoicePair
      order={{
        question,
        context: mobileNumber ? `${context}و شماره موبایل ${mobileNumber}` : context,
        onBegin: () => setMobileNumber(''),
        onHeard,
      }}
      pin={{ clear: beginPassword, type: pin.type, request: pin.request }}
      password={voice}
      accountPrompt={pin.byCard ? undefined : accountPrompt(source?.tokenTypeId)}
      openVirtualAssistant={openVirtualAssistant}
      followsOnce
    />
  );
}
