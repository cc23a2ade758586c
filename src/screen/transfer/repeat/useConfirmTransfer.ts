/*
 * Gathers what the confirmation of a transfer shows and does, for accounts and cards alike. The
 * prepared transfer becomes rows for display, the id of the paying account or card is looked up,
 * and a reason is settled from the customer's choice or from the repeated entry. The caller
 * supplies `pay`, which receives the repetitive flag, the reason code and the rows when the page
 * sends. The handlers beside `send` end the visit, with a receipt or by going back.
 */
import { useEffect, useState } from 'react';
import type { ReceiptRow } from '@/api/answers/transfers';
import { SayahServiceProvider } from '@/api/SayahServiceProvider';
import { asText } from '@/bank/digits';
import { isShebaValid } from '@/bank/iban';
import type { Outcome } from '@/domain/operation/perform';
import { showReceipt } from '@/domain/operation/showReceipt';
import { isOwnDestination } from '@/domain/reasons/ownDestination';
import { cardActions } from '@/domain/records/cardSlice';
import { useTranslation } from '@/i18n';
import { askBank } from '@/state/askBank';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { useAppNavigation } from '@/state/navigation';
import { dashboard2Actions } from '@/state/slices/dashboard2';
import type { AppThunk, RootState } from '@/store';
import { useReason } from '../form/useReason';
import { type AccountTransfer, operationNames, type PreparedTransfer, withoutCountry } from './prepared';
import type { Confirmed } from './transferActions';

/** Whether the money stays with the customer. The cards, and the bank's word on an IBAN, may come late. */
function useIsMineDestination({ transferType, body: { dist } }: PreparedTransfer) {
  const dispatch = useAppDispatch();
  const [isMine, setMine] = useState(false);

  useEffect(() => {
    // The cards are asked for so that the selector below can compare with them. It runs again when
    // the store changes, so cards that arrive later still count.
    if (transferType === 'card2card') dispatch(cardActions.setUserCards([], { sagas: true }));
    const digits = withoutCountry(dist);
    // The check wants the country letters, while the bank is asked without them. A number that is
    // no valid IBAN is not asked about, and `isMine` keeps its value.
    if (!isShebaValid(`IR${digits}`)) return;
    // Without an answer the reason stays the customer's to choose.
    askBank(() => SayahServiceProvider.checkIbanIsMine(digits)).then(({ said }) => setMine(Boolean(said)));
  }, [dispatch, transferType, dist]);

  return useAppSelector((state) => isOwnDestination(state, { number: dist, isMine }));
}

/** The account that pays, as the bank lists it now. */
export function selectSourceAccount({ account }: RootState, { body }: AccountTransfer) {
  // The source may be an account number or an IBAN. Since its country letters are taken off, a
  // stored IBAN is compared by its ending, while an account number must match in full. The first
  // match wins, and undefined means that the account is not listed.
  const source = withoutCountry(body.source);
  return account.accounts.find(
    ({ number, iban }) => asText(number) === source || asText(iban).endsWith(source),
  );
}

/**
 * An `entityId` that came with the transfer wins over the lookup. Only an account can end up
 * without an id through the store, when the list does not hold it.
 */
function selectSourceId(state: RootState, transfer: PreparedTransfer) {
  if (transfer.transferType === 'card2card') return transfer.entityId ?? transfer.body.userCardId;
  return transfer.entityId ?? selectSourceAccount(state, transfer)?.id;
}

/**
 * Exactly 24 digits are taken for an IBAN that lacks its letters, and `$&` puts the whole match
 * back behind 'IR'. A shorter account number, or one that already begins with 'IR', comes through
 * unchanged.
 */
const withCountry = (number: string) => number.replace(/^\d{24}$/, 'IR$&');

