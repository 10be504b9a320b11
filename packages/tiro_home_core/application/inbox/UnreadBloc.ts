import type { Result } from 'neverthrow';
import { merge, type Observable, Subscription } from 'rxjs';
import { Cubit } from 'sarvo_bloc';
import { token } from 'sarvo_core';
import { type CurrentUser, CustomerRequest } from 'sarvo_shared_core';
import type { HomeEvents } from '../../domain/HomeEvents.ts';
import { allCategoryId } from '../../domain/inbox/InboxMessage.ts';

/** By category. */
type UnreadCounts = Readonly<Record<string, number>>;

interface UnreadServices {
  readonly events: Pick<HomeEvents, 'customer' | 'opened' | 'refreshed' | 'returned'>;
  /** A message has come, or something has become of one. */
  readonly changes: Observable<unknown>;
  readonly getUnreadCount: (categoryId: string) => Promise<Result<number, unknown>>;
  /** On the app's icon. */
  readonly showBadge: (count: number) => Promise<void>;
}

/** Home opens right after a sign-in, which has asked already. */
const freshFor = 5000;

/** How many messages are unread, the same for whatever shows it. It lives as long as the app. */
export class UnreadBloc extends Cubit<UnreadCounts> {
  readonly #services: UnreadServices;
  readonly #sources = new Subscription();
  readonly #request = new CustomerRequest();
  #user: CurrentUser | undefined;
  #categories: readonly string[] = [];
  #askedAt = 0;

  constructor(services: UnreadServices) {
    super({});
    this.#services = services;
    const { events, changes } = services;
    this.#sources.add(
      events.customer.subscribe((user) => {
        const earlier = this.#user?.id;
        this.#user = user;
        this.#request.forget();
        this.emit({});
        if (earlier !== undefined && earlier !== user.id) void services.showBadge(0);
        this.#load();
      }),
    );
    this.#sources.add(
      events.opened.subscribe(() => {
        if (Date.now() > this.#askedAt + freshFor) this.#load();
      }),
    );
    this.#sources.add(merge(events.refreshed, events.returned, changes).subscribe(() => this.#load()));
  }

  /** The inbox shows its categories' counts too, as long as the customer looks at it. */
  follow(categories: readonly string[]): void {
    this.#categories = categories;
    // The total is known.
    if (categories.length > 0) this.#load();
  }

  override close(): void {
    this.#sources.unsubscribe();
    super.close();
  }

  #load(): void {
    if (this.#user === undefined) return;
    this.#askedAt = Date.now();
    const ids = [allCategoryId, ...this.#categories];
    this.#request.start(
      () => Promise.all(ids.map((id) => this.#services.getUnreadCount(id))),
      // What can't be had stays as it is known, on the app's icon too.
      (replies) => {
        const counts: UnreadCounts = Object.fromEntries(
          replies.flatMap((reply, index) => (reply.isOk() ? [[ids[index], reply.value]] : [])),
        );
        this.emit({ ...this.state, ...counts });
        const total = counts[allCategoryId];
        if (total !== undefined) void this.#services.showBadge(total);
      },
    );
  }
}
export const UnreadBlocToken = token<UnreadBloc>('UnreadBloc');
