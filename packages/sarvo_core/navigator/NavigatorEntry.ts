import type { ReactNode } from 'react';
import { Subject } from 'rxjs';
import type { SarvoNavigatorTransition, SarvoRoute, ScreenArguments } from '../routes/SarvoRoute.ts';

/** What a page was opened with. It stays in memory: arguments may hold PINs and callbacks. */
interface RouteArguments {
  readonly route: SarvoRoute;
  readonly arguments?: ScreenArguments;
}

export interface EntryContent {
  /** Dialogs and sheets lie over the page below, which stays visible. Observers hear of pages only. */
  readonly kind: 'page' | 'dialog' | 'sheet';
  readonly name: string;
  readonly routeArguments?: RouteArguments;
  readonly isFullscreenDialog: boolean;
  readonly transition: SarvoNavigatorTransition;
  readonly draw: () => ReactNode;
}

/** One page, dialog or sheet on the app's stack. Screens hold their own and close that, never "the top one". */
export class NavigatorEntry {
  readonly id: string;
  readonly content: EntryContent;
  /** What it was opened from, where that is known. */
  opener: NavigatorEntry | undefined;
  readonly result: Promise<unknown>;
  /** The customer's own Back, wherever it leads. */
  readonly backs = new Subject<void>();
  /** The customer leaves by their own Back. */
  readonly turnedBack = new Subject<void>();
  /** Another step or page has come in the place of the last, on the same screen. */
  readonly renewed = new Subject<void>();
  /** Back leads to the step before it, and asks nothing. Whatever closes all would lose the way that led here. */
  isStep = false;
  /** Its code is on its way, or did not come (`useBlank`). */
  isBlank = false;
  #complete: (result: unknown) => void = () => {};
  readonly #leases = new Set<() => void>();
  readonly #guards = new Set<() => boolean>();
  readonly #inputs = new Set<() => void>();

  constructor(id: string, content: EntryContent, opener?: NavigatorEntry) {
    this.id = id;
    this.content = content;
    this.opener = opener;
    this.result = new Promise((resolve) => {
      this.#complete = resolve;
    });
  }

  get isPage(): boolean {
    return this.content.kind === 'page';
  }

  /** Undoes something when the entry leaves, however it leaves. Returns a way to undo it earlier. */
  lease(release: () => void): () => void {
    const once = () => {
      if (this.#leases.delete(once)) release();
    };
    this.#leases.add(once);
    return once;
  }

  /** Asked before the customer's own Back closes the entry; answering `false` keeps it. */
  guard(mayLeave: () => boolean): () => void {
    this.#guards.add(mayLeave);
    return () => this.#guards.delete(mayLeave);
  }

  /** Until it is released, leaving would lose what the customer typed or chose here: `ask` tells them instead. */
  holdInput(ask: () => void): () => void {
    this.#inputs.add(ask);
    return () => this.#inputs.delete(ask);
  }

  get hasInput(): boolean {
    return this.#inputs.size > 0;
  }

  get isGuarded(): boolean {
    return this.#guards.size > 0 || this.hasInput;
  }

  /** The customer's own Back. `isAgreed`: they know that their input goes with it. */
  mayLeave(isAgreed = false): boolean {
    this.backs.next();
    const [ask] = this.#inputs;
    if (ask && !isAgreed) {
      ask();
      return false;
    }
    // All are asked: a guard may have something to show.
    const isLeaving = [...this.#guards].map((mayLeave) => mayLeave()).every(Boolean);
    if (isLeaving) this.turnedBack.next();
    return isLeaving;
  }

  /** Called by the stack once the entry is off it. */
  end(result: unknown): void {
    for (const release of [...this.#leases]) release();
    this.#complete(result);
    // Or each would keep all those before it.
    this.opener = undefined;
  }
}
