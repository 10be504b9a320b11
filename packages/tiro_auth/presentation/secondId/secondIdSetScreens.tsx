/*
 * Offers the screen for setting a second id to two kinds of people: those signing up and customers
 * who are already signed in. Each has an owner object that decides the title, the way back, the
 * requests and what follows success. The two exported screens pair an owner with its way of
 * getting a session, and SecondIdSetScreen does the rest.
 */
import { SignUpFailure } from 'sarvo_auth';
import { useStepOfWay } from 'sarvo_core';
import { isUnanswered } from 'sarvo_http';
import { AuthScreens, type SecondIdNonVindarSetScreenArguments } from '../../domain/screens.ts';
import type { SecondIdOwner } from './SecondIdOwner.ts';
import { SecondIdSetScreen } from './SecondIdSetScreen.tsx';

/**
 * Both requests carry the sign-up session, and success takes the same session on to the password
 * screen.
 */
const newCustomer: SecondIdOwner = {
  title: (l10n) => l10n.secondIdSetTitle,
  canGoBack: true,
  showTermsAgreement: true,
  isRegistration: true,
  post: (identity, sessionId, kind, value) => identity.signUpV5SecondaryIdentifier(kind, sessionId, value),
  postEmail: (identity, sessionId, email) => identity.postSignupVerifiedEmail(email, sessionId),
  onSuccess: ({ navigator }, sessionId) =>
    void navigator.pushTyped(AuthScreens.RegistrationSetPasswordScreen, { arguments: { sessionId } }),
};

/**
 * Works without the session id, which its requests ignore. There is no back button, and success
 * closes the screen.
 */
const customer: SecondIdOwner = {
  title: (l10n) => l10n.secondIdVerificationTitle,
  canGoBack: false,
  showTermsAgreement: false,
  isRegistration: false,
  post: (identity, _, kind, value) => identity.postChangedSecondId(kind, value),
  // A request that got no answer is turned into an unexpected failure; failures that the server
  // did answer with pass through unchanged.
  postEmail: async (identity, _, email) => {
    const changed = await identity.postChangeVerifiedEmail(email);
    // Sent again, it does no harm.
    return changed.mapErr((failure) => (isUnanswered(failure) ? SignUpFailure.unexpected() : failure));
  },
  onSuccess: (_core, _sessionId, screen) => screen.close(),
};

/** For someone who begins with a phone number that no customer has. */
export function RegistrationSecondIdNonVindarScreen({
  sessionId,
  signUpSessionId,
  allowed2ndIds,
  prefilledInfo,
}: SecondIdNonVindarSetScreenArguments) {
  // A sign-up session among the arguments is used with the kinds that came with it. Without one,
  // signUpV5InitSession starts it from the sessionId of the step before, and the kinds come from
  // its answer.
  useStepOfWay();
  return (
    <SecondIdSetScreen
      owner={newCustomer}
      prefilledInfo={prefilledInfo}
      session={signUpSessionId ? { sessionId: signUpSessionId, available2ndIds: allowed2ndIds } : undefined}
      startSession={(identity) => identity.signUpV5InitSession(sessionId)}
    />
  );
}

/** For a customer whose account has none, right after they signed in. */
export const ChangeSecondIdNonVindarScreen = () => (
  <SecondIdSetScreen
    owner={customer}
    session={undefined}
    startSession={(identity) => identity.getAllowedSecondIds()}
  />
);
