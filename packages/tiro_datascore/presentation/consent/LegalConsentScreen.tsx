/*
 * Ties the consent bloc to its view, to tracking and to navigation. Opening the screen starts the
 * bloc, the customer's answers go to it as events, and its finished step closes the screen.
 * Refusing does not pass through the bloc: it is tracked and leads to the logout screen.
 */
import { useBloc, useBlocListener } from 'sarvo_bloc';
import { useBackGuard, useEntry, useOnOpened, useOwnBloc, useSarvoCore } from 'sarvo_core';
import { IAppLock } from 'sarvo_shared';
import { IFeatureFlagRepository } from 'sarvo_shared_core';
import { navigateToLogoutScreen } from 'tiro_auth';
import type { DataScoreArguments } from 'tiro_domain';
import { DataScoreBloc, DataScoreEvent } from '../../application/DataScoreBloc.ts';
import { trackConsent } from '../../infrastructure/trackConsent.ts';
import { scoringOf } from '../../scoring.ts';
import { LegalConsentView } from './LegalConsentView.tsx';

/**
 * Imported on demand, so the long text is not loaded together with the screen.
 */
const loadNotice = async () => (await import('./consentNotice.ts')).consentNotice;

/** Closes with true once nothing more is to be asked. */
export function LegalConsentScreen(request: DataScoreArguments) {
  const core = useSarvoCore();
  const { di } = core;
  const { close } = useEntry();
  // Only this type is offered a way to refuse, and only for it is there a reject event to track.
  const isFromHome = request.requestType === 'homepage';
  const track = (what: 'view' | 'agree' | 'reject') => trackConsent(di, request, what);
  const bloc = useOwnBloc(() => {
    // The bloc is made synchronously, so the flag comes from the cache. When it is off, the bloc
    // gets no loader for the notice.
    const hasNotice = di.get(IFeatureFlagRepository).isEnabledCached('us_90985_legal_consent_new_design');
    return new DataScoreBloc(request, {
      ...scoringOf(di),
      loadNotice: hasNotice ? loadNotice : undefined,
      trackShown: () => track('view'),
    });
  });
  const state = useBloc(bloc);
  useOnOpened(() => {
    // Counted as the screen opens, whether or not the text can then be loaded.
    if (isFromHome) track('view');
    bloc.add(DataScoreEvent.init());
  });
  useBlocListener(bloc, (_, { step }) => {
    if (step === 'finished') void di.get(IAppLock).navigateSafe(() => close(true));
  });
  // Without anything to agree to, nobody is held up.
  useBackGuard(() => state.step === 'failed');
  return (
    <LegalConsentView
      state={state}
      onChecked={(isAgree) => bloc.add(DataScoreEvent.checkBoxConsent(isAgree))}
      onAgree={() => {
        track('agree');
        bloc.add(DataScoreEvent.agreeClicked());
      }}
      onLeave={
        isFromHome
          ? () => {
              track('reject');
              navigateToLogoutScreen(core, 'userLogout');
            }
          : undefined
      }
      onRetry={() => bloc.add(DataScoreEvent.init())}
    />
  );
}
