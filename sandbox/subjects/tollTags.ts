/*
 * Serves the toll tags of customers: their list, details and balances, charging from a card,
 * moving charge between tags, and stopping a tag. Charging goes through `chargeIn`, which checks
 * the request, then through the choice of a card, and finally through `charge`, which is the same
 * with and without a login. What moves charge or stops a tag is passed to `done` as a deed with
 * its receipt. Own tags are looked up by `ownTag`, and those that may belong to anybody by
 * `tagAt`.
 */
import type { Balance } from '@/api/answers/accounts';
import type { TollTagSale } from '@/api/answers/counter';
import type { EtcChargeConfig, RepeatCharges, TollTagDetails, TollTags } from '@/api/answers/tollTags';
import type { Operation } from '@/api/answers/transfers';
import { newId } from '../books/book';
import { type Card, counterCard, payingCard } from '../books/cards';
import { payment } from '../books/deeds';
import { companies, mobileOf, namesOf, people } from '../books/people';
import { done } from '../books/receipts';
import {
  active,
  keptTagCharges,
  ownTag,
  TAG_CHARGE,
  type Tag,
  tagAt,
  tagStatuses,
  tagStop,
  tags,
} from '../books/tollTags';
import { amountIn, balanceOf } from '../books/transactions';
import { checkSignature } from '../secrets';
import { type CustomerQuestion, type Question, refuse, subject } from '../subject';

const OPERATIONS = ['EtcInfo', 'EtcCharge', 'EtcTransferCharge', 'EtcInactivation', 'EtcBlock'];

/** Toll tags, with and without a login. */
export const tollTags = subject((on) => {
  // Only an active tag offers all operations; a blocked or inactive one can still be looked at.
  on.get<TollTags>('ETCList/GetList', ({ bank, holder, lang }) => ({
    list: tags(bank)
      .filter((tag) => tag.holder === holder)
      .map(({ serial, status, car, plate }) => ({
        etcSerial: serial,
        status: tagStatuses[status][lang],
        carType: car[lang],
        carPlate: plate,
        etcOperations: status === 'active' ? OPERATIONS : ['EtcInfo'],
      })),
  }));
  // A tag has a balance under its serial, just as an account has one under its number. That is why
  // charges can be booked as payments to a serial.
  on.get<Balance>('Etc/GetEtcBalance', (question) => ({
    balance: Number(balanceOf(question.bank, ownTag(question, question.sent.text('serial')).serial)),
  }));

  on.get<TollTagDetails>('Etc/GetEtcInfo', (question) => {
    const { bank, holder, sent } = question;
    const { info } = detailsOf(question, ownTag(question, sent.text('serial')), holder);
    // A holder may be a person or a company, so both are searched.
    const address = [...people(bank), ...companies(bank)].find(({ id }) => id === holder)?.address ?? '';
    // The spread has to come first: `detailsOf` fills these three fields with empty strings, which
    // are replaced here for the owner.
    return { info: { ...info, address, postalCode: '1415893741', mobileNumber: mobileOf(bank, holder) } };
  });
  // The tag may be anybody's. The holder is passed along as the asker, so the answer includes the
  // national code and tells whether the tag is the customer's own.
  on.get<TollTagDetails>('Etc/GetDestEtcInfo', (question) =>
    detailsOf(question, tagAt(question.bank, question.sent.text('serial')), question.holder),
  );
  on.open.post<TollTagDetails>('Etc/VC_GetDestEtcInfo2', (question) => {
    const serial = question.sent.text('serial');
    // The signature is checked against the serial before the tag is looked up. No asker is passed
    // afterwards, so the national code stays empty and `isMine` is false.
    checkSignature(question, serial);
    return detailsOf(question, tagAt(question.bank, serial));
  });

  on.get<EtcChargeConfig>('Etc/GetChargeAmountConfigs', () => TAG_CHARGE);
  on.open.get<EtcChargeConfig>('Etc/VC_GetChargeAmountConfigs', () => TAG_CHARGE);
  on.get<RepeatCharges>('ETCCharge/GetRepetitive', ({ bank, holder }) => ({
    list: keptTagCharges(bank).filter((record) => record.holder === holder),
  }));

  on.post<Operation>('ETCCharge/ChargeEtc', (question) => {
    const { bank, sent, holder } = question;
    // The charge is checked before the card, so a wrong tag or amount is refused without the PIN
    // being looked at.
    const pin = chargeIn(question);
    const card = payingCard(question, sent.part('cardInfo'), { service: 'ETC', amount: pin.amount, pin });
    const answer = charge(question, card, pin);
    const record = { holder, serial: pin.destination, sourceCard: card.number, amount: String(pin.amount) };
    // This line is reached only if the charge went through, so a refused one isn't kept for
    // repetition.
    if (sent.flag('isRepetitive')) keptTagCharges(bank).push({ id: newId(bank), ...record });
    return answer;
  });
  on.open.post<TollTagSale>('ETCCharge/VC_ChargeEtc', (question) => {
    const pin = chargeIn(question);
    const answer = charge(question, counterCard(question, question.sent.part('cardInfo'), pin), pin);
    // The sale repeats the time and the amount of the receipt under the names that its own answer
    // type uses.
    return { ...answer, dateTime: answer.executionDate, etcAmount: Number(pin.amount) };
  });

  on.post<Operation>('Etc/TransferChargeFromEtc', (question) => {
    const { bank, sent } = question;
    // The source must be the customer's own tag, while the destination may be anybody's. Both have
    // to be active.
    const from = active(ownTag(question, sent.text('sourceEtcSerial')));
    const to = active(tagAt(bank, sent.text('destinationEtcSerial')));
    // The tags are compared as objects, which works as long as both lookups return the bank's own
    // record and not a copy.
    if (from === to) refuse('مبدا و مقصد یکی است.', 'Source and destination are the same.');
    const amount = String(amountIn(sent));
    // The deed and the receipt share the service and the title, so that both name the transfer
    // alike.
    const kind = {
      service: 'ETCTransferCharge',
      title: { fa: 'انتقال شارژ برچسب', en: 'Tag charge transfer' },
    };
    return done(question, {
      ...kind,
      type: 71,
      deed: payment({ ...kind, from: from.serial, to: to.serial, amount }),
      rows: [
        amountRow(amount),
        { label: { fa: 'برچسب مبدا', en: 'Source tag' }, value: from.serial },
        { label: { fa: 'برچسب مقصد', en: 'Destination tag' }, value: to.serial },
        ownerRow(question, to),
      ],
    });
  });

  on.post<Operation>('Etc/BlockEtc', stopAs('blocked'));
  on.post<Operation>('ETCInactivation/DoTransaction', stopAs('inactive'));
});

