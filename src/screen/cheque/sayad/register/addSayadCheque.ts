/*
 * Builds the request for a new Sayad cheque and the rows that show it before sending.
 * `addSayadCheque` hands `operate` the call together with the ways to read its receipt and to
 * judge a refusal; nothing is sent until `operate` runs `send`.
 */
import type { ChequePerson } from '@/api/answers/cheques';
import type { ReceiptRow } from '@/api/answers/transfers';
import { bankApi } from '@/api/bankApi';
import { dateOf, readDay } from '@/bank/calendar';
import { operate, receiptOf } from '@/domain/operation/operate';
import { leavesTrace } from '@/domain/operation/perform';
import { resourcesI18n } from '@/i18n';
import type { ChequeInfo } from '../../digitalChequeSlice';
import { ownChequeRows } from '../../ownChequeRows';

/** `dueDate` is a Jalali day with slashes; `toIban` has no "IR". */
export type NewCheque = ChequeInfo & {
  persons: ChequePerson[];
  SourceAccountInfo: {
    AccountNumber: string;
    passwordType: number | string;
    tokenTypeId?: number;
    tokenSerial?: string;
  };
};

/**
 * `toISOString` writes UTC, where a local midnight east of Greenwich still belongs to the day
 * before. Noon stays on its day for offsets below twelve hours.
 */
const NOON = 12;

/**
 * "IR" is put back in front for reading, as `toIban` is kept without it. An empty one gives no
 * row.
 */
export function newChequeRows({
  seriesNo = '',
  serialNo = '',
  amount,
  dueDate,
  toIban,
}: ChequeInfo): ReceiptRow[] {
  const { t } = resourcesI18n;
  return [
    { label: t('ChequeScreen.serisSerial'), value: `${seriesNo}/${serialNo}` },
    { label: t('ChequeScreen.price'), value: amount, type: 'Amount' },
    { label: t('ChequeScreen.dueDate'), value: dueDate },
    ...(toIban ? [{ label: t('ChequeScreen.sheba'), value: `IR${toIban}` }] : []),
  ];
}

export function addSayadCheque(body: NewCheque, AccountPin: string) {
  // Null when the text can't be read as a day; `dueDate` then goes out as null instead of throwing
  // in `toISOString`.
  const day = readDay(body.dueDate);
  const accountNumber = body.SourceAccountInfo.AccountNumber;
  return operate({
    type: 'pichakAddCheque',
    name: 'dashboard.cheque.chequeRegisterInSayad',
    unknownText: 'common.chequeUnknown',
    // The PIN joins the account here and nowhere earlier, so `body` can be shown without it.
    send: () =>
      bankApi.addCheque({
        ...body,
        dueDate: day ? dateOf(day, 'jalali', NOON).toISOString() : null,
        SourceAccountInfo: { ...body.SourceAccountInfo, AccountPin },
      }),
    readReceipt: receiptOf('pichakAddCheque'),
    refusalHasReceipt: leavesTrace,
    // `ownChequeRows` expects the other spelling, `sourceAccountInfo.accountNumber`, hence the
    // renaming.
    ownRows: () => ownChequeRows({ ...body, sourceAccountInfo: { accountNumber } }),
  });
}
