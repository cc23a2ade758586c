/*
 * Turns a kept receipt into the details that the app shows or into a PDF. Every request finds its
 * receipt through askedReceipt and words it in the asker's language with receiptOf, so the screen
 * and the PDF hold the same rows.
 */
import type { Receipt } from '@/api/answers/transfers';
import { batchResults } from '../books/batches';
import { findReceipt, type Receipt as KeptReceipt, outcomeOf } from '../books/receipts';
import { dateText } from '../dates';
import { pdfOf } from '../files';
import { type CustomerQuestion, Download, type Language, subject } from '../subject';

const labels = {
  time: { fa: 'زمان', en: 'Time' },
  id: { fa: 'کد پیگیری', en: 'Tracking code' },
  head: { fa: ['عنوان', 'مقدار'], en: ['Item', 'Value'] },
};

/** One counter for the receipts of all services. */
export const receipts = subject((on) => {
  on.get<Receipt>(':service/GetReceiptDetails', (question) =>
    receiptOf(askedReceipt(question, question.sent.text('service')), question.lang),
  );
  // The path and the service name differ in case, so this one can't be served by the general
  // route.
  on.get<Receipt>('ChangeCardPin', (question) =>
    receiptOf(askedReceipt(question, 'ChangeCardPIN'), question.lang),
  );

  on.post(':service/CreateReceiptPdf', (question) => {
    const { lang } = question;
    // Looked up by number alone; the service in the path isn't used.
    const { keyValues, description } = receiptOf(askedReceipt(question), lang);
    const rows = keyValues.map(({ label, value }) => [label, value ?? '']);
    const pdf = pdfOf({ title: description, head: labels.head[lang], rows, isRtl: lang === 'fa' });
    // The body is the PDF as base64 text, hence the text type: a file that begins with "%PDF-"
    // goes out beginning with "JVBERi0". It is made only when the download is asked for its
    // content.
    return new Download('text/plain', async () =>
      Buffer.from(Buffer.from(await pdf.make()).toString('base64')),
    );
  });
});

/**
 * A txId of 0 counts as none, and the workflowId is used.
 */
const askedReceipt = (question: CustomerQuestion, service?: string) =>
  findReceipt(question, service, question.sent.number('txId') || question.sent.number('workflowId'));

/**
 * A waiting receipt without a failure counts as successful and repeats its description as
 * workflowDescription. A batch wins over a table; with neither, batchDetails stays undefined.
 * Plain string cells are the same in both languages.
 */
function receiptOf(receipt: KeptReceipt, lang: Language) {
  const { id, rows, table, batch, at, isWaiting, failure } = receipt;
  const description = outcomeOf(receipt)[lang];
  return {
    isSuccessful: !failure,
    keyValues: [
      { label: labels.time[lang], value: dateText(at, lang) },
      { label: labels.id[lang], value: String(id) },
      ...rows.map((row) => ({ ...row, label: row.label[lang] })),
    ],
    description,
    workflowDescription: isWaiting ? description : '',
    batchDetails: batch
      ? batchResults(batch, lang)
      : table && {
          headers: table.headers.map((header) => ({ header: header[lang], type: 'Text' })),
          rows: table.rows.map((cells) => ({
            values: cells.map((cell) => (typeof cell === 'string' ? cell : cell[lang])),
            isSuccessful: true,
          })),
          transactions: [],
        },
  };
}