const amountRow = (value: string) => ({
  label: { fa: 'مبلغ', en: 'Amount' },
  value,
  type: 'Amount' as const,
});
const serialRow = (value: string) => ({ label: { fa: 'سریال برچسب', en: 'Tag serial' }, value });
const ownerRow = ({ bank }: Question, { holder }: Tag) => ({
  label: { fa: 'صاحب برچسب', en: 'Tag owner' },
  value: namesOf(bank, holder).fullName,
});

/** What anybody may know of a tag. The national code is told only to an `asker` who has logged in. */
function detailsOf({ bank, lang }: Question, tag: Tag, asker?: number): TollTagDetails {
  const { name, family, fullName } = namesOf(bank, tag.holder);
  // Only people are searched here. For a company's tag nobody is found, which gives customer type
  // 2 and an empty national code.
  const person = people(bank).find(({ id }) => id === tag.holder);
  return {
    info: {
      serial: tag.serial,
      type: { fa: 'برچسب شیشه جلو', en: 'Windscreen tag' }[lang],
      status: tagStatuses[tag.status][lang],
      car: tag.car[lang],
      carPlate: tag.plate,
      owner: fullName,
      firstName: name,
      lastName: family,
      nationalCode: (asker && person?.nationalCode) || '',
      customerType: person ? 1 : 2,
      isMine: tag.holder === asker,
      hasUser: false,
      usernames: [],
      ...{ businessCode: '', mobileNumber: '', postalCode: '', address: '', cityCode: 0, provinceCode: 0 },
    },
  };
}

/** The charge that is asked for, in the form to which a dynamic PIN is bound. */
function chargeIn({ bank, sent }: Question) {
  // The tag must be active, but it needn't belong to the one who pays.
  const { serial } = active(tagAt(bank, sent.text('etcSerial')));
  const amount = amountIn(sent);
  const { minAmount, maxAmount, coefficientAmount } = TAG_CHARGE;
  // Both limits are allowed amounts themselves. The amount must also be a whole multiple of the
  // coefficient: with a coefficient of 10000, for example, 25000 would leave 5000 and be refused.
  if (amount < minAmount || amount > maxAmount || Number(amount) % coefficientAmount)
    refuse('مبلغ شارژ مجاز نیست.', "A tag can't be charged with this amount.");
  // The card check and `charge` both use this object, so the PIN is checked for the same amount
  // and tag that are then booked.
  return { service: 'Etc', amount, destination: serial };
}

function charge(question: Question, card: Card, wish: ReturnType<typeof chargeIn>) {
  const [amount, serial] = [String(wish.amount), wish.destination];
  const kind = { service: 'ETCCharge', title: { fa: 'شارژ برچسب عوارض', en: 'Toll tag charge' } };
  // The holder of the card replaces the one in the question. A sale without a login has no holder
  // of its own, so the operation is recorded for whoever owns the paying card.
  return done(
    { ...question, holder: card.holder },
    {
      ...kind,
      type: 48,
      deed: payment({ ...kind, from: card.account, to: serial, amount, card: card.number }),
      userAccountId: card.id,
      rows: [
        amountRow(amount),
        { label: { fa: 'کارت مبدا', en: 'Source card' }, value: card.number, type: 'CardPan' },
        serialRow(serial),
        ownerRow(question, tagAt(question.bank, serial)),
      ],
    },
  );
}

/**
 * The keys are also the statuses that a stopped tag gets, so a new kind of stop needs an entry
 * here with the same name as its status.
 */
const stops = {
  blocked: { service: 'ETCBlock', type: 67, title: { fa: 'انسداد برچسب', en: 'Tag block' } },
  inactive: {
    service: 'ETCInactivation',
    type: 69,
    title: { fa: 'غیرفعال‌سازی برچسب', en: 'Tag inactivation' },
  },
};

/**
 * Returns a handler for one status, so blocking and inactivation differ only in their entry in
 * `stops`. The tag must be the customer's own.
 */
function stopAs(status: keyof typeof stops) {
  return (question: CustomerQuestion) => {
    const tag = ownTag(question, question.sent.text('etcSerial'));
    return done(question, {
      ...stops[status],
      deed: tagStop({ serial: tag.serial, status }),
      rows: [serialRow(tag.serial), ownerRow(question, tag)],
    });
  };
}
