/** What a field of each plain type word holds. */
type Plain = {
  numericString: string;
  string: string;
  hexString: string;
  guid: string;
  number: number;
  boolean: boolean;
  date: Date;
  'string[]': string[];
  'number[]': number[];
  'numericString[]': string[];
};

/** Describes one field to whoever packs or unpacks a message. */
export class FieldInfo {
  constructor(
    readonly name: string,
    readonly index: number,
    readonly type: keyof Plain | 'object' | 'object[]',
    /** The nested model's own list; empty for a plain type, absent for a free-form record. */
    readonly subfields: readonly FieldInfo[] | undefined,
    readonly optional: boolean,
  ) {}
}

type MessageClass<Params, Instance> = {
  readonly fields: readonly FieldInfo[];
  new (params: Params): Instance;
};
type AnyClass = MessageClass<never, object>;

export type ParamsOf<Class> = Class extends new (params: infer Params) => object ? Params : never;

/**
 * 'optional' speaks of the wire alone: any value may be missing when a message is made.
 * 'asGiven' keeps a list of finished messages, which would lose their own fields if made anew as the model.
 * 'object' without a model is a free-form record.
 */
type Row =
  | [index: number, type: keyof Plain, flag?: 'optional']
  | [index: number, type: 'object' | 'object[]', model: AnyClass, flag?: 'optional' | 'asGiven']
  | [index: number, type: 'object'];

/** The fields of a class by name, in the order of its list. */
export type Table = Record<string, Row>;

type Value<R extends Row, Nested> = R[1] extends keyof Plain
  ? Plain[R[1]]
  : R[2] extends AnyClass
    ? R[1] extends 'object[]'
      ? Nested[]
      : Nested
    : Record<string, unknown>;

type InstanceOf<Class> = Class extends AnyClass ? InstanceType<Class> : never;
type OwnParams<T extends Table> = { [Name in keyof T]?: Value<T[Name], ParamsOf<T[Name][2]>> };
type OwnMembers<T extends Table> = { -readonly [Name in keyof T]?: Value<T[Name], InstanceOf<T[Name][2]>> };

type Subclass<Base extends AnyClass, T extends Table> = MessageClass<
  ParamsOf<Base> & OwnParams<T>,
  InstanceType<Base> & OwnMembers<T> & { params: OwnParams<T> }
>;

class Root {
  static readonly fields: readonly FieldInfo[] = [];

  constructor(readonly params: object) {
    if (!params) throw new TypeError(`${this.constructor.name} needs a record of its values`);
  }

  getFields() {
    return (this.constructor as typeof Root).fields;
  }
}

function toFieldInfo(name: string, [index, type, modelOrFlag, flag]: Row) {
  if (typeof modelOrFlag === 'function') {
    return new FieldInfo(name, index, type, modelOrFlag.fields, flag === 'optional');
  }
  return new FieldInfo(name, index, type, type === 'object' ? undefined : [], modelOrFlag === 'optional');
}

function toMember([, type, Model, flag]: Row, value: unknown) {
  if (typeof Model !== 'function') return type === 'object' ? (value ?? {}) : value;
  if (value === undefined || value === null || flag === 'asGiven') return value;
  return type === 'object' ? new Model(value as never) : (value as never[]).map((item) => new Model(item));
}

/** A class with the table's fields and then its base's. A row under a name of the base takes that field's place. */
export function message<Base extends AnyClass, T extends Table>(base: Base, table: T) {
  const rows = Object.entries(table);

  class Message extends (base as AnyClass as MessageClass<object, object>) {
    static readonly fields = [
      ...rows.map(([name, row]) => toFieldInfo(name, row)),
      ...base.fields.filter(({ name }) => !(name in table)),
    ];

    constructor(params: Record<string, unknown>) {
      super(params);
      for (const [name, row] of rows) {
        const member = toMember(row, params[name]);
        if (member !== undefined) Object.assign(this, { [name]: member });
      }
    }
  }

  return Message as unknown as Subclass<Base, T>;
}

/** A class without a base. */
export const model = <T extends Table>(table: T) => message(Root, table);

/** A class without a base that doesn't keep the record it was made from. */
export function bareModel<T extends Table>(table: T) {
  class Bare extends model<Table>(table) {
    constructor(params: object) {
      super(params);
      Reflect.deleteProperty(this, 'params');
    }
  }

  return Bare as unknown as MessageClass<OwnParams<T>, Omit<Root, 'params'> & OwnMembers<T>>;
}
