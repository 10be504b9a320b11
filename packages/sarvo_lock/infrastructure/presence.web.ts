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
/** The note of the tab that was left last: whoever closes one lands in another. */
const leftLast = 'tiro.lockLeftAt';
/** The tab that was touched last, or left for a flow. */
const usedLast = 'tiro.lockUsedLast';
/** Between two notes of touches, in milliseconds. */
const pause = 1000;
/** What the clocks of two tabs may differ by, in milliseconds. */
const deviation = 1000;

export function watchPresence({ wall, steady }: Clock): Presence {
  const tab = randomUuid();
  /** Of a tab that was left before this one began. By its text, since the clock may be set back. */
  const leftBefore = read(leftLast);
  /** When those were touched whose notes were from the future: their time comes once the clock gets there. */
  const refused = new Set<number>();
  let number = 0;
  let told: Note | undefined;
  let end = () => {};
  let isGone = false;
  /** By what was told last. */
  let isLeft = false;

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
      if (note?.leftAt !== undefined)
        keep(leftLast, JSON.stringify({ ...note, isHeld: false } satisfies Note));
      const isKnown =
        told?.isHeld === note?.isHeld &&
        told?.leftAt === note?.leftAt &&
        Math.abs((note?.touchedAt ?? 0) - (told?.touchedAt ?? 0)) < pause;
      isLeft = !note || note.leftAt !== undefined;
      if (isKnown) return;
      if (note && (isLeft ? note.isHeld : wall() - note.touchedAt < pause)) keep(usedLast, tab);
      if (!isGone) write(note);
    },
    isUsedLast: () => !isLeft || isUsedLast(tab),
    async others() {
      const tasks = (await tabTasks.ofOthers()) ?? [];
      const notes = tasks
        .filter((task) => task.startsWith(prefix))
        .map((task) => JSON.parse(task.slice(prefix.length)) as TabNote);
      const latest = notes
        .filter((it) => !notes.some((one) => one.tab === it.tab && one.number > it.number))
        .map((it) => ({ ...it, isHeld: it.isHeld && (it.leftAt === undefined || isUsedLast(it.tab)) }));
      const last = read(leftLast);
      const known: readonly Note[] =
        last === null || last === leftBefore ? latest : [...latest, JSON.parse(last) as Note];
      const now = wall();
      for (const note of known) if (!isPast(toUse(note, now))) refused.add(note.touchedAt);
      return known.filter(({ touchedAt }) => !refused.has(touchedAt)).map((note) => toUse(note, now));
    },
  };
}

const isUsedLast = (tab: string) => [null, tab].includes(read(usedLast));

function read(key: string): string | null {
  try {
    return localStorage.getItem(key);
  } catch {
    // The browser refuses to keep anything. The app says so once it needs to.
    return null;
  }
}

function keep(key: string, value: string): void {
  try {
    localStorage.setItem(key, value);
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
