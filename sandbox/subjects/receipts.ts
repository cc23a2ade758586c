import type { Receipt } from '../../src/api/answers/transfers';
import { findReceipt } from '../books/receipts';
import { dateText } from '../dates';
import { type CustomerQuestion, subject, type Text } from '../subject';

const labels = {
  time: { fa: 'زمان', en: 'Time' },
  id: { fa: 'کد پیگیری', en: 'Tracking code' },
} satisfies Record<string, Text>;

/** One counter for the receipts of all services. */
export const receipts = subject((on) => {
  on.get<Receipt>(':service/GetReceiptDetails', (question) =>
    receiptOf(question, question.sent.text('service')),
  );
  on.get<Receipt>('ChangeCardPin', (question) => receiptOf(question, 'ChangeCardPIN'));
});

function receiptOf(question: CustomerQuestion, service: string): Receipt {
  const { sent, lang } = question;
  const id = sent.number('txId') || sent.number('workflowId');
  const { title, rows, at, isWaiting } = findReceipt(question, service, id);
  const description = (
    isWaiting
      ? {
          fa: `${title.fa} در کارپوشه منتظر امضای بعدی است.`,
          en: `${title.en} waits in the cartable for the next signature.`,
        }
      : { fa: `${title.fa} با موفقیت انجام شد.`, en: `${title.en} was successful.` }
  )[lang];
  return {
    keyValues: [
      { label: labels.time[lang], value: dateText(at, lang) },
      { label: labels.id[lang], value: String(id) },
      ...rows.map((row) => ({ ...row, label: row.label[lang] })),
    ],
    description,
    workflowDescription: isWaiting ? description : '',
  };
}
