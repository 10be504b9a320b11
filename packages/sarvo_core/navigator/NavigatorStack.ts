import { type Observable, Subject } from 'rxjs';
import { type EntryContent, NavigatorEntry } from './NavigatorEntry.ts';

/** Hears of pages that come and go. Dialogs and sheets pass unseen. */
export interface NavigatorObserver {
  didPush?(entry: NavigatorEntry, previous: NavigatorEntry | undefined): void;
  didPop?(entry: NavigatorEntry, previous: NavigatorEntry | undefined): void;
  didReplace?(entry: NavigatorEntry, replaced: NavigatorEntry): void;
  didRemove?(entry: NavigatorEntry): void;
}

/** The app's one stack of entries, kept outside the views that draw it. */
export class NavigatorStack {
  readonly observers = new Set<NavigatorObserver>();
  /** A link, a message or the end of a session is about to lead the customer away from what they look at. */
  readonly interruptions = new Subject<void>();
  readonly #changes = new Subject<void>();
  #entries: readonly NavigatorEntry[] = [];
  #lastId = 0;
  #opener: NavigatorEntry | undefined;

  get entries(): readonly NavigatorEntry[] {
    return this.#entries;
  }

  get top(): NavigatorEntry | undefined {
    return this.#entries.at(-1);
  }

  /** The page that the customer sees, perhaps under a dialog. */
  get page(): NavigatorEntry | undefined {
    return this.#entries.findLast(({ isPage }) => isPage);
  }

  /** Whether the customer would lose what they typed, chose or proved if everything closed. */
  get hasInput(): boolean {
    // The next step may still be on its way.
    const page = this.#entries.findLast(({ isPage, isBlank }) => isPage && !isBlank);
    return page?.isStep === true || this.#entries.some(({ hasInput }) => hasInput);
  }

  get changes(): Observable<void> {
    return this.#changes;
  }

  /** What `open` opens is known to come from the opener, which may be gone by now. */
  openFrom<T>(opener: NavigatorEntry, open: () => T): T {
    this.#opener = opener;
    try {
      return open();
    } finally {
      this.#opener = undefined;
    }
  }

  push(content: EntryContent): NavigatorEntry {
    const previous = this.top;
    const entry = this.#create(content);
    this.#set([...this.#entries, entry]);
    this.#notify(entry, (observer) => observer.didPush?.(entry, previous));
    return entry;
  }

  /** Puts a new entry in the place of another, wherever that stands. A continuation answers for both. */
  replace(replaced: NavigatorEntry, content: EntryContent, isContinuation = false): NavigatorEntry {
    const entry = this.#create(content);
    this.#set(this.#entries.map((other) => (other === replaced ? entry : other)));
    replaced.end(isContinuation ? entry.result : undefined);
    this.#notify(entry, (observer) => observer.didReplace?.(entry, replaced));
    return entry;
  }

  /** Pushes an entry and removes all others, from the top down. */
  pushAlone(content: EntryContent): NavigatorEntry {
    const previous = this.top;
    const entry = this.#create(content);
    const removed = this.#entries;
    this.#set([entry]);
    this.#notify(entry, (observer) => observer.didPush?.(entry, previous));
    for (const other of removed.toReversed()) {
      other.end(undefined);
      this.#notify(other, (observer) => observer.didRemove?.(other));
    }
    return entry;
  }

  /** Takes an entry off the stack, wherever it stands. The last one stays: an app without a page is a blank screen. */
  pop(entry: NavigatorEntry, result?: unknown): boolean {
    const index = this.#entries.indexOf(entry);
    if (index < 0 || this.#entries.length === 1) return false;
    const wasTop = entry === this.top;
    this.#set(this.#entries.filter((other) => other !== entry));
    entry.end(result);
    this.#notify(entry, (observer) =>
      wasTop ? observer.didPop?.(entry, this.top) : observer.didRemove?.(entry),
    );
    return true;
  }

  /** For a guard that came or went: whoever draws the stack looks again. */
  touch(): void {
    this.#changes.next();
  }

  #create(content: EntryContent): NavigatorEntry {
    this.#lastId++;
    const opener = this.#opener;
    // Whoever hears of this entry may open others.
    this.#opener = undefined;
    return new NavigatorEntry(`entry-${this.#lastId}`, content, opener);
  }

  #set(entries: readonly NavigatorEntry[]): void {
    this.#entries = entries;
    this.#changes.next();
  }

  #notify(entry: NavigatorEntry, tell: (observer: NavigatorObserver) => void): void {
    if (entry.isPage) for (const observer of this.observers) tell(observer);
  }
}
