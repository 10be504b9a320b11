import { AuthBlocToken } from 'sarvo_auth';
import { SignInCallbacks } from 'tiro_config';
import { goHome } from '../shell/goHome.ts';
import { NavigationHistoryToken } from '../shell/NavigationHistory.ts';
import type { LinkContext, Open } from './LinkContext.ts';
import { signIn } from './targets.ts';

/** Opens a screen that only a signed-in customer may see: guests sign in first. */
export function behindSignIn(open: Open): Open {
  return async (context) => {
    const { core, resolver } = context;
    if (!(await resolver.isCurrentUserAnonymous())) return open(context);
    if (isFreshHome(context)) return;
    const callbacks = core.di.get(SignInCallbacks);
    callbacks.onComplete = async () => {
      callbacks.onComplete = undefined;
      // Back must not lead to the sign-in screens again.
      goHome(core.navigator);
      if (!(await resolver.isCurrentUserAnonymous())) await open(context);
    };
    await signIn(context);
  };
}

/** The app has only just opened, and another link waits for it. */
function isFreshHome({ core, resolver }: LinkContext): boolean {
  const { names, hasPopped } = core.di.get(NavigationHistoryToken);
  const isAlone = !hasPopped && names.join() === 'home_screen';
  return (
    isAlone &&
    core.di.get(AuthBlocToken).state.redirect === 'mainScreen' &&
    resolver.pendingDeeplink !== undefined
  );
}
