import { merge, type Observable } from 'rxjs';
import type { AuthBloc } from 'sarvo_auth';
import { wait } from 'sarvo_bloc';
import { token } from 'sarvo_core';
import type { IAppLock } from 'sarvo_shared';
import { type CurrentUser, type ICurrentUserRepository, isGuest } from 'sarvo_shared_core';
import type { DeeplinkModel } from './DeeplinkModel.ts';

interface DeeplinkQueueServices {
  readonly home: { readonly opened: Observable<unknown> };
  readonly lock: Pick<IAppLock, 'state' | 'transitions'>;
  readonly session: Pick<AuthBloc, 'state'>;
  readonly users: Pick<ICurrentUserRepository, 'getCurrentUser'>;
  /** Brings what opens links. It loads with the first; nothing where it did not come, and the customer gave up. */
  readonly load: () => Promise<((link: DeeplinkModel) => unknown) | undefined>;
}

/** Every link waits here until the app may open it, and whoever it is for is there. One a second opens. */
export class DeeplinkQueue {
  readonly #services: DeeplinkQueueServices;
  #links: readonly DeeplinkModel[] = [];
  #justOpened: DeeplinkModel | undefined;
  #hasHome = false;
  #questions = 0;
  #isOpening = false;

  constructor(services: DeeplinkQueueServices) {
    this.#services = services;
    const { home, lock } = services;
    home.opened.subscribe(() => {
      this.#hasHome = true;
    });
    merge(home.opened, lock.transitions).subscribe(() => void this.#openNext());
  }

  get waiting(): readonly DeeplinkModel[] {
    return this.#links;
  }

  add(link: DeeplinkModel): void {
    // A second tap, or somebody else who tells of the same link.
    if (this.#justOpened?.equals(link)) return;
    const last = this.#links.at(-1);
    // It may have waited for somebody else until now.
    if (last?.equals(link)) this.remove(last);
    this.#links = [...this.#links, link];
    void this.#openNext();
  }

  /** The customer no longer wants what it leads to. */
  remove(link: DeeplinkModel): void {
    this.#links = this.#links.filter((it) => it !== link);
  }

  /** No other link opens before the customer has answered. */
  async holdWhile<T>(ask: () => Promise<T>): Promise<T> {
    this.#questions++;
    try {
      return await ask();
    } finally {
      this.#questions--;
      void this.#openNext();
    }
  }

  get #mayOpen(): boolean {
    const { lock, session } = this.#services;
    const { locked, isCovered } = lock.state;
    const isSigningOut = session.state.status === 'isLoading';
    return this.#hasHome && !locked && !isCovered && !isSigningOut && this.#questions === 0;
  }

  async #openNext(): Promise<void> {
    // Of those that came too early, the customer finds what they wanted last.
    if (!this.#mayOpen) this.#links = this.#links.slice(-1);
    if (this.#isOpening) return;
    this.#isOpening = true;
    try {
      while (this.#mayOpen && this.#links.length > 0) {
        const open = await this.#services.load();
        if (!open) {
          this.#links = [];
          return;
        }
        const user = await this.#services.users.getCurrentUser();
        // The app may have been locked meanwhile.
        const link = this.#mayOpen ? this.#findFor(user) : undefined;
        if (!link) return;
        this.remove(link);
        this.#justOpened = link;
        void open(link);
        await wait(1000);
        this.#justOpened = undefined;
      }
    } finally {
      this.#isOpening = false;
    }
  }

  /** A customer's own link waits for them when they have to sign in anew, unless somebody else comes first. */
  #findFor(user: CurrentUser | undefined): DeeplinkModel | undefined {
    const isForThem = ({ customerId }: DeeplinkModel) => customerId === undefined || customerId === user?.id;
    if (user && !isGuest(user)) this.#links = this.#links.filter(isForThem);
    return this.#links.find(isForThem);
  }
}

export const DeeplinkQueueToken = token<DeeplinkQueue>('DeeplinkQueue');
