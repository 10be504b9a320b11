import { randomUuid } from 'kub_platform';
import {
  asListOf,
  asModel,
  asNumber,
  asText,
  type KubStorageProvider,
  type StorageReader,
  type StoredMap,
} from 'kub_storage';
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
  /** What it was, in the customer's words: "Withdrawal of ₹7,000". Without one, nobody can be told of it later. */
  readonly name?: string | undefined;
  /** The back-end's word, as far as the app knows. */
  readonly end?: BegunEnd;
  /** When the customer has read how it ended, or that nobody knows. */
  readonly readAt?: number;
  /** What it is about, where one request does several things and none of them may be done twice. */
  readonly parts?: readonly string[] | undefined;
  /** It does no harm twice. */
  readonly mayRepeat?: boolean | undefined;
};

/** The back-end's word. `'pending'`: it has taken the request, but decides later. */
export type BegunEnd = 'done' | 'notDone' | 'pending';

interface NewOperation extends Pick<Begun, 'operation' | 'name' | 'parts' | 'mayRepeat'> {
  readonly details?: StoredMap;
  /** When the customer was shown what they now confirm. Without parts, what they had not read by then is the same thing. */
  readonly shownAt: number;
  /** Whether to go on, although the same was begun before, and its end is not known or was not read. */
  readonly mayGoOn: (earlier: Begun) => Promise<boolean>;
}

/** In milliseconds. Nobody looks longer at what they confirm. */
const longestLook = 24 * 60 * 60_000;

/** In milliseconds. What has not ended by then won't. */
export const longestWait = 7 * longestLook;

/** Whether the back-end may still say something else. */
export const isOpen = ({ end }: Pick<Begun, 'end'>): boolean => end === undefined || end === 'pending';

/** The customer was not led yet to the firm's page where they would do it. */
export const isUnopened = ({ end, details }: Begun): boolean =>
  end === undefined && details.isOpened === false;

const asEnd: StorageReader<BegunEnd> = (stored) => {
  const end = asText(stored);
  return end === 'done' || end === 'pending' ? end : 'notDone';
};

const readAll = asListOf(
  asModel(
    ({ doneAt, end, readAt, name, details, parts, mayRepeat, ...map }): Begun => ({
      customer: asText(map.customer),
      operation: asText(map.operation),
      mark: asText(map.mark),
      at: asNumber(map.at),
      details: asModel((it) => it)(details),
      ...(name !== undefined && { name: asText(name) }),
      ...(end !== undefined && { end: asEnd(end) }),
      ...(readAt !== undefined && { readAt: asNumber(readAt) }),
      // As the app wrote it before it knew who had read what.
      ...(doneAt !== undefined && { end: 'done', readAt: asNumber(doneAt) }),
      ...(parts !== undefined && { parts: asListOf(asText)(parts) }),
      ...(mayRepeat === true && { mayRepeat }),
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
 * Remembers what was begun until the back-end has said what became of it and the customer has read that: through
 * lost replies, restarts and sign-outs, and for all browser tabs. No customer learns of another's.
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
    const { operation, name, parts, mayRepeat, details = {}, shownAt, mayGoOn } = begins;
    const customer = await this.#customer();
    const asked = new Set<string>();
    const isSameThing = (it: Begun) =>
      parts
        ? parts.some((part) => it.parts?.includes(part))
        : it.end === undefined || it.readAt === undefined || it.readAt > shownAt;
    for (;;) {
      const mark = randomUuid();
      const at = Date.now();
      const begun = {
        customer,
        operation,
        details,
        mark,
        at,
        ...(name && { name }),
        ...(parts && { parts }),
        ...(mayRepeat && { mayRepeat }),
      };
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
  async learn({ mark }: Pick<Begun, 'mark'>, details: StoredMap): Promise<Begun | undefined> {
    let known: Begun | undefined;
    await this.#change((all) => {
      const begun = all.find((it) => it.mark === mark);
      if (!begun || begun.end) return all;
      known = { ...begun, details: { ...begun.details, ...details } };
      return [...all.filter((it) => it !== begun), known];
    });
    return known;
  }

  /** Only the back-end knows an end. What has no name is up to who began it, and counts as read. */
  end({ mark }: Pick<Begun, 'mark'>, end: BegunEnd): Promise<void> {
    return this.#changeOne(mark, (it) => {
      if (!isOpen(it) || it.end === end) return it;
      const { readAt, ...begun } = it;
      return { ...begun, end, ...(!it.name && { readAt: Date.now() }) };
    });
  }

  /** The customer has read how it ended, or that nobody knows. */
  read({ mark }: Pick<Begun, 'mark'>): Promise<void> {
    return this.#changeOne(mark, (it) => ({ readAt: Date.now(), ...it }));
  }

  /** Nothing came of it, and the customer knows. */
  forget({ mark }: Pick<Begun, 'mark'>): Promise<void> {
    return this.#change((all) => all.filter((it) => it.mark !== mark));
  }

  async #customer(): Promise<string> {
    return (await this.#currentUser.userId()) ?? '';
  }

  #changeOne(mark: string, change: (begun: Begun) => Begun): Promise<void> {
    return this.#change((all) => all.map((it) => (it.mark === mark ? change(it) : it)));
  }

  #change(change: (all: readonly Begun[]) => readonly Begun[]): Promise<void> {
    const isKept = ({ end, readAt }: Begun) =>
      end === undefined ||
      readAt === undefined ||
      (end !== 'notDone' && readAt >= Date.now() - (end === 'pending' ? longestWait : longestLook));
    return this.#all.change((before) => {
      const after = change(before);
      return after === before ? before : after.filter(isKept);
    });
  }
}

export const BegunStoreToken = token<BegunStore>('BegunStore');
