import { AuthBlocToken } from 'sarvo_auth';
import { SignInCallbacks } from 'tiro_auth';
import { goHome } from '../shell/goHome.ts';
import type { DeeplinkContext, Open } from './DeeplinkContext.ts';
import { DeeplinkQueueToken } from './DeeplinkQueue.ts';
import { NavigationHistoryToken } from './NavigationHistory.ts';
import { signIn } from './targets.ts';

/** Opens a screen that only a signed-in customer may see: guests sign in first. */
export function behindSignIn(open: Open): Open {
  return async (context) => {
    const { core, isGuest } = context;
    if (!(await isGuest())) return open(context);
    if (isFreshHome(context)) return;
    const callbacks = core.di.get(SignInCallbacks);
    callbacks.onComplete = async () => {
      callbacks.onComplete = undefined;
      // Back must not lead to the sign-in screens again.
      goHome(core.navigator);
      if (!(await isGuest())) await open(context);
    };
    await signIn(context);
  };
}

/** The app has only just opened, and another link waits for it. */
function isFreshHome({ core }: DeeplinkContext): boolean {
  const { names, hasPopped } = core.di.get(NavigationHistoryToken);
  const isAlone = !hasPopped && names.join() === 'home_screen';
  return (
    isAlone &&
    core.di.get(AuthBlocToken).state.redirect === 'mainScreen' &&
    core.di.get(DeeplinkQueueToken).waiting.length > 0
  );
}
