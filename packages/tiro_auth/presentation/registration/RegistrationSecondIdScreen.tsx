/*
 * Connects the date of birth step of a registration to its bloc, its dialogs and the next screen.
 * The view sends changes and the confirmation to the bloc, which holds the repository and the
 * session id. The listener then turns each new outcome into a dialog or into the next step. On
 * success it notes the second identifier for the legal log before it moves on.
 */
import { IIdentityRepository, type SignUpFailure } from 'sarvo_auth';
import { useBloc, useBlocListener } from 'sarvo_bloc';
import { type ScreenBuilder, useOwnBloc, useSarvoCore } from 'sarvo_core';
import {
  RegistrationSecondIdBloc,
  RegistrationSecondIdEvent,
} from '../../application/registration/RegistrationSecondIdBloc.ts';
import { RegistrationLegalLogData } from '../../domain/RegistrationLegalLogData.ts';
import { AuthScreens, type SecondIdNonVindarSetScreenArguments } from '../../domain/screens.ts';
import type { AuthDialogName } from '../dialogs/authDialogs.ts';
import { showAuthDialog } from '../dialogs/showAuthDialog.tsx';
import { RegistrationSecondIdView } from './RegistrationSecondIdView.tsx';

/** Asks new customers for their date of birth, by which they get back into their account later. */
function RegistrationSecondIdScreen({ signUpSessionId = '' }: SecondIdNonVindarSetScreenArguments) {
  const core = useSarvoCore();
  const { di, navigator } = core;
  const bloc = useOwnBloc(() => new RegistrationSecondIdBloc(di.get(IIdentityRepository), signUpSessionId));
  const state = useBloc(bloc);

  useBlocListener(bloc, (previous, { failureOrSuccess, dateOfBirth }) => {
    // The bloc may emit for other reasons, such as a new date, while an old outcome is still in
    // the state. Comparing by reference lets one outcome act once; without it a dialog could open
    // again or the next screen be pushed twice.
    if (failureOrSuccess === undefined || failureOrSuccess === previous.failureOrSuccess) return;
    if (failureOrSuccess.isErr()) return void showAuthDialog(core, explain(failureOrSuccess.error));
    // The legal log entry is filled in before the push, so the password screen opens with the
    // identifier already recorded.
    const legalLogData = di.get(RegistrationLegalLogData);
    legalLogData.secondIdType = 'dateOfBirth';
    legalLogData.secondIdValue = String(dateOfBirth);
    void navigator.pushTyped(AuthScreens.RegistrationSetPasswordScreen, {
      arguments: { sessionId: signUpSessionId },
    });
  });

  return (
    <RegistrationSecondIdView
      state={state}
      onChanged={(dateOfBirth) => bloc.add(RegistrationSecondIdEvent.changeValue(dateOfBirth))}
      onConfirm={() => bloc.add(RegistrationSecondIdEvent.submit())}
    />
  );
}

/**
 * Maps a failure to the name of a dialog. The insider case has a dialog of the same name,
 * alreadyUsed becomes existingAccount, and whatever else comes back falls to unexpectedError, so a
 * new failure case still gets an answer.
 */
function explain(failure: SignUpFailure): AuthDialogName {
  if (failure.case === 'insiderUserUsedForPublicAccount') return failure.case;
  return failure.case === 'alreadyUsed' ? 'existingAccount' : 'unexpectedError';
}

/**
 * The cast is not checked at run time, so whoever opens this screen must pass arguments of that
 * shape.
 */
export const registrationSecondIdScreen: ScreenBuilder = (screenArguments) => (
  <RegistrationSecondIdScreen {...(screenArguments as SecondIdNonVindarSetScreenArguments)} />
);
