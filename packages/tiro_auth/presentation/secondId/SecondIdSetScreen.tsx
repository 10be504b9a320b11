/*
 * Makes sure there is a session before a second id can be entered, then leaves the rest to
 * SecondIdSetForm. A session handed over by the caller is used at once; otherwise a Submission
 * requests one while the bloc is created. Until it succeeds, the same scaffold shows either a
 * waiting text or, after an error, a retry that submits again.
 */
import type { StartUserSignUpSessionResponse } from 'identityapi/signUp';
import { IIdentityRepository } from 'sarvo_auth';
import { Submission, useBloc } from 'sarvo_bloc';
import { useOwnBloc, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { RetryWidget, SarvoAppBar, SarvoScaffold, WaitingScreen } from 'sarvo_ui_components';
import type { PrefilledInfo } from '../../domain/PrefilledInfo.ts';
import { L10nTiroAuth } from '../../l10n/L10nTiroAuth.ts';
import type { SecondIdOwner, SignUpAnswer } from './SecondIdOwner.ts';
import { SecondIdSetForm } from './SecondIdSetForm.tsx';

interface SecondIdSetScreenProps {
  readonly owner: SecondIdOwner;
  readonly prefilledInfo?: PrefilledInfo | undefined;
  /** Known where the last step told it. */
  readonly session: StartUserSignUpSessionResponse | undefined;
  /**
   * Called for the first attempt and again for a retry, so it has to bear being repeated.
   */
  readonly startSession: (identity: IIdentityRepository) => SignUpAnswer<StartUserSignUpSessionResponse>;
}

/** Asks customers for something by which they get back into their account later. */
export function SecondIdSetScreen({ owner, prefilledInfo, session, startSession }: SecondIdSetScreenProps) {
  const { di } = useSarvoCore();
  const l10n = useL10n(L10nTiroAuth);
  const start = useOwnBloc(() => {
    const cubit = new Submission(() => startSession(di.get(IIdentityRepository)));
    // With a session already known no request is sent, and the result stays undefined.
    if (session === undefined) void cubit.submit();
    return cubit;
  });
  const { result } = useBloc(start);
  // An error becomes undefined here and so falls through to the scaffold below, where isErr()
  // tells it apart from a request that is still running.
  const started = session ?? result?.unwrapOr(undefined);
  if (started) return <SecondIdSetForm owner={owner} prefilledInfo={prefilledInfo} session={started} />;
  return (
    <SarvoScaffold
      testID="__secondsIdNonVindarSetScreen__"
      appBar={<SarvoAppBar title={owner.title(l10n)} leading={owner.canGoBack ? 'goBack' : 'none'} />}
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
