import { useEffect, useState } from 'react';
import { AuthBlocToken, AuthEvent } from 'sarvo_auth';
import { useBlocListener, waitAtMost } from 'sarvo_bloc';
import { useDependency, useEntry, useSarvoCore } from 'sarvo_core';
import { IFeatureFlagRepository } from 'sarvo_shared_core';
import { ApiLockerToken } from 'tiro_api';
import { DeeplinkResolverBlocToken, DeeplinkResolverEvent } from 'tiro_config';
import { redirects } from './redirects.ts';
import { SplashView } from './SplashView.tsx';
import { trackSessionStart, trackTimeOnSplash } from './trackStart.ts';

/** Stays until the app knows where the customer goes, then makes room for that screen. */
export function SplashScreen() {
  const core = useSarvoCore();
  const { entry: splash } = useEntry();
  const auth = useDependency(AuthBlocToken);
  const [startedAt] = useState(Date.now);
  // Every flag has a built-in value, so that nobody waits long for a new one.
  const [newFlags] = useState(() =>
    waitAtMost(2000, core.di.get(IFeatureFlagRepository).fetchFeatureFlags()),
  );

  useBlocListener(auth, (_, state) => {
    // After a sign-out, the shell leads on.
    if (state.status !== 'isCompleted' || !state.redirect || state.redirectAfterLogout) return;
    trackTimeOnSplash(core.di, startedAt);
    void redirects[state.redirect]({ core, splash, state, newFlags });
  });

  useEffect(() => {
    trackSessionStart(core.di);
    core.di.get(DeeplinkResolverBlocToken).add(DeeplinkResolverEvent.init());
    core.di.get(ApiLockerToken).unblock(false);
    auth.add(AuthEvent.init());
  }, [core, auth]);

  return <SplashView />;
}
