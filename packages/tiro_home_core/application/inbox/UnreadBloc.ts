import type { Result } from 'neverthrow';
import { merge, Subscription } from 'rxjs';
import { Bloc, type CaseOf, type Handlers, record, union } from 'sarvo_bloc';
import { token } from 'sarvo_core';
import { type CurrentUser, CustomerRequest } from 'sarvo_shared_core';
import type { HomeEvents } from '../../domain/HomeEvents.ts';

export interface UnreadState {
  readonly hasUnread: boolean;
}

export const UnreadEvent = union('UnreadEvent', {
  userChanged: (user: CurrentUser | undefined) => ({ user }),
  hasUnreadMesseges: () => ({}),
  loaded: (hasUnread: boolean) => ({ hasUnread }),
});
export type UnreadEvent = CaseOf<typeof UnreadEvent>;

interface UnreadServices {
  readonly events: Pick<HomeEvents, 'customer' | 'refreshed' | 'returned'>;
  readonly hasUnreadMessages: () => Promise<Result<boolean, unknown>>;
}

/** Whether the inbox holds something new. It lives as long as the app. */
export class UnreadBloc extends Bloc<UnreadEvent, UnreadState> {
  readonly #services: UnreadServices;
  readonly #sources = new Subscription();
  readonly #request = new CustomerRequest();
  #user: CurrentUser | undefined;

  constructor(services: UnreadServices) {
    super(record('UnreadState', { hasUnread: false }));
    this.#services = services;
    const { customer, refreshed, returned } = services.events;
    this.#sources.add(customer.subscribe((user) => this.add(UnreadEvent.userChanged(user))));
    this.#sources.add(merge(refreshed, returned).subscribe(() => this.add(UnreadEvent.hasUnreadMesseges())));
  }

  protected readonly handlers: Handlers<UnreadEvent> = {
    userChanged: ({ user }) => {
      this.#user = user;
      this.#request.forget();
      this.emit(record('UnreadState', { hasUnread: false }));
      this.#load();
    },
    hasUnreadMesseges: () => this.#load(),
    loaded: ({ hasUnread }) => this.emit(record('UnreadState', { hasUnread })),
  };

  override close(): void {
    this.#sources.unsubscribe();
    super.close();
  }

  #load(): void {
    if (this.#user === undefined) return;
    this.#request.start(this.#services.hasUnreadMessages, (reply) =>
      this.add(UnreadEvent.loaded(reply.unwrapOr(this.state.hasUnread))),
    );
  }
}
export const UnreadBlocToken = token<UnreadBloc>('UnreadBloc');
