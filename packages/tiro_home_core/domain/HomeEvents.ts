import { defer, distinctUntilChanged, map, Observable, ReplaySubject, Subject, skip, startWith } from 'rxjs';
import { token } from 'sarvo_core';
import { Messages } from 'sarvo_l10n';
import { CurrentUser, isSameCustomer } from 'sarvo_shared_core';

/** Who looks while there is no session: it may still be on its way, or could not be had. */
const nobody = CurrentUser({ signOnState: 'anonymous' });

/**
 * What happens on home, for the state machines behind its blocks. They live as long as the app and subscribe
 * once; home opens many times.
 */
export class HomeEvents {
  /** Home opens: after the start, after a sign-in and by every way back to it. The last time is replayed. */
  readonly opened = new ReplaySubject<void>(1);
  /** The customer pulls to refresh. What is on screen stays until the new data is there. */
  readonly refreshed = new Subject<void>();
  /** The customer is back on home: a screen above it was closed, its tab was chosen or the app resumed. */
  readonly returned = new Subject<void>();
  /**
   * The customer reads another language from now on, or the one that they chose earlier has only now been read:
   * whoever asked the back-end for texts asks again.
   */
  readonly languageChanged: Observable<unknown> = defer(() =>
    new Observable<void>((listener) => Messages.subscribe(() => listener.next())).pipe(
      map(() => Messages.locale),
      startWith(Messages.locale),
      distinctUntilChanged(),
      skip(1),
    ),
  );
  /**
   * Who is looking: now, and whenever that is somebody else or the same with another status. From then on
   * nothing of the customer before may be shown, nor any reply to their requests.
   */
  readonly customer: Observable<CurrentUser>;

  constructor(identity: Observable<CurrentUser | undefined>) {
    this.customer = identity.pipe(
      map((user) => user ?? nobody),
      distinctUntilChanged<CurrentUser>(isSameCustomer),
    );
  }
}
export const HomeEventsToken = token<HomeEvents>('HomeEvents');
