import { randomUuid } from 'kub_platform';
import { asListOf, type KubStorageProvider, type StoredMap, type StoredValue } from 'kub_storage';
import { token } from 'sarvo_core';
import type { ICurrentUserRepository, Logger } from 'sarvo_shared_core';
import { SharedValue } from '../SharedValue.ts';
import { type Begun, type BegunEnd, isOpen, type Listed, readBegun, writeBegun } from './Begun.ts';

/** In milliseconds. Nobody looks longer at what they confirm. */
const longestLook = 24 * 60 * 60_000;

/** In milliseconds. What has not ended by then won't. */
export const longestWait = 7 * longestLook;

interface NewOperation
  extends Pick<Begun, 'kind' | 'name' | 'parts' | 'mayRepeat' | 'amount'>,
    Partial<Pick<Begun, 'subject' | 'details' | 'isSent'>> {
  /** When the customer was shown what they now confirm. Without parts, what they had not read by then is the same thing. */
  readonly shownAt: number;
  /** Whether to go on, although the same was begun before, and its end is not known or was not read. */
  readonly mayGoOn: (earlier: Begun) => Promise<boolean>;
}

type Marked = Pick<Begun, 'mark'>;

interface Services {
  /** One that outlives sign-outs. */
  readonly storage: Pick<KubStorageProvider, 'refresh' | 'get' | 'insert'>;
  readonly currentUser: Pick<ICurrentUserRepository, 'userId'>;
  readonly logger: Logger;
}

