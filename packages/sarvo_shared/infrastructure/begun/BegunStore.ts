import { randomUuid } from 'kub_platform';
import { asListOf, asModel, asNumber, asText, type KubStorageProvider, type StoredMap } from 'kub_storage';
import { token } from 'sarvo_core';
import type { ICurrentUserRepository, Logger } from 'sarvo_shared_core';
import { SharedValue } from '../SharedValue.ts';

/** Something that was begun for a customer, and must not be done twice. Stores take a type, and no interface. */
export type Begun = {
  readonly customer: string;
  /** What it is, and of which contract or account: "withdrawal 4500123". */
  readonly operation: string;
  /** Random. In a return address, it proves that the link comes from what was begun here. */
  readonly mark: string;
  /** In epoch milliseconds. */
  readonly at: number;
  /** What the back-end has to be told to find it. */
  readonly details: StoredMap;
  /** Since when it is known to be done. */
  readonly doneAt?: number;
  /** What it is about, where one request does several things and none of them may be done twice. */
  readonly parts?: readonly string[] | undefined;
};

/** The back-end's word. */
export type BegunEnd = 'done' | 'notDone';

interface NewOperation extends Pick<Begun, 'operation' | 'parts'> {
  readonly details?: StoredMap;
  /** When the customer was shown what they now confirm. Without parts, what was done since then is the same thing. */
  readonly shownAt: number;
  /** Whether to go on, although the same was begun before and is done, or may be. */
  readonly mayGoOn: (earlier: Begun) => Promise<boolean>;
}

/** Nobody looks longer at what they confirm. */
const longestLook = 24 * 60 * 60_000;

const readAll = asListOf(
  asModel(
    ({ doneAt, details, parts, ...map }): Begun => ({
      customer: asText(map.customer),
      operation: asText(map.operation),
      mark: asText(map.mark),
      at: asNumber(map.at),
      details: asModel((it) => it)(details),
      ...(doneAt !== undefined && { doneAt: asNumber(doneAt) }),
      ...(parts !== undefined && { parts: asListOf(asText)(parts) }),
    }),
  ),
);

interface Services {
  /** One that outlives sign-outs. */
  readonly storage: Pick<KubStorageProvider, 'refresh' | 'get' | 'insert'>;
  readonly currentUser: Pick<ICurrentUserRepository, 'userId'>;
  readonly logger: Logger;
}

/**
 * Remembers what was begun until the back-end says what became of it: through lost replies, restarts and
 * sign-outs, and for all browser tabs. No customer learns of another's.
 */
export class BegunStore {
  readonly #currentUser: Services['currentUser'];
  readonly #all: SharedValue<readonly Begun[]>;

  constructor({ storage, currentUser, logger }: Services) {
    this.#currentUser = currentUser;
    this.#all = new SharedValue('begunOperations', { storage, logger, read: readAll, initial: [] });
  }

  /** To be called before the request leaves. Gives nothing where the same was begun before and that forbids it. */
  async begin(begins: NewOperation): Promise<Begun | undefined> {
    const { operation, parts, details = {}, shownAt, mayGoOn } = begins;
    const customer = await this.#customer();
    const asked = new Set<string>();
    const isSameThing = (it: Begun) =>
      parts
        ? parts.some((part) => it.parts?.includes(part))
        : (it.doneAt ?? Number.POSITIVE_INFINITY) > shownAt;
    for (;;) {
      const mark = randomUuid();
      const begun = { customer, operation, details, mark, at: Date.now(), ...(parts && { parts }) };
      let earlier: Begun | undefined;
      await this.#change((all) => {
        earlier = all.find(
          (it) =>
            it.customer === customer && it.operation === operation && isSameThing(it) && !asked.has(it.mark),
        );
        return earlier ? all : [...all, begun];
      });
      if (!earlier) return begun;
      asked.add(earlier.mark);
      if (!(await mayGoOn(earlier))) return undefined;
    }
  }

  /** The latest of what the customer began. */
  async find(isWanted: (begun: Begun) => boolean): Promise<Begun | undefined> {
    const customer = await this.#customer();
    return (await this.#all.get()).findLast((it) => it.customer === customer && isWanted(it));
  }

  /**
   * Adds what was learnt since, such as the back-end's number for it. Gives nothing where it has ended meanwhile,
   * as another tab does that begins the same.
   */
  async learn({ mark }: Begun, details: StoredMap): Promise<Begun | undefined> {
    let known: Begun | undefined;
    await this.#change((all) => {
      const begun = all.find((it) => it.mark === mark);
      if (!begun) return all;
      known = { ...begun, details: { ...begun.details, ...details } };
      return [...all.filter((it) => it !== begun), known];
    });
    return known;
  }

  /** Only the back-end knows an end. */
  end({ mark }: Pick<Begun, 'mark'>, end: BegunEnd): Promise<void> {
    const doneAt = Date.now();
    return this.#change((all) =>
      end === 'notDone'
        ? all.filter((it) => it.mark !== mark)
        : all.map((it) => (it.mark === mark ? { doneAt, ...it } : it)),
    );
  }

  async #customer(): Promise<string> {
    return (await this.#currentUser.userId()) ?? '';
  }

  #change(change: (all: readonly Begun[]) => readonly Begun[]): Promise<void> {
    const isKept = ({ doneAt = Number.POSITIVE_INFINITY }: Begun) => doneAt >= Date.now() - longestLook;
    return this.#all.change((before) => {
      const after = change(before);
      return after === before ? before : after.filter(isKept);
    });
  }
}

export const BegunStoreToken = token<BegunStore>('BegunStore');
