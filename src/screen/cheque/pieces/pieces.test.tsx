/*
 * Runs the shared cheque pieces on an opened page of the app, with the bank's answers under the
 * tests' control. The page `operationCheque` is replaced by a wrapper that draws whatever
 * component is in `Content`, so a small component can be tried with login and navigation around
 * it. `show` has to set `Content` before it opens the page. The cases cover the inquiry step, the
 * reason field, the list of persons with its form, and an owner's card.
 */
import { screen } from '@testing-library/react-native';
import { type ComponentType, useState } from 'react';
import { pages } from '@/app/navigation/pages';
import { fill, openPage, pageInFront, press } from '@/app/testing';
import { KTVOwnerCard } from '@/domain/cheques/KTVOwnerCard';
import { resourcesI18n } from '@/i18n';
import { bank, hold, login } from '@/screen/testing';
import type { ListedPerson } from '../digitalChequeSlice';
import { PersonList } from '../persons/PersonList';
import { usePersonForm } from '../persons/usePersonForm';
import { inquiryByHolder } from '../reads';
import { ReasonCodeField } from '../writing/chequeFields';
import { ChequeDetails } from './ChequeDetails';
import { ChequePage } from './ChequePage';
import { SayadIdForm } from './SayadIdForm';
import { useInquiry } from './useInquiry';

const { t } = resourcesI18n;
const HELD = '9900000000210102';

let Content: ComponentType;
// Replaces the page for this whole test module. `load` is carried over because the entry needs it
// besides the component.
pages.operationCheque = Object.assign(() => <Content />, { load: pages.operationCheque.load });

async function show(content: ComponentType) {
  Content = content;
  await login('direct');
  await openPage('operationCheque');
}

/**
 * Wired as a page would be: the hook alone decides between answer and form, and also what going
 * back means.
 */
function Inquiring({ handedOver }: { handedOver?: string }) {
  const inquiry = useInquiry(inquiryByHolder, (sayyadId) => ({ sayyadId }), handedOver);
  return (
    <ChequePage title="-" onBack={inquiry.back}>
      {inquiry.answer ? (
        <ChequeDetails cheque={inquiry.answer} rows={['seriesSerial']} />
      ) : (
        <SayadIdForm inquiry={inquiry} />
      )}
    </ChequePage>
  );
}

/**
 * Looks for 210102, the last six digits of `HELD`, in Persian digits. The id in the input can't
 * match by mistake, as its value is ASCII and isn't a text node.
 */
const isChequeShown = () => screen.queryByText(/۲۱۰۱۰۲/) !== null;

test('a typed cheque shows once it has been inquired, and not again until it is inquired anew', async () => {
  await show(Inquiring);
  // Persian digits in spaced groups, which have to come to the same id as `HELD`.
  await fill(t('dashboard.cheque.sayyadId'), '۹۹۰۰ ۰۰۰۰ ۰۰۲۱ ۰۱۰۲');
  await press(t('common.inquiry'));
  expect(isChequeShown()).toBe(true);
  await press(t('common.goBack'));
  // Going back has emptied the field and forgotten what was asked. Typing the same id again must
  // not bring the earlier answer back before a new inquiry.
  await fill(t('dashboard.cheque.sayyadId'), HELD);
  expect(isChequeShown()).toBe(false);
});

test('a cheque that was handed over is inquired unasked, and leaving closes the page', async () => {
  await show(() => <Inquiring handedOver={HELD} />);
  expect(isChequeShown()).toBe(true);
  await press(t('common.goBack'));
  expect(pageInFront()).not.toBe('operationCheque');
});

test("a reason that was chosen before the bank's list came keeps its name", async () => {
  // Holds the bank's list back, so that the reason is chosen while the answer is still
  // outstanding.
  const answer = hold('TransferMoney/GetReasonCodes');
  await show(() => {
    const [code, choose] = useState('');
    return <ReasonCodeField value={code} onChange={choose} />;
  });
  await press(t('common.reason'));
  await press('تسویه مالیاتی');
  await answer.release();
  // Finding the label together with the name shows that the name outlived the arrival of the list.
  // The press opens the sheet again, where another reason has to be listed.
  await press(`${t('common.reason')} تسویه مالیاتی`);
  screen.getByText('اجاره');
});

/**
 * A copy of the mounted list's state, written on each render, so that the tests can read it from
 * outside the component.
 */
let listed: ListedPerson[] = [];

function Listing() {
  const [persons, setPersons] = useState<ListedPerson[]>([]);
  listed = persons;
  return (
    <PersonList
      persons={persons}
      form={usePersonForm()}
      addTitle="add"
      onAdd={(one) => setPersons([one])}
      onDelete={() => setPersons([])}
    />
  );
}

test("a person is listed under the bank's name for the code, and the form starts afresh", async () => {
  await show(Listing);
  await press(t('dashboard.cheque.personType'));
  await press('مشتری حقیقی');
  await fill('کد ملی', '۱۲۳۴۵۶۷۸۹۱');
  await press('add');
  // The name was never typed: it was looked up from the code, whose Persian digits have become
  // ASCII.
  expect(listed).toMatchObject([{ idType: '1', idCode: '1234567891', name: 'نگار احمدی' }]);
  expect(screen.getByLabelText(t('common.nationalCode')).props.value).toBe('');
  await press(/نگار احمدی/);
  expect(listed).toEqual([]);
});

test('a corrected code loses the name of the former one, and keeps a typed name', async () => {
  const name = () => screen.getByLabelText(t('dashboard.cheque.fullName')).props.value;
  await show(Listing);
  await press(t('dashboard.cheque.personType'));
  await press('مشتری حقیقی');
  await fill('کد ملی', '1234567891');
  expect(name()).toBe('نگار احمدی');
  // Makes the next name lookup fail, so no new name arrives that could hide a former one left
  // standing.
  bank.upsets.push({ kind: 'lost', path: 'Pichak/GetNameInquiry' });
  await fill('کد ملی', '0078145627');
  await press(t('common.understood'));
  expect(name()).toBe('');
  await fill(t('dashboard.cheque.fullName'), 'Sara');
  // One digit fewer than before. A changed code clears a name that was looked up, but not one
  // typed by hand.
  await fill('کد ملی', '007814562');
  expect(name()).toBe('Sara');
});

test("an owner's card takes digits only, lets an overlong code be shortened and marks it", async () => {
  const onCode = jest.fn();
  await show(() => (
    <KTVOwnerCard title="-" idType={1} input1="123456789012" onChangeText1={onCode} acceptTransfer="0" />
  ));
  // Ten Persian digits, an ASCII 1 and a letter: only the letter is dropped. The eleven digits are
  // passed on uncut, so a code that is too long can be corrected digit by digit.
  await fill('کد ملی', '۱۲۳۴۵۶۷۸۹۰1x');
  expect(onCode).toHaveBeenCalledWith('12345678901');
  screen.getByLabelText(t('ChequeScreen.idCodeErr'));
  screen.getByText(t('ChequeScreen.acceptTransferNoAction'));
});