/**
 * Remembers what was begun until the back-end has said what became of it and the customer has read that: through
 * lost replies, restarts and sign-outs, and for all browser tabs. No customer learns of another's.
 *
 * What was begun is sent, and either ends or gets lost; then the customer reads of it.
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

  /**
   * To be called before the request leaves. Gives nothing where the same was begun before and that forbids it. What
   * `isSent` only later can be taken back until then.
   */
  async begin(order: NewOperation): Promise<Begun | undefined> {
    const { shownAt, mayGoOn, ...operation } = order;
    const customer = await this.#customer();
    const mark = randomUuid();
    let begun: Begun | undefined;
    await this.#whenFree(order, (all) => {
      const now = { customer, mark, at: Date.now() };
      begun ??= { subject: '', details: {}, isSent: true, isLost: false, ...operation, ...now };
      return [...all.filter((it) => it.mark !== mark), begun];
    });
    return begun;
  }

  /** Whether it could begin now. Spares the customer what they would do for nothing, such as entering a code. */
  mayBegin(order: NewOperation): Promise<boolean> {
    return this.#whenFree(order, (all) => all);
  }

  async #whenFree(
    { kind, subject = '', parts, shownAt, mayGoOn }: NewOperation,
    change: (all: readonly Begun[]) => readonly Begun[],
  ): Promise<boolean> {
    const customer = await this.#customer();
    const asked = new Set<string>();
    const isSameThing = (it: Begun) =>
      parts
        ? parts.some((part) => it.parts?.includes(part))
        : it.end === undefined || it.end === 'notDone' || it.readAt === undefined || it.readAt > shownAt;
    const isEarlier = (it: Begun) =>
      it.customer === customer && it.kind === kind && it.subject === subject && isSameThing(it);
    for (;;) {
      let earlier: Begun | undefined;
      let isFree = false;
      await this.#change((all) => {
        // Once it has begun, it stays so.
        earlier = isFree ? undefined : all.find((it) => isEarlier(it) && !asked.has(it.mark));
        isFree = !earlier;
        return earlier ? all : change(all);
      });
      if (!earlier) return true;
      asked.add(earlier.mark);
      if (!(await mayGoOn(earlier))) return false;
      // It would go out in the name of whoever has signed in while they were asked.
      if ((await this.#customer()) !== customer) return false;
    }
  }

  /** The latest of what the customer began. */
  async find(isWanted: (begun: Begun) => boolean): Promise<Begun | undefined> {
    return (await this.findAll(isWanted)).at(-1);
  }

  /** In the order in which the customer began it. */
  async findAll(isWanted: (begun: Begun) => boolean): Promise<readonly Begun[]> {
    const customer = await this.#customer();
    const all = (await this.#all.get()).flatMap((it) => readBegun(it) ?? []);
    return all.filter((it) => it.customer === customer && isWanted(it));
  }

  /** It leaves now. Gives nothing where it must not: it was taken back, or somebody else is signed in. */
  async send(begun: Marked, listed?: Listed): Promise<Begun | undefined> {
    const isMine = await this.find(({ mark }) => mark === begun.mark);
    return isMine && this.#goOn(begun, (it) => ({ ...it, isSent: true, listed }));
  }

  /** Forgets what has not been sent yet: whoever is about to send it won't. Gives whether it was so. */
  async takeBack({ mark }: Marked): Promise<boolean> {
    let isTaken = false;
    await this.#change((all) => {
      const left = all.filter((it) => it.mark !== mark || it.isSent || it.end !== undefined);
      isTaken = left.length < all.length;
      return isTaken ? left : all;
    });
    return isTaken;
  }

  /**
   * Adds what was learnt since, such as the back-end's number for it. Gives nothing where it has ended meanwhile,
   * as another tab does that begins the same.
   */
  learn(begun: Marked, details: StoredMap): Promise<Begun | undefined> {
    return this.#goOn(begun, (it) => ({ ...it, details: { ...it.details, ...details } }));
  }

  /** The customer has said that they go on, though nobody knows how it ended. */
  async pass(begun: Marked): Promise<void> {
    await this.#goOn(begun, (it) => ({ ...it, isPassed: true }));
  }

  /** It was sent, and nobody waits for its answer any more. `details` is what is known all the same. */
  async lose(begun: Marked, details: StoredMap = {}): Promise<void> {
    await this.#goOn(begun, (it) => ({
      ...it,
      isSent: true,
      isLost: true,
      details: { ...it.details, ...details },
    }));
  }

  /**
   * Only the back-end knows an end. What has no name can't be told, and counts as read. Gives whether it was news, of
   * all that learn of it at once.
   */
  async end({ mark }: Marked, end: BegunEnd): Promise<boolean> {
    const now = Date.now();
    let isNews = false;
    await this.#changeOne(mark, (it) => {
      isNews = isOpen(it) && it.end !== end;
      return isNews ? { ...it, end, readAt: it.name ? undefined : now } : it;
    });
    return isNews;
  }

  /**
   * The customer has read how it ended, or that nobody knows. Where `seen` says which of it, what is known otherwise by
   * now is still to be told.
   */
  read({ mark }: Marked, seen?: BegunEnd | 'unknown'): Promise<void> {
    const now = Date.now();
    return this.#changeOne(mark, (it) => {
      const isNews = seen !== undefined && seen !== (it.end ?? 'unknown');
      return isNews || it.readAt !== undefined ? it : { ...it, readAt: now };
    });
  }

  /** Nothing came of it, and the customer knows. */
  forget({ mark }: Marked): Promise<void> {
    return this.#change((all) => all.filter((it) => it.mark !== mark));
  }

  async #customer(): Promise<string> {
    return (await this.#currentUser.userId()) ?? '';
  }

  /** Unless it has ended, or was forgotten. */
  async #goOn({ mark }: Marked, change: (begun: Begun) => Begun): Promise<Begun | undefined> {
    let changed: Begun | undefined;
    await this.#changeOne(mark, (it) => {
      if (it.end) return it;
      changed = change(it);
      return changed;
    });
    return changed;
  }

  #changeOne(mark: string, change: (begun: Begun) => Begun): Promise<void> {
    return this.#change((all) => all.map((it) => (it.mark === mark ? change(it) : it)));
  }

  #change(change: (all: readonly Begun[]) => readonly Begun[]): Promise<void> {
    const isKept = ({ at, end, readAt, isPassed, listed, parts }: Begun) => {
      if (readAt === undefined) return true;
      if (!end) return !isPassed || at >= Date.now() - longestWait;
      if (end === 'notDone' && !listed) return false;
      // As long as its entry could be taken for that of an earlier one. The back-end may have listed nothing before it.
      const isNeeded = end === 'pending' || (end === 'done' && (listed !== undefined || !parts));
      return readAt >= Date.now() - (isNeeded ? longestWait : longestLook);
    };
    return this.#all.change((stored) => {
      const before = stored.flatMap((it) => readBegun(it) ?? []);
      const after = change(before);
      if (after === before) return stored;
      return [...stored.filter((it) => !readBegun(it)), ...after.filter(isKept).map(writeBegun)];
    });
  }
}

export const BegunStoreToken = token<BegunStore>('BegunStore');
