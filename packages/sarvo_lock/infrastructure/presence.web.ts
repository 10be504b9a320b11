import { randomUuid, tabTasks } from 'kub_platform';
import type { Clock } from '../domain/Clock.ts';
import type { Presence } from '../domain/Presence.ts';
import type { TabUse } from '../domain/TabUse.ts';

/** What a tab tells of itself, by the device's clock. */
interface Note {
  readonly touchedAt: number;
  readonly leftAt?: number | undefined;
  readonly isHeld: boolean;
}

/** As the name of a task, which goes with its tab. */
interface TabNote extends Note {
  readonly tab: string;
  /** The one before may still be there. */
  readonly number: number;
}

const prefix = 'lock ';
/** The note of the tab that was used last: whoever closes one lands in another. */
const usedLast = 'tiro.lockLeftAt';
/** Between two notes of touches, in milliseconds. */
const pause = 1000;
/** What the clocks of two tabs may differ by, in milliseconds. */
const deviation = 1000;

export function watchPresence({ wall, steady }: Clock): Presence {
  const tab = randomUuid();
  /** From before this tab began. By its text, since the clock may be set back. */
  const usedBefore = localStorage.getItem(usedLast);
  /** When those were touched whose notes were from the future: their time comes once the clock gets there. */
  const refused = new Set<number>();
  let number = 0;
  let told: Note | undefined;
  let end = () => {};
  let isGone = false;

  const write = (note: Note | undefined) => {
    const endLast = end;
    told = note;
    end = () => {};
    if (!note) return endLast();
    number++;
    end = tabTasks.begin(prefix + JSON.stringify({ ...note, tab, number } satisfies TabNote), endLast);
  };
  // The same tab would read it after a reload.
  addEventListener('pagehide', () => {
    isGone = true;
    write(undefined);
  });
  addEventListener('pageshow', () => {
    isGone = false;
  });

  return {
    startsBehind: document.visibilityState === 'hidden',
    startedAgo: steady(),
    tell(own) {
      const note = own && toNote(own, wall());
      const isKnown =
        told?.isHeld === note?.isHeld &&
        told?.leftAt === note?.leftAt &&
        Math.abs((note?.touchedAt ?? 0) - (told?.touchedAt ?? 0)) < pause;
      if (isKnown) return;
      if (note) keep(note);
      if (!isGone) write(note);
    },
    async others() {
      const tasks = (await tabTasks.ofOthers()) ?? [];
      const notes = tasks
        .filter((task) => task.startsWith(prefix))
        .map((task) => JSON.parse(task.slice(prefix.length)) as TabNote);
      const latest = notes.filter((it) => !notes.some((one) => one.tab === it.tab && one.number > it.number));
      const last = localStorage.getItem(usedLast);
      const known: Note[] = [...latest];
      // From before, it lets nobody in: it only ends flows of tabs that were left earlier.
      if (last !== null) known.push({ ...JSON.parse(last), ...(last === usedBefore && { leftAt: 0 }) });
      const now = wall();
      for (const note of known) if (!isPast(toUse(note, now))) refused.add(note.touchedAt);
      return known.filter(({ touchedAt }) => !refused.has(touchedAt)).map((note) => toUse(note, now));
    },
  };
}

function keep({ touchedAt, leftAt = touchedAt }: Note): void {
  try {
    // A tab in a window beside may have been touched since. What is from the future is from before the clock was set.
    const other = (JSON.parse(localStorage.getItem(usedLast) ?? 'null') as Note | null)?.touchedAt ?? 0;
    const last = other > leftAt ? touchedAt : Math.max(touchedAt, other);
    localStorage.setItem(usedLast, JSON.stringify({ touchedAt: last, leftAt, isHeld: false } satisfies Note));
  } catch {
    // The device is full: at worst, the customer is asked who they are.
  }
}

const toNote = ({ untouched, away, isHeld }: TabUse, now: number): Note => ({
  touchedAt: Math.round(now - untouched),
  leftAt: away === undefined ? undefined : Math.round(now - away),
  isHeld,
});

const toUse = ({ touchedAt, leftAt, isHeld }: Note, now: number): TabUse => ({
  untouched: now - touchedAt,
  away: leftAt === undefined ? undefined : now - leftAt,
  isHeld,
});

/** Otherwise the clock was set back since. */
const isPast = ({ untouched, away = 0 }: TabUse) => Math.min(untouched, away) > -deviation;
