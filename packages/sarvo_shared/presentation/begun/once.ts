import type { Decimal } from 'decimal.js';
import { tabTasks } from 'kub_platform';
import type { StoredMap } from 'kub_storage';
import type { Result } from 'neverthrow';
import { type NavigatorEntry, type SarvoCore, whenOnTop } from 'sarvo_core';
import { isUnanswered, type Unanswered } from 'sarvo_http';
import { showNotice } from 'sarvo_ui';
import { L10nSarvoUi } from 'sarvo_ui/texts';
import { ApiLockerToken } from 'tiro_api';
import type { Begun, BegunEnd } from '../../infrastructure/begun/Begun.ts';
import { BegunStoreToken } from '../../infrastructure/begun/BegunStore.ts';
import { EndFindersToken } from '../../infrastructure/begun/EndFinders.ts';
import { countLate, isAlike } from '../../infrastructure/begun/isListed.ts';
import { L10nSarvoShared as texts } from '../../l10n/L10nSarvoShared.ts';
import { askToLeaveIt } from './askToLeaveIt.ts';
import { findEnd } from './findEnd.ts';
import { showUntilKnown } from './showUntilKnown.ts';
import { followReading, tellByScreen } from './tellEnds.ts';

/** What became of an order, for the screen that sent it. */
export type OrderEnd<T, F> =
  /** The reply is missing where it got lost, and the back-end says that all was done. */
  | { readonly is: 'done'; readonly reply: T | undefined }
  | { readonly is: 'refused'; readonly failure: F }
  /** Nobody knows yet, and the customer has read so. */
  | { readonly is: 'unknown' }
  /** There is nothing to show: the customer turned back or has read why, or the screen is gone. */
  | { readonly is: 'left' };

/** Whether the customer is still where they ordered it, or has come back there, and no other tab orders the same. */
export type MayOpen = () => Promise<boolean>;

/** `V` is what is ordered, `P` what proves that the customer orders it. */
export interface Order<V, P, T, F> extends Pick<Begun, 'kind'> {
  /** The contract, account or card that it is about. */
  readonly subject?: string;
  /** What it is, in the customer's words, with the amount: "Withdrawal of ₹7,000". Told where the screen is gone. */
  readonly name: (value: V) => string;
  /** Asks for a one-time code, for instance. Gives nothing where the customer turned back. */
  readonly prove?: (value: V) => Promise<P | undefined>;
  /** Its repository calls the back-end by `attemptOnce`. The failure `notOpened`: nothing was begun elsewhere. */
  readonly send: (value: V, proof: P, mayOpen: MayOpen, mark: string) => Promise<Result<T, F | Unanswered>>;
  /**
   * For what the customer does on another firm's page. Until `send` has asked `mayOpen`, nothing comes of it. The
   * order's mark, in the address that the page leads back to, proves that the customer comes from there.
   */
  readonly isElsewhere?: boolean;
  /** Whether the back-end has only taken it, and decides later: nobody may read then that it was done. */
  readonly isPending?: (reply: T) => boolean;
  /** Of money, which moves as often as it is ordered. By it, the back-end finds what it lists. */
  readonly amount?: (value: V) => Decimal.Value;
  /** By which the back-end finds it, without a list. */
  readonly details?: (value: V) => StoredMap;
  /** Where one request does several things, each of which can only be done once: what `value` is about. */
  readonly parts?: (value: V) => readonly string[];
  /** For what does no harm twice, such as blocking a card: nobody is asked before it goes out again. */
  readonly mayRepeat?: boolean;
  /** Hears of the end also where the screen is gone: what is shown elsewhere may be out of date. */
  readonly onEnd?: (end: Exclude<OrderEnd<T, F>, { is: 'left' }>) => void;
}

const isNotOpened = (failure: object) => 'case' in failure && failure.case === 'notOpened';

/** What this app is sending, or gets ready to send, by the marks of the orders. */
const underWay = new Map<string, Promise<unknown>>();

/** Where the order is sent from. */
interface OrderScreen extends Pick<SarvoCore, 'di' | 'navigator'> {
  readonly entry: NavigatorEntry;
}

