/*
 * Asks for a second identifier during sign-in and routes by the answer. The allowed kinds are
 * narrowed to those that can be typed in, and a bloc holds the chosen kind and its value and posts
 * them with the session id. useSecondIdSteps reports the outcome: a failure becomes a dialog, a
 * success leads to the PIN or to a further verification. Where the arguments allow it, a way out
 * leads to registration instead.
 */
import { useBloc } from 'sarvo_bloc';
import { useOwnBloc, useSarvoCore, useStepOfWay } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { IEnvironmentConfigRepository } from 'tiro_config';
import {
  SecondIdVerificationBloc,
  SecondIdVerificationEvent,
} from '../../application/secondId/SecondIdVerificationBloc.ts';
import { AuthScreens, type SecondIdentifierScreenArguments } from '../../domain/screens.ts';
import { isTyped } from '../../domain/secondId/secondIdRules.ts';
import { authenticationRepository } from '../../infrastructure/authenticationRepository.ts';
import { L10nTiroAuth } from '../../l10n/L10nTiroAuth.ts';
import { explainSecondIdFailure } from './explainSecondIdFailure.ts';
import { SecondIdentifiersRow } from './SecondIdentifiersRow.tsx';
import { SecondIdFields } from './SecondIdFields.tsx';
import { SecondIdView } from './SecondIdView.tsx';
import { useSecondIdSteps } from './useSecondIdSteps.ts';

/** Offered first: most customers have it at hand. */
const documents = ['idCard', 'pan', 'ktp'] as const;

/** Finds out whether someone who begins with a phone number is a customer already. */
export function Authentication2ndIdentifierScreen(screenArguments: SecondIdentifierScreenArguments) {
  const { allowed2ndIds, sessionId, passwordLength, canEscape, prefilledInfo } = screenArguments;
  const core = useSarvoCore();
  const { di, navigator } = core;
  const l10n = useL10n(L10nTiroAuth);
  // Kinds that can't be typed in are dropped before the first choice, the subtitle and the options
  // are worked out, so all three agree.
  const kinds = allowed2ndIds.filter(isTyped);
  // Picks the first allowed kind that is one of the documents, in the order of allowed2ndIds and
  // not of the documents list. For email, ktp, pan it picks ktp; for email, loanAccount there is
  // no document, so it falls back to email.
  const bloc = useOwnBloc(
    () =>
      new SecondIdVerificationBloc({
        environment: di.get(IEnvironmentConfigRepository),
        firstChoice: kinds.find((kind) => documents.some((document) => document === kind)) ?? kinds[0],
        post: (kind, value) => authenticationRepository(di).authenticationVerify2ndId(kind, sessionId, value),
      }),
  );
  const state = useBloc(bloc);
  useStepOfWay();

  // The three names tell the shared explanation which failure counts as blocked here and which
  // dialogs to show for a blocked and for an invalid identifier.
  useSecondIdSteps(bloc, {
    onFailure: (failure) =>
      void explainSecondIdFailure(core, failure, {
        blockedBy: 'sessionStartsRateExceeded',
        blocked: 'blockedAtSignIn',
        invalid: 'invalidAtSignIn',
      }),
    onSuccess: (loginSessionId, { selectedId = 'none', idValue: value }) => {
      // A login session id means the identifier led to an account that can go on to its PIN.
      // Without one, the kind and value are carried to the verification screen, together with the
      // session id, so they need not be asked for again.
      if (loginSessionId !== undefined) {
        void navigator.pushTyped(AuthScreens.LoginPinScreen, {
          arguments: { loginSessionId, username: prefilledInfo.username },
        });
      } else {
        void navigator.pushTyped(AuthScreens.AuthenticateVerificationScreen, {
          arguments: { secondIdType: selectedId, value, sessionId, passwordLength, prefilledInfo },
        });
      }
    },
  });

  return (
    <SecondIdView
      testID="__secondIdentifierScreen__"
      hasMascot={false}
      heading={l10n.secondIdentifierTitle}
      subtitle={
        kinds.length === 1
          ? l10n.secondIdentifierSubtitleOneChoice
          : l10n.secondIdentifierSubtitleMultipleChoice
      }
      isLoading={state.isLoading}
      confirm={{
        text: l10n.secondIdentifierContinueButton,
        testID: '__secondIdentifierConfirmButton__',
        onPressed: state.isValid ? () => bloc.add(SecondIdVerificationEvent.submit()) : undefined,
      }}
      wayOut={
        canEscape
          ? {
              text: l10n.secondIdentifierNotCustomerButton,
              testID: '__secondIdentifierEscapeOptionButton__',
              // Registration goes on under the same session id, so what the session has gathered
              // so far stays attached to it.
              onPressed: () =>
                void navigator.pushTyped(AuthScreens.RegistrationSetPasswordScreen, {
                  arguments: { sessionId },
                }),
            }
          : undefined
      }
    >
      <SecondIdFields
        heading={l10n.secondIdentifierTitle}
        bloc={bloc}
        kinds={kinds}
        Options={SecondIdentifiersRow}
      />
    </SecondIdView>
  );
}
