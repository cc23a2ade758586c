/*
 * Shows transfer receipts and the cheque parts filled with one set of example data. A hook builds
 * the rows and messages in the current language, and the samples cut those rows by position to get
 * shorter receipts. The panels are drawn at once, while the modals wait until their Opens wrapper
 * passes isOpen as true.
 */
import { View } from 'react-native';
import type { ReceiptRow } from '@/api/answers/transfers';
import { ChequeInfoBox, ChequeInfoItem, LoadingModal, SignModal } from '@/commons/chequeKit';
import { Picture } from '@/commons/ui/Picture';
import { colors } from '@/commons/ui/theme';
import { ReceiptPanel } from '@/domain/operation/receipt/ReceiptPanel';
import { ResultPanel } from '@/domain/operation/receipt/ResultPanel';
import { useTranslation } from '@/i18n';
import { Opens, type Samples, State } from '../samples';

/**
 * Calls useTranslation and is therefore a hook itself: a sample has to call it at the top of its
 * render, never in a condition or callback.
 */
function useExample() {
  const { t, byLanguage: say } = useTranslation();
  const name = say('سارا احمدی', 'Sara Ahmadi');
  // The order matters, because the samples slice by index: 0 to 2 are time, tracking code and
  // source card, 3 is the IBAN, 4 the owner, 5 the amount and 6 the description. A row inserted in
  // between would shift what each sample shows.
  const rows: ReceiptRow[] = [
    { label: say('زمان', 'Time'), value: say('1405/10/05 12:30', '2026/12/26 12:30') },
    { label: say('کد پیگیری', 'Tracking code'), value: 70412 },
    { label: say('کارت مبدا', 'Source card'), value: '9900111234567896', type: 'CardPan' },
    { label: say('شبای مقصد', 'Destination IBAN'), value: 'IR470990000000001234567890' },
    { label: say('به نام', 'Owner'), value: name },
    { label: say('مبلغ', 'Amount'), value: '12500000', type: 'Amount' },
    {
      label: say('شرح', 'Description'),
      value: say('اجاره دی ماه، قرارداد 1405-218، با هزینه شارژ', 'Rent for December, contract 2026-218'),
    },
  ];
  // Each row's values follow the order of the headers: type, national code, full name. A new
  // column needs an entry in both lists.
  const batchDetails = {
    headers: [say('نوع', 'Type'), say('کد ملی', 'National code'), t('dashboard.cheque.fullName')].map(
      (header) => ({ header, type: '' }),
    ),
    rows: ['0012345679', '0084575948'].map((code) => ({
      values: [say('حقیقی', 'Person'), code, name],
      isSuccessful: true,
    })),
    transactions: [],
  };
  return {
    rows,
    batchDetails,
    done: say('انتقال وجه با موفقیت انجام شد.', 'The transfer was successful.'),
    refused: say('موجودی کافی نیست.', 'The balance is too low.'),
    waiting: say('انتقال وجه در کارپوشه منتظر امضای بعدی است.', 'The transfer waits for the next signature.'),
  };
}

/**
 * The negative margin lets the panels reach 16 beyond their container on both sides.
 */
const wide = { marginHorizontal: -16, gap: 12 };

export const samples: Samples = {
  ReceiptPanel: () => {
    const { rows, done, refused, waiting } = useExample();
    // The base for all three panels, which override it by spreading: the second turns on
    // hasWorkflow and keeps rows 0 to 2, the third turns on isError, swaps in the refusal and
    // keeps rows 0 to 5, without the description.
    const details = {
      type: 'transfer',
      hasWorkflow: false,
      isError: false,
      receipt: rows,
      description: done,
      workflowDescription: waiting,
    };
    return (
      <View style={wide}>
        <ReceiptPanel details={details} />
        <ReceiptPanel details={{ ...details, hasWorkflow: true, receipt: rows.slice(0, 3) }} />
        <ReceiptPanel
          details={{ ...details, isError: true, description: refused, receipt: rows.slice(0, 6) }}
        />
      </View>
    );
  },
  ResultPanel: () => {
    const { rows, batchDetails, done, refused, waiting } = useExample();
    // Just the time and the tracking code.
    const few = rows.slice(0, 2);
    // The last panel gets an empty receipt, the case where neither rows nor any text are there.
    return (
      <View style={wide}>
        <ResultPanel
          receipt={{ keyValues: rows, description: done, payaOrSatnaWatermark: true }}
          isSuccessful
        />
        <ResultPanel
          receipt={{ keyValues: few, workflowDescription: waiting, batchDetails }}
          isSuccessful
          hasReceivers
        />
        <ResultPanel receipt={{ keyValues: few, description: refused }} isSuccessful={false} />
        <ResultPanel receipt={{}} isSuccessful={false} />
      </View>
    );
  },
  chequeKit: () => {
    const { t } = useTranslation();
    const { rows } = useExample();
    // The box starts at row 3, so it lists IBAN, owner, amount and description. Its copy flag is
    // !index, which is true for the IBAN alone. The row's type is not passed on, so the amount
    // arrives as the bare string 12500000.
    return (
      <View>
        <State name="ChequeInfoItem, ChequeInfoBox">
          <ChequeInfoItem
            title={t('dashboard.cheque.receiversDetail')}
            icon={<Picture name="PeopleInfoIcon" color={colors.orangeTheme} />}
            option={t('common.edit')}
            optionColor={colors.blue}
            onOptionPress={() => {}}
          />
          <ChequeInfoBox
            items={rows.slice(3).map(({ label, value }, index) => ({ key: label, value, copy: !index }))}
          />
        </State>
        <Opens name="LoadingModal">{(isOpen) => <LoadingModal isOpen={isOpen} />}</Opens>
        <Opens name="SignModal">
          {(isOpen, close) => <SignModal isOpen={isOpen} closeModal={close} onOk={() => {}} />}
        </Opens>
      </View>
    );
  },
};
