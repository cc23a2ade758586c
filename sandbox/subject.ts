import type { Bank } from './bank';
import type { User } from './books/people';
import type { Fields } from './fields';

export type Text = { fa: string; en: string };
export type Language = keyof Text;

/** One request, as its answering function sees it. */
export type Question = {
  bank: Bank;
  lang: Language;
  /** The body's fields; those of the address where there is no body. */
  sent: Fields;
  header: (name: string) => string;
  /** The address under which the bank was reached. */
  origin: string;
  /** What stands for ":service" in the route's path. */
  service?: string;
};

/** A request of somebody who has logged in. */
export type CustomerQuestion = Question & {
  user: User;
  /** The person or company for whom the user acts: the owner of accounts, cards and receipts. */
  holder: number;
};

type Asker<Q> = <Answer = void>(path: string, answer: (question: Q) => Answer) => void;
type Asks<Q> = { get: Asker<Q>; post: Asker<Q> };

type Style = {
  /** The answer's fields begin with capitals. */
  capitals?: boolean;
  /** A refusal gives its reason in both languages, as `responseDescFa` and `responseDescEn`. */
  bothLanguages?: boolean;
};

export type Route = Style & {
  method: 'GET' | 'POST';
  path: string;
  isOpen: boolean;
  answer: (question: CustomerQuestion) => unknown;
};

/**
 * The requests of one subject, with their answers. The envelope is laid round what a function returns;
 * a list goes out bare. Under `on.open` stand the requests that need no login.
 */
export function subject(
  describe: (on: Asks<CustomerQuestion> & { open: Asks<Question> }) => void,
  style: Style = {},
) {
  const routes: Route[] = [];
  const asks = (isOpen: boolean): Asks<CustomerQuestion> => ({
    get: (path, answer) => routes.push({ method: 'GET', path, isOpen, answer, ...style }),
    post: (path, answer) => routes.push({ method: 'POST', path, isOpen, answer, ...style }),
  });
  describe({ ...asks(false), open: asks(true) });
  return routes;
}

/** An answer that is a file, and goes out without an envelope. */
export class Download {
  constructor(
    readonly mediaType: string,
    readonly make: () => Promise<Uint8Array>,
  ) {}
}

/** The bank says no: HTTP 200, with the reason in the customer's language. */
export class Refusal extends Error {
  constructor(
    readonly reason: Text,
    readonly errorCode: number | null,
  ) {
    super(reason.en);
  }
}

export function refuse(fa: string, en: string, errorCode: number | null = null): never {
  throw new Refusal({ fa, en }, errorCode);
}
