/*
 * Carries out the acts on a cheque leaf by altering the leaf in place. `change` picks the function
 * named by the act, runs it and then adds a note to the leaf. Nothing is checked here, so the
 * matching rule must have allowed the act beforehand. `receivers` are those who have yet to
 * answer, while `chain` grows by those who accepted.
 */
import { block, guarantee, type Leaf, note, type Party, status } from './leaf';
import type { Actor, Rule } from './rules';

/** `tbs` is the text that the drawer of a digital cheque has signed. */
export type Writing = Pick<Leaf, 'amount' | 'dueDate' | 'description' | 'toIban' | 'receivers'> & {
  tbs?: string;
};

/**
 * `tbs` is taken out so that it doesn't land on the leaf with the other fields.
 */
function write(leaf: Leaf, { tbs, ...writing }: Writing, { at }: Actor) {
  Object.assign(leaf, writing, { status: status.waiting, payees: writing.receivers, issuedAt: at });
}

function endGuarantee(leaf: Leaf, end: number) {
  Object.assign(leaf, {
    guarantee: end,
    status: leaf.earlierStatus ?? leaf.status,
    earlierStatus: undefined,
  });
}

/**
 * The fields are made once and assigned to each leaf, so revoked leaves share one empty
 * `receivers` array; replace it, don't push to it.
 */
const sets = (fields: Partial<Leaf>) => (leaf: Leaf, _: null) => void Object.assign(leaf, fields);

/** What becomes of a leaf, once the rule of the same name has allowed it. */
const changes = {
  register: write,
  issue: write,
  confirmAmount(leaf, amount: string) {
    leaf.confirmedAmount = amount;
  },
  block: sets({ block: block.temporary }),
  unblock: sets({ block: block.lifted }),
  revoke: sets({ status: status.voided, receivers: [] }),
  decide(leaf, accepts: boolean) {
    // If A holds the leaf and B refuses, the chain is still [A] and the leaf stays held; if the
    // first receiver refuses, the chain is empty and the leaf is voided.
    if (accepts) leaf.chain.push(leaf.receivers);
    leaf.receivers = [];
    leaf.status = leaf.chain.length ? status.held : status.voided;
  },
  transfer(leaf, { receivers, toIban }: { receivers: Party[]; toIban: string }) {
    Object.assign(leaf, { receivers, toIban, status: status.inTransfer });
  },
  giveBack(leaf, _: null) {
    leaf.chain.pop();
    if (!leaf.chain.length) leaf.status = status.voided;
  },
  lock(leaf, branchCode: string) {
    leaf.lockedAt = branchCode;
  },
  unlock: sets({ lockedAt: undefined }),
  /** `to` is the account in the books that the IBAN stands for. */
  cash(leaf, { toIban }: { toIban: string; to: string; note?: string }) {
    Object.assign(leaf, { toIban, status: status.cashed, lockedAt: undefined });
  },
  requestGuarantee: sets({ guarantee: guarantee.running }),
  nameGuarantors(leaf, guarantors: Party[]) {
    // Copies, because the answers are written onto these objects later.
    leaf.guarantors = guarantors.map((one) => ({ ...one }));
    leaf.guarantee = guarantee.running;
    leaf.earlierStatus = leaf.status;
    leaf.status = status.withGuarantors;
  },
  guarantee(leaf, hasAccepted: boolean, { idCode, at }: Actor) {
    for (const one of leaf.guarantors)
      if (one.idCode === idCode) Object.assign(one, { hasAccepted, answeredAt: at });
    // The guarantee ends only with the last answer, and a single no makes it refused.
    if (leaf.guarantors.every((one) => one.answeredAt))
      endGuarantee(
        leaf,
        leaf.guarantors.every((one) => one.hasAccepted) ? guarantee.given : guarantee.refused,
      );
  },
  stopGuarantee: (leaf, _: null) => endGuarantee(leaf, guarantee.stopped),
} satisfies { [Name in Rule]?: (leaf: Leaf, data: never, actor: Actor) => void };

type Act = keyof typeof changes;

/** One act with what it needs. */
export type Step = { [Name in Act]: { act: Name; data: Parameters<(typeof changes)[Name]>[1] } }[Act];

export function change(leaf: Leaf, { act, data }: Step, actor: Actor) {
  // `Step` already pairs each act with its data, but TypeScript loses that pairing in the indexed
  // call, hence the cast.
  changes[act](leaf, data as never, actor);
  note(leaf, actor.at, act === 'giveBack' ? 'عودت چک' : undefined);
}
