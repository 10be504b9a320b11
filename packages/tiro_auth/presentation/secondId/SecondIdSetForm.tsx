/*
 * Lets a customer set a second identifier, in a registration or in an existing account. The owner
 * supplies what differs between the two: the title, the requests and what follows success.
 * Confirming runs in two stages: an email that the device did not supply is first proven by a code
 * on another screen, and then the bloc posts the value. Two refs carry the picked email and the
 * code's token from one stage to the other. Tracking and the way past the step are limited to
 * registrations.
 */
import type { StartUserSignUpSessionResponse } from 'identityapi/signUp';
import { useRef } from 'react';
import { IIdentityRepository, type SignUpFailure } from 'sarvo_auth';
import { Submission, useBloc } from 'sarvo_bloc';
import { useEntry, useOwnBloc, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { OtpScreenArguments, OtpScreenType } from 'sarvo_otp';
import { useFeatureFlag } from 'sarvo_shared_core';
import { IEnvironmentConfigRepository } from 'tiro_config';
import { useTracking } from 'tiro_tracking';
import {
  SecondIdVerificationBloc,
  SecondIdVerificationEvent,
} from '../../application/secondId/SecondIdVerificationBloc.ts';
import type { PrefilledInfo } from '../../domain/PrefilledInfo.ts';
import { AuthScreens } from '../../domain/screens.ts';
import { isTyped } from '../../domain/secondId/secondIdRules.ts';
import { type AuthEvent, authEvents, secondIds } from '../../infrastructure/authEvents.ts';
import { L10nTiroAuth } from '../../l10n/L10nTiroAuth.ts';
import { showAuthDialog } from '../dialogs/showAuthDialog.tsx';
import { AuthAgreeWithTerms } from '../widgets/AuthAgreeWithTerms.tsx';
import { SecondIdFields } from './SecondIdFields.tsx';
import type { SecondIdOwner } from './SecondIdOwner.ts';
import { SecondIdView } from './SecondIdView.tsx';
import { useSecondIdSteps } from './useSecondIdSteps.ts';

interface SecondIdSetFormProps {
  readonly owner: SecondIdOwner;
  readonly prefilledInfo: PrefilledInfo | undefined;
  readonly session: StartUserSignUpSessionResponse;
}

export function SecondIdSetForm({ owner, prefilledInfo, session }: SecondIdSetFormProps) {
  const { sessionId, available2ndIds } = session;
  const core = useSarvoCore();
  const tracking = useTracking(authEvents);
  const { di, navigator } = core;
  const screen = useEntry();
  const l10n = useL10n(L10nTiroAuth);
  // Both conditions must hold: the flag alone gives a signed-in customer no way past the step.
  const hasWayOut = useFeatureFlag('f_78513_updated_prospect_handling') && owner.isRegistration;
  // Unlike at sign-in, none stays in the list, so a customer without any of the identifiers can
  // say so.
  const kinds = available2ndIds.filter((kind) => kind === 'none' || isTyped(kind));
  // Set just when there is no choice to make. For pan alone it is pan, which is preselected and
  // drawn with the mascot; for pan and none it is undefined, and the customer must choose first.
  const [onlyKind] = kinds.length === 1 ? kinds : [];
  /** The device vouches for an address of its own; any other is proven by a code. */
  const pickedEmail = useRef<string>(undefined);
  // What the code screen returned for a typed email. It is a ref because post reads it later and
  // nothing on screen depends on it.
  const emailToken = useRef<string>(undefined);

  const bloc = useOwnBloc(
    () =>
      new SecondIdVerificationBloc<void, SignUpFailure>({
        environment: di.get(IEnvironmentConfigRepository),
        firstChoice: onlyKind,
        // Emails go through a request of their own, which says how the address was proven. One
        // equal to the picked email is sent as scraped and without a token; if the customer edits
        // it after picking, the comparison fails and the token is sent instead.
        post: (kind, value) => {
          const identity = di.get(IIdentityRepository);
          if (kind !== 'email') return owner.post(identity, sessionId, kind, value);
          const isScraped = value === pickedEmail.current;
          const otp = isScraped ? undefined : emailToken.current;
          return owner.postEmail(identity, sessionId, { email: value, otp, isScraped });
        },
      }),
  );
  const state = useBloc(bloc);
  // Reads the kind from bloc.state at the moment of the event and not from the last render, so an
  // event is filed under the kind that is selected then. With no kind chosen it is filed under
  // none.
  const track = (event: AuthEvent) => {
    if (owner.isRegistration) tracking.track(event, { id: secondIds[bloc.state.selectedId ?? 'none'] });
  };

  // Tells the customer why the identifier was refused. An already used one gets the prefilled
  // details passed along to its dialog. Just the invalid case is tracked: once when its dialog
  // opens and once for the answer, where confirming means another try.
  const explain = async (failure: SignUpFailure) => {
    if (failure.case === 'insiderUserUsedForPublicAccount') await showAuthDialog(core, failure.case);
    else if (failure.case === 'alreadyUsed') await showAuthDialog(core, 'existingAccount', prefilledInfo);
    else if (failure.case !== 'invalid') await showAuthDialog(core, 'unexpectedError');
    else {
      track('accountCreationSecondIdentifierOverlay2ndIdInvalidCredentialsView');
      const isConfirmed = await showAuthDialog(core, 'invalidCredentials');
      track(
        isConfirmed
          ? 'accountCreationSecondIdentifierOverlay2ndIdTryAgainClick'
          : 'accountCreationSecondIdentifierOverlay2ndIdContactTarvelClick',
      );
    }
  };
  useSecondIdSteps(bloc, {
    onGoBack: () => track('accountCreationSecondIdentifierBackButtonClick'),
    onEntered: () => track('accountCreationSecondIdentifierSecondIdEnter'),
    onEmailPicked: (email) => {
      pickedEmail.current = email;
    },
    onFailure: (failure) => void explain(failure),
    onSuccess: () => owner.onSuccess(core, sessionId, screen),
  });

  // Wraps the wait for the code and the start of the request in one Submission, whose loading
  // state keeps the form busy while the code screen is open.
  const confirmation = useOwnBloc(
    () =>
      new Submission(async () => {
        const { selectedId, idValue } = bloc.state;
        // The same comparison as in post, so a code is asked for exactly when post will send a
        // token. Kinds other than email skip this stage.
        if (selectedId === 'email' && idValue !== pickedEmail.current) {
          const code = { recipientType: 'email', secret: sessionId } as const;
          emailToken.current = await navigator.pushTyped(OtpScreenType, {
            arguments: OtpScreenArguments(idValue, 'registrationTiro', code),
          });
          // No token means the code screen was left without a proof, so nothing is submitted and
          // the form stays as it was for another attempt. The token has to be stored before the
          // submit event below, because post reads it from the ref.
          if (emailToken.current === undefined) return;
        }
        bloc.add(SecondIdVerificationEvent.submit());
      }),
  );
  // Covers the stage before the submit event, which is added without waiting for its request. The
  // bloc's own isLoading covers the request, so the view needs both.
  const isConfirming = useBloc(confirmation, ({ isLoading }) => isLoading);
  // For pan and none this becomes true once either is selected, since one typed kind is on offer.
  // For pan and email it stays false, and the subtitle speaks of several alternatives.
  const isAskedForOne = kinds.filter(isTyped).length === 1 && state.selectedId !== undefined;
  const confirm = () => {
    track('accountCreationSecondIdentifierConfirmClick');
    void confirmation.submit();
  };
  // Moves on to the password with the same session but without posting an identifier, so nothing
  // entered here is sent.
  const goPast = () => {
    track('accountCreationSecondIdentifierIAmNotQziCustomerClick');
    void navigator.pushTyped(AuthScreens.RegistrationSetPasswordScreen, { arguments: { sessionId } });
  };

  return (
    <SecondIdView
      testID="__secondsIdNonVindarSetScreen__"
      title={owner.title(l10n)}
      canGoBack={owner.canGoBack}
      hasMascot={onlyKind !== undefined}
      heading={l10n.secondIdSetHeadingTitle}
      subtitle={
        isAskedForOne ? l10n.secondIdSetHeadingSubtitle : l10n.secondIdVerificationMultipleAlternativSubtitle
      }
      isLoading={isConfirming || state.isLoading}
      terms={owner.showTermsAgreement && <AuthAgreeWithTerms />}
      confirm={{
        text: onlyKind ? l10n.secondIdVerificationConfirmButton : l10n.continueString,
        testID: '__2ndIdNonVindarSetConfirmButton__',
        onPressed: state.isValid ? confirm : undefined,
      }}
      wayOut={
        hasWayOut
          ? { text: l10n.pairLaterDialogTertiary, testID: '__2ndIdNonVindarSetWayOut__', onPressed: goPast }
          : undefined
      }
    >
      <SecondIdFields heading={l10n.secondIdSetHeadingTitle} bloc={bloc} kinds={kinds} />
    </SecondIdView>
  );
}
