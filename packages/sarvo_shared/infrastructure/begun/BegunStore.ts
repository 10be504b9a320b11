import { randomUuid } from 'kub_platform';
import {
  asListOf,
  asModel,
  asNumber,
  asText,
  type KubStorageProvider,
  type StorageReader,
  type StoredMap,
  type StoredValue,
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

/**
 * Nothing can have come of it yet: the app is still getting ready to send it, or to open the page of the firm where the
 * customer would do it. What says nothing of that counts as sent.
 */
const isUnsent = ({ end, details }: Begun): boolean =>
  end === undefined && (details.isSent === false || details.isOpened === false);

const asEnd: StorageReader<BegunEnd> = (stored) => {
  const end = asText(stored);
  return end === 'done' || end === 'pending' ? end : 'notDone';
};

const readBegun = asModel(
  ({ doneAt, end, readAt, name, details, parts, mayRepeat, ...map }): Begun => ({
    customer: asText(map.customer),
    operation: asText(map.operation),
    mark: asText(map.mark),
    at: asNumber(map.at),
    details: asModel((it) => it)(details),
    ...(name !== undefined && { name: asText(name) }),
    ...(end !== undefined && { end: asEnd(end) }),
    ...(readAt !== undefined && { readAt: asPastTime(readAt) }),
    // As the app wrote it before it knew who had read what.
    ...(doneAt !== undefined && { end: 'done', readAt: asPastTime(doneAt) }),
    ...(parts !== undefined && { parts: asListOf(asText)(parts) }),
    ...(mayRepeat === true && { mayRepeat }),
  }),
);

/** The device's clock may have been ahead. */
const asPastTime: StorageReader<number> = (stored) => Math.min(asNumber(stored), Date.now());

/** Nothing for what this version of the app can't read. */
function begunOf(stored: StoredValue): Begun | undefined {
  try {
    return readBegun(stored);
  } catch {
    return undefined;
  }
}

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
  /** As they are stored. What can't be read is passed over, and stays. */
  readonly #all: SharedValue<readonly StoredValue[]>;

  constructor({ storage, currentUser, logger }: Services) {
    this.#currentUser = currentUser;
    const read = asListOf((stored) => stored ?? null);
    this.#all = new SharedValue('begunOperations', { storage, logger, read, initial: [] });
  }

  /** To be called before the request leaves. Gives nothing where the same was begun before and that forbids it. */
  async begin(begins: NewOperation): Promise<Begun | undefined> {
    const { operation, name, parts, mayRepeat, details = {} } = begins;
    const customer = await this.#customer();
    let begun: Begun | undefined;
    await this.#whenFree(begins, (all) => {
      begun = {
        customer,
        operation,
        details,
        mark: randomUuid(),
        at: Date.now(),
        ...(name && { name }),
        ...(parts && { parts }),
        ...(mayRepeat && { mayRepeat }),
      };
      return [...all, begun];
    });
    return begun;
  }

  /** Whether it could begin now. Spares the customer what they would do for nothing, such as entering a code. */
  mayBegin(begins: NewOperation): Promise<boolean> {
    return this.#whenFree(begins, (all) => all);
  }

  async #whenFree(
    { operation, parts, shownAt, mayGoOn }: NewOperation,
    change: (all: readonly Begun[]) => readonly Begun[],
  ): Promise<boolean> {
    const customer = await this.#customer();
    const asked = new Set<string>();
    const isSameThing = (it: Begun) =>
      parts
        ? parts.some((part) => it.parts?.includes(part))
        : it.end === undefined || it.readAt === undefined || it.readAt > shownAt;
    for (;;) {
      let earlier: Begun | undefined;
      await this.#change((all) => {
        earlier = all.find(
          (it) =>
            it.customer === customer && it.operation === operation && isSameThing(it) && !asked.has(it.mark),
        );
        return earlier ? all : change(all);
      });
      if (!earlier) return true;
      asked.add(earlier.mark);
      if (!(await mayGoOn(earlier))) return false;
    }
  }

  /** The latest of what the customer began. */
  async find(isWanted: (begun: Begun) => boolean): Promise<Begun | undefined> {
    return (await this.findAll(isWanted)).at(-1);
  }

  /** In the order in which the customer began it. */
  async findAll(isWanted: (begun: Begun) => boolean): Promise<readonly Begun[]> {
    const customer = await this.#customer();
    const all = (await this.#all.get()).flatMap((it) => begunOf(it) ?? []);
    return all.filter((it) => it.customer === customer && isWanted(it));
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
      const learnt = { ...begun, details: { ...begun.details, ...details } };
      known = learnt;
      return all.map((it) => (it === begun ? learnt : it));
    });
    return known;
  }

  /** It leaves now. Gives nothing where it must not: it was taken back, or somebody else is signed in. */
  async send({ mark }: Pick<Begun, 'mark'>, listed: StoredMap): Promise<Begun | undefined> {
    const isMine = (await this.find((it) => it.mark === mark)) !== undefined;
    return isMine ? this.learn({ mark }, { ...listed, isSent: true }) : undefined;
  }

  /** Forgets what has not been sent yet: whoever is about to send it won't. Gives whether it was so. */
  async takeBack({ mark }: Pick<Begun, 'mark'>): Promise<boolean> {
    let isTaken = false;
    await this.#change((all) => {
      const left = all.filter((it) => it.mark !== mark || !isUnsent(it));
      isTaken = left.length < all.length;
      return isTaken ? left : all;
    });
    return isTaken;
  }

  /** Only the back-end knows an end. What has no name is up to who began it, and counts as read. */
  end({ mark }: Pick<Begun, 'mark'>, end: BegunEnd): Promise<void> {
    return this.#changeOne(mark, (it) => {
      if (!isOpen(it) || it.end === end) return it;
      const { readAt, ...begun } = it;
      return { ...begun, end, ...(!it.name && { readAt: Date.now() }) };
    });
  }

  /**
   * The customer has read how it ended, or that nobody knows. Where `seen` says which of it, what is known otherwise by
   * now is still to be told.
   */
  read({ mark }: Pick<Begun, 'mark'>, seen?: BegunEnd | 'unknown'): Promise<void> {
    return this.#changeOne(mark, (it) =>
      seen === undefined || seen === (it.end ?? 'unknown') ? { readAt: Date.now(), ...it } : it,
    );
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
    return this.#all.change((stored) => {
      const known = stored.map(begunOf);
      const before = known.filter((it) => it !== undefined);
      const after = change(before);
      return after === before
        ? stored
        : [...stored.filter((_, index) => !known[index]), ...after.filter(isKept)];
    });
  }
}

export const BegunStoreToken = token<BegunStore>('BegunStore');