/**
 * Makes sure that an operation happens once, whatever becomes of replies, tabs and restarts, and that the customer
 * reads how it ended. Made as its screen opens: what they had not read by then, from another tab perhaps, is not done
 * again without a question.
 */
export function once<V, P, T, F extends object>(
  { entry, ...core }: OrderScreen,
  order: Order<V, P, T, F>,
): (value: V) => Promise<OrderEnd<T, F>> {
  const { kind, subject = '', prove, mayRepeat, onEnd } = order;
  const { di, navigator } = core;
  const store = di.get(BegunStoreToken);
  const list = di.getIfRegistered(EndFindersToken)?.of(order)?.list;
  const shownAt = Date.now();
  /** The ends of earlier orders that the customer has read on this screen, by their marks. */
  const read = new Map<string, BegunEnd>();

  const endOf = async (begun: Begun) => {
    const end = await findEnd(di, begun);
    return end === 'open' ? begun.end : end;
  };

  /** An earlier order as it stands by now. Nothing where nobody need be asked before the same goes out. */
  const findEarlier = async (mark: string): Promise<Begun | undefined> => {
    // The screen that sent it is gone, but not its answer. Of two changes, the one that is sent later has to last.
    await underWay.get(mark);
    const known = await store.find((it) => it.mark === mark);
    if (!known || (await store.takeBack(known))) return undefined;
    if (mayRepeat) {
      // How it ended is told all the same. Where nobody will know that, the new answer says it.
      const isAwaited = (await tabTasks.ofOthers())?.includes(mark);
      if (read.has(mark) || (!known.end && !isAwaited)) await store.forget(known);
      return undefined;
    }
    const end = await endOf(known);
    if (end !== 'notDone' || known.end) return { ...known, end };
    // Whoever read that nobody knows has waited for this answer.
    await store.forget(known);
    return undefined;
  };

  const isRead = ({ mark, end, readAt }: Begun) =>
    read.get(mark) === end || (end === 'notDone' && readAt !== undefined);

  /**
   * Whether `name` is to be ordered although the same was begun before. `passed` takes the marks of those that it is to go
   * out beside though nobody knows how they ended.
   */
  const mayGoOn = async ({ mark }: Begun, name: string, passed: Set<string>): Promise<boolean> => {
    // It may be done while they read that nobody knows.
    for (let known = await findEarlier(mark); known; known = await findEarlier(mark)) {
      const { end } = known;
      if (end ? isRead(known) : known.isPassed || passed.has(mark)) return true;
      // "Send again" would promise the earlier one.
      const words = known.name === name ? {} : { otherButton: name };
      if ((await askToLeaveIt(core, known, words)) !== false) return false;
      if (end) read.set(mark, end);
      else passed.add(mark);
    }
    return true;
  };

  /** Notes what the back-end lists before the request leaves. Gives nothing where that must not leave any more. */
  const getReady = async (begun: Begun) => {
    if (!list) return begun;
    const isSameSession = di.getIfRegistered(ApiLockerToken)?.watchSession();
    // Its code may not load without a network.
    const entries = await list(subject).catch(() => undefined);
    if (isSameSession?.() === false) {
      await store.takeBack(begun);
      return undefined;
    }
    if (!entries) return store.send(begun);
    const earlier = await store.findAll((it) => it.mark !== begun.mark && isAlike(it, begun));
    return store.send(begun, { ids: entries.map(({ id }) => id), late: countLate(earlier, entries) });
  };

  const send = async (begun: Begun, value: V, proof: P): Promise<OrderEnd<T, F> | 'failed'> => {
    const mayOpen = async () =>
      (await whenOnTop(navigator, entry)) && (await store.send(begun)) !== undefined;
    const reply = await order.send(value, proof, mayOpen, begun.mark);
    if (reply.isOk()) {
      await store.end(begun, order.isPending?.(reply.value) ? 'pending' : 'done');
      return { is: 'done', reply: reply.value };
    }
    if (!isUnanswered(reply.error)) {
      // Who was led away before the bank's page opened has nothing to hear of.
      if (isNotOpened(reply.error)) await store.forget(begun);
      // Browsers send it again by themselves if the connection breaks: then the second may be refused, as it was done.
      else if (list && (await endOf(begun)) === 'done') return { is: 'done', reply: undefined };
      else await store.end(begun, 'notDone');
      return { is: 'refused', failure: reply.error as F };
    }
    const end = (await store.takeBack(begun)) ? 'notDone' : await endOf(begun);
    if (end) return end === 'notDone' ? 'failed' : { is: 'done', reply: undefined };
    await store.lose(begun);
    return { is: 'unknown' };
  };

  /** What is neither listed nor has an amount is so or not: those that this one was sent in place of would tell the same. */
  const settleEarlier = async (begun: Begun) => {
    if (list || order.amount) return;
    const isSettled = (it: Begun) =>
      it.isPassed === true && !it.end && isAlike(it, begun) && it.name === begun.name;
    for (const it of await store.findAll(isSettled)) await store.forget(it);
  };

  /** Once the screen has been given an end, it stands there or comes at once. */
  const show = async (begun: Begun, end: OrderEnd<T, F> | 'failed'): Promise<OrderEnd<T, F>> => {
    void followReading(core, begun);
    const { onceUnknownTitle: title, onceUnknownText, onceRepeatText, onceLeave: button } = texts;
    if (end !== 'failed' && end.is === 'unknown') {
      const text = mayRepeat ? onceRepeatText : onceUnknownText;
      await showUntilKnown(navigator, begun, { title, text, button });
      return end;
    }
    const told = (await store.find(({ mark }) => mark === begun.mark))?.end;
    if (told && (told === 'notDone' || !order.parts)) read.set(begun.mark, told);
    if (end !== 'failed') return end;
    await showNotice(navigator, { title: L10nSarvoUi.updatedFailed, button });
    return { is: 'left' };
  };

  /** It was done elsewhere, or may have been, since the screen was opened. */
  const turnBack = (): OrderEnd<T, F> => {
    onEnd?.({ is: 'unknown' });
    return { is: 'left' };
  };

  return async (value) => {
    const isSameSession = di.getIfRegistered(ApiLockerToken)?.watchSession();
    const name = order.name(value);
    const passed = new Set<string>();
    const begins = {
      kind,
      subject,
      name,
      parts: order.parts?.(value),
      mayRepeat,
      amount: order.amount && String(order.amount(value)),
      details: order.details?.(value) ?? {},
      isSent: !list && !order.isElsewhere,
      shownAt,
      mayGoOn: (earlier: Begun) => mayGoOn(earlier, name, passed),
    };
    // Nobody enters a code for what they then leave at that.
    if (prove && !mayRepeat && !(await store.mayBegin(begins))) return turnBack();
    const proof = await prove?.(value);
    if (prove && proof === undefined) return { is: 'left' };
    const begun = await store.begin(begins);
    if (!begun) return turnBack();
    // It may have waited for an earlier one, and would go out in the name of whoever is signed in by now.
    if (isSameSession?.() === false) {
      await store.forget(begun);
      return { is: 'left' };
    }
    const leave = tellByScreen(core, begun);
    try {
      const answer = getReady(begun).then(async (ready) => {
        if (!ready) return undefined;
        // Who turned back before is asked about them again.
        for (const mark of passed) await store.pass({ mark });
        return send(ready, value, proof as P);
      });
      underWay.set(
        begun.mark,
        answer.catch(() => {}),
      );
      const end = await answer.finally(() => underWay.delete(begun.mark));
      if (end !== 'failed' && end?.is === 'done') await settleEarlier(begun);
      // Another tab was about to send the same in its place, and may not have.
      if (!end) onEnd?.({ is: 'unknown' });
      else if (end !== 'failed' && end.is !== 'left') onEnd?.(end);
      if (!(await whenOnTop(navigator, entry))) return { is: 'left' };
      return await show(begun, end ?? 'failed');
    } finally {
      leave();
    }
  };
}
