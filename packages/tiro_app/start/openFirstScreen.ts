/*
 * Opens the splash, starts authentication and waits until another screen is on top. The auth
 * states choose a redirect, the redirect navigates, and the change of the stack settles the
 * promise. A redirect that rejects makes it reject.
 */
import { AuthBlocToken, AuthEvent } from 'sarvo_auth';
import type { SarvoCore } from 'sarvo_core';
import { ApiLockerToken } from 'tiro_api';
import { redirects } from '../presentation/redirects.ts';
import { trackSessionStart, trackTimeOnSplash } from '../presentation/trackStart.ts';

/** Starts the session behind the splash. Settles once there is something else to show. */
export async function openFirstScreen(core: SarvoCore, newFlags: Promise<unknown>): Promise<void> {
  const { di, navigator } = core;
  navigator.start('/');
  const [splash] = navigator.stack.entries;
  if (splash === undefined) return;
  const startedAt = Date.now();
  const auth = di.get(AuthBlocToken);
  await new Promise<void>((resolve, reject) => {
    const changes = navigator.stack.changes.subscribe(() => {
      if (navigator.stack.top !== splash) resolve();
    });
    const states = auth.transitions.subscribe(({ next: state }) => {
      // After a sign-out, the shell leads on.
      if (state.status !== 'isCompleted' || !state.redirect || state.redirectAfterLogout) return;
      trackTimeOnSplash(di, startedAt);
      Promise.resolve(redirects[state.redirect]({ core, splash, state, newFlags })).catch(reject);
    });
    // Both subscriptions last until the splash itself is done, which may be later than the promise
    // settles.
    void splash.result.then(() => {
      changes.unsubscribe();
      states.unsubscribe();
    });
    trackSessionStart(di);
    di.get(ApiLockerToken).unblock(false);
    // Comes last: the subscriptions above must be there before the first state arrives.
    auth.add(AuthEvent.init());
  });
}