function useRows({ transferType, body, fromRepetetive }: PreparedTransfer): ReceiptRow[] {
  const { t } = useTranslation();
  const kind = transferType === 'card2card' ? 'card' : (body.typeCode ?? 'internal');
  const operation = { label: t('ConfirmScreen.operationType'), value: t(operationNames[kind]) };
  const amount = { label: t('ConfirmScreen.amount'), value: body.amount, type: 'Amount' } as const;
  if (transferType === 'card2card')
    return [
      operation,
      { label: t('ConfirmScreen.sourceCard'), value: body.source.number, type: 'CardPan' },
      amount,
      { label: t('ConfirmScreen.destinationCard'), value: body.dist, type: 'CardPan' },
      { label: t('ConfirmScreen.cardOwner'), value: body.distOwner },
    ];
  // A repeated transfer gets no reason row, because `body.reason` is what was picked for a new
  // one; its reason is settled in the hook below and given apart from the rows.
  return [
    operation,
    { label: t('ConfirmScreen.sourceAccount'), value: withCountry(body.source) },
    amount,
    { label: t('ConfirmScreen.destinationAccount'), value: withCountry(body.dist) },
    { label: t('ConfirmScreen.accountOwner'), value: body.distOwner },
    ...(fromRepetetive ? [] : [{ label: t('ConfirmScreen.reason'), value: body.reason?.name }]),
  ];
}

/** What the confirmations of an account's and a card's transfer have in common. */
export function useConfirmTransfer(
  transfer: PreparedTransfer,
  pay: (confirmed: Confirmed) => AppThunk<Promise<Outcome>>,
) {
  const { transferType, body, fromRepetetive, onComplete } = transfer;
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const [repetitive, setRepetitive] = useState(false);
  const rows = useRows(transfer);
  const sourceId = useAppSelector((state) => selectSourceId(state, transfer));

  const why = useReason(useIsMineDestination(transfer));
  // The flag is tested inside the search, so a new transfer finds nothing, whatever its code. A
  // repeated one finds its reason as soon as the store holds the list.
  const known = useAppSelector(({ HesabiTransfer }) =>
    HesabiTransfer.reasons.find(({ value }) => fromRepetetive && value === body.reasonCode),
  );
  // A reason chosen on this page goes before the one that the entry brought along.
  const reason = why.reason ?? (known && { code: known.value, name: known.name });
  // A new account transfer sends the reason already in its body, even if `reason` above holds
  // another. Card transfers and repeated ones send the reason settled here, or undefined when
  // there is none.
  const reasonCode = transferType === 'hesabi' && !fromRepetetive ? body.reason?.value : reason?.code;

  function onReceipt() {
    const entityType = transferType === 'hesabi' ? 'account' : 'card';
    // Compared with undefined rather than tested for truth, so an id of 0 would still count.
    // Without a source id the update is skipped, and the receipt is shown all the same.
    if (sourceId !== undefined) dispatch(dashboard2Actions.updateBalance({ entityId: sourceId, entityType }));
    onComplete?.();
    showReceipt(navigation);
  }

  // Serves unknown and refused outcomes alike: neither has a receipt to show here, and no balance
  // update is asked for.
  function leave() {
    navigation.goBack();
    onComplete?.();
  }

  // The settled `reason` comes after the spread and so replaces the one inside `why`. `hasReason`
  // is false only for a repeated transfer whose reason is neither chosen nor found.
  return {
    sourceId,
    why: { ...why, reason },
    hasReason: !fromRepetetive || Boolean(reason),
    repetitive,
    setRepetitive,
    page: {
      title: t('ConfirmScreen.confirmTransfer'),
      buttonText: t('ConfirmScreen.confirm'),
      cancelText: body.sourcePass ? t('ConfirmScreen.edit') : undefined,
      rows,
      // The flag, the code and the rows come from one render, so the rows handed to `pay` are
      // those given to the page.
      send: () => dispatch(pay({ repetitive, reasonCode, rows })),
      onReceipt,
      onUnknown: leave,
      onRefused: leave,
    },
  };
}
