/*
 * Builds the demo cheque books as one flat list of leaves. `demoLeaves` lays out the leaves of a
 * row of `books` blank; where the row names a payee, it then pairs the first leaves with the
 * stories of `storiesOf`, by position. `tell` plays a story out through `change`, or by setting
 * fields and calling `note`, in the order of its events. Position is binding, as other demo data
 * names leaves by serial: `demoRuns` has the company accept 170101, the first story, and transfer
 * 170102, the second.
 */
import type { Bank } from '../../bank';
import { ibanOf } from '../../numbers';
import { accountAt } from '../recipients';
import { change, type Step } from './changes';
import { block, guarantee, jalaliDigits, type Leaf, note, type Party, status } from './leaf';
import { actorOf, partyOf } from './parties';

const DAY = 24 * 3600_000;
/** `company`, in person. */
const THIRD = 3;

/** A book whose first leaves are written names their payee, by an account. Series from 2000 on are digital. */
const books: [account: string, series: number, count: number, payee?: string][] = [
  ['1234567890', 1101, 25, '1204418530'],
  ['1234567890', 1102, 10],
  ['1234567890', 2101, 25, '1204418530'],
  ['1204418530', 1201, 25, '1234567890'],
  ['1204418530', 2201, 25, '1234567890'],
  ['1500410073', 1301, 10],
  ['1500410073', 2301, 10],
  ['1500410081', 1401, 10],
  ['1500410081', 2401, 10],
  ['1300662108', 2701, 10],
  ['1300662116', 1501, 10],
  ['1300662116', 2501, 10],
  ['1300662124', 1601, 10],
  ['1300662124', 2601, 10],
  ['1209000017', 1701, 10, '1500410081'],
];

/** What has happened to a leaf since it was written: acts, and what only a branch can do to it. */
type Story = { dueIn: number; amount?: string; viaThird?: boolean; events: (Step | Partial<Leaf>)[] };

/**
 * Gives nine stories for paper and twelve for digital, in leaf order. A book that names a payee
 * needs at least that many leaves, or `tell` is handed undefined.
 */
function storiesOf(isDigital: boolean, payee: Party, third: Party, to: string): Story[] {
  const accept: Step = { act: 'decide', data: true };
  const passTo = (party: Party): Step => ({ act: 'transfer', data: { receivers: [party], toIban: '' } });
  const waiting = { dueIn: 30, events: [] };
  const held = { dueIn: -1, events: [accept] };
  const coming = { dueIn: 45, viaThird: true, events: [accept, passTo(payee)] };
  const cashed: Story = { dueIn: -5, events: [accept, { act: 'cash', data: { toIban: ibanOf(to), to } }] };
  const bounced = { dueIn: -6, events: [accept, { status: status.bounced }] };
  const blocked: Story = { dueIn: 20, events: [accept, { act: 'block', data: null }] };
  if (!isDigital)
    return [
      ...[waiting, held, coming, cashed, bounced],
      { dueIn: -7, events: [accept, { status: status.partlyBounced }] },
      { dueIn: 10, events: [{ act: 'decide', data: false }] },
      blocked,
      { dueIn: 15, events: [accept, { block: block.permanent }] },
    ];
  return [
    ...[waiting, held],
    { dueIn: 60, events: [accept] },
    { dueIn: -2, events: [accept, { act: 'lock', data: '1409999' }] },
    coming,
    { dueIn: 90, events: [accept, { act: 'nameGuarantors', data: [third] }] },
    ...[blocked, cashed, bounced],
    { dueIn: 40, events: [accept, passTo(third)] },
    { ...coming, events: [...coming.events, accept] },
    { ...held, amount: '4000000000' },
  ];
}

/** The leaf of a written paper book that has no Sayad id. */
const UNLISTED = 10;

export function demoLeaves(bank: Bank): Leaf[] {
  const inDays = (days: number) => new Date(bank.now().getTime() + days * DAY).toISOString();
  const third = partyOf(bank, THIRD);

  function tell(leaf: Leaf, { dueIn, amount, viaThird, events }: Story, payee: Party, place: number) {
    // The drawer is entered as the actor of every event, even of an acceptance. `at` follows the
    // spread so as to replace the present time that `actorOf` gives.
    const actor = (day: number) => ({ ...actorOf({ bank, holder: leaf.drawer }), at: inDays(day - 12) });
    const data = {
      amount: amount ?? String(place * 2_500_000),
      dueDate: jalaliDigits(inDays(dueIn)),
      description: place % 2 ? 'بابت خرید کالا' : 'بابت اجاره',
      toIban: '',
      receivers: [viaThird ? third : payee],
    };
    change(leaf, { act: leaf.isDigital ? 'issue' : 'register', data }, actor(0));
    for (const [index, event] of events.entries()) {
      // The leaf is written 12 days ago, and its events follow 8.1, 4.1 and 0.1 days ago. A fourth
      // would lie 3.9 days in the future.
      const by = actor(4 * (index + 1) - 0.1);
      // A `Step` has `act`; anything else is a patch of fields. The patch goes on first, because
      // `note` words its line by the leaf's new state.
      if ('act' in event) change(leaf, event, by);
      else note(Object.assign(leaf, event), by.at);
    }
  }

  return books.flatMap(([account, series, count, payeeAccount]) => {
    const isDigital = series >= 2000;
    const leaves = Array.from({ length: count }, (_, index) => {
      // Series 1101 gives 110101 to 110125. A 101st leaf would get 110201, which is the first of
      // series 1102.
      const serial = String(series * 100 + index + 1);
      const leaf: Leaf = {
        ...{ drawer: accountAt(bank, account).holder, account, series: String(series), serial, isDigital },
        ...{
          sayadId: `9900000000${serial}`,
          status: status.blank,
          guarantee: guarantee.none,
          block: block.none,
        },
        ...{ amount: '', dueDate: '', description: '', toIban: '' },
        ...{ payees: [], receivers: [], chain: [], guarantors: [], history: [] },
      };
      note(leaf, inDays(-60));
      return leaf;
    });
    if (!payeeAccount) return leaves;

    const payee = partyOf(bank, accountAt(bank, payeeAccount).holder);
    for (const [index, story] of storiesOf(isDigital, payee, third, payeeAccount).entries())
      tell(leaves[index], story, payee, index + 1);
    // The nine paper stories fill places 1 to 9, so the tenth leaf is still blank here.
    if (!isDigital) leaves[UNLISTED - 1].sayadId = '';
    return leaves;
  });
}
