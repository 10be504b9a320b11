export type Answer = string | number | boolean | readonly string[];

/** A property that the app may change. It comes back as text. */
export class Field<T extends Answer = Answer> {
  /** In words, for complaints: "a whole number". */
  readonly kind: string;
  readonly initial: T | null;
  readonly #read: (text: string) => T | undefined;

  constructor(kind: string, initial: T | null, read: (text: string) => T | undefined) {
    this.kind = kind;
    this.initial = initial;
    this.#read = read;
  }

  /** Nothing where the text is not of this kind. An empty one stands for no value. */
  read(text: string): T | null | undefined {
    return this.#read(text) ?? (text === '' ? null : undefined);
  }
}

export const text = (initial: string | null = null) => new Field('a text', initial, (it) => it);

export const flag = (initial: boolean | null = false) =>
  new Field('true or false', initial, (it) => (it === 'true' || it === 'false' ? it === 'true' : undefined));

export const integer = (initial: number | null = null) =>
  new Field('a whole number', initial, (it) => (/^-?\d+$/.test(it) ? Number(it) : undefined));

export const day = (initial: string | null = null) =>
  new Field('a day', initial, (it) => (/^\d{4}-\d\d-\d\d$/.test(it) ? it : undefined));

/** The app writes a member with its type: "HousingType.rented". */
export const oneOf = <M extends string>(type: string, members: readonly M[], initial: M | null = null) =>
  new Field(`one of ${type}`, initial, (it) => members.find((member) => it === `${type}.${member}`));

/** Any of the members. The app writes them as "[HousingType.rented, HousingType.owned]". */
export const listOf = <M extends string>(type: string, members: readonly M[]) => {
  const member = oneOf(type, members);
  return new Field<readonly M[]>(`a list of ${type}`, [], (it) => {
    const [, list] = /^\[(.*)\]$/.exec(it) ?? [];
    if (list === undefined) return undefined;
    const chosen = list === '' ? [] : list.split(', ').map((text) => member.read(text));
    return chosen.every((one) => typeof one === 'string') ? chosen : undefined;
  });
};
