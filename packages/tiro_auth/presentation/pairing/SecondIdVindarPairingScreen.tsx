/*
 * Sees to it that a pairing session with an id is there before the form is drawn. Without a
 * session handed in, the screen starts one itself, shows that it waits, and offers a retry when
 * the start fails. A started session without an id means that there is nothing to pair, and the
 * customer goes on.
 */
import { IIdentityRepository } from 'sarvo_auth';
import { Submission, useBloc, useBlocListener } from 'sarvo_bloc';
import { useOwnBloc, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { RetryWidget, SarvoAppBar, SarvoScaffold, WaitingScreen } from 'sarvo_ui_components';
import type { SecondIdVindarPairingScreenArguments } from '../../domain/screens.ts';
import { L10nTiroAuth } from '../../l10n/L10nTiroAuth.ts';
import { onAuthComplete } from '../../navigation/journeyEnds.ts';
import { explainPairingFailure } from './explainPairing.ts';
import { PairingForm } from './PairingForm.tsx';

/** Where a link leads here, there is no session yet, and maybe nothing to pair. */
export function SecondIdVindarPairingScreen({ pairing }: Partial<SecondIdVindarPairingScreenArguments>) {
  const core = useSarvoCore();
  const l10n = useL10n(L10nTiroAuth);
  const start = useOwnBloc(() => {
    const cubit = new Submission(() => core.di.get(IIdentityRepository).vindarPairingSessionStart());
    // A session handed in makes the request needless, so the submission then stays idle.
    if (pairing === undefined) void cubit.submit();
    return cubit;
  });
  const { result } = useBloc(start);
  useBlocListener(start, (previous, { result: next }) => {
    // Only a new result counts, so a failure is explained once, and again only when a retry fails
    // too.
    if (next === undefined || next === previous.result) return;
    if (next.isErr()) void explainPairingFailure(core, next.error);
    else if (next.value.sessionId === undefined) void onAuthComplete(core);
  });

  // A failed start becomes undefined here, which leads past the form to the retry below.
  const session = pairing ?? result?.unwrapOr(undefined);
  if (session?.sessionId !== undefined) return <PairingForm session={session} />;
  return (
    <SarvoScaffold
      testID="__secondIdVindarPairingScreen__"
      appBar={<SarvoAppBar title={l10n.secondIdVerificationIdentityTitle} />}
      body={
        result?.isErr() ? (
          <RetryWidget onRetry={() => void start.submit()} />
        ) : (
          <WaitingScreen title={l10n.secondIdSetWaitingTitle} />
        )
      }
    />
  );
}
