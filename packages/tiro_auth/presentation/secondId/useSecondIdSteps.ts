import { useBlocListener } from 'sarvo_bloc';
import { useOnTurnedBack, useSarvoCore } from 'sarvo_core';
import {
  type SecondIdVerificationBloc,
  SecondIdVerificationEvent,
  type SecondIdVerificationState,
} from '../../application/secondId/SecondIdVerificationBloc.ts';
import { RegistrationLegalLogData } from '../../domain/RegistrationLegalLogData.ts';
import { askForDeviceEmail } from './askForDeviceEmail.tsx';

interface SecondIdSteps<T, F> {
  readonly onSuccess: (value: T, proven: SecondIdVerificationState<T, F>) => void;
  readonly onFailure: (failure: F) => void;
  readonly onGoBack?: () => void;
  /** The customer has typed something that can be right. */
  readonly onEntered?: () => void;
  /** The customer picked one of the device's own e-mail addresses. */
  readonly onEmailPicked?: (email: string) => void;
}

/** Leads on from a second identifier, and remembers it for the legal log. */
export function useSecondIdSteps<T, F>(
  bloc: SecondIdVerificationBloc<T, F>,
  { onSuccess, onFailure, onGoBack, onEntered, onEmailPicked }: SecondIdSteps<T, F>,
): void {
  const { di, navigator } = useSarvoCore();
  const legalLogData = di.get(RegistrationLegalLogData);

  useBlocListener(bloc, (previous, next) => {
    const { selectedId, idValue, failureOrSuccess: result } = next;
    // Another kind brings back what was entered for it before.
    if (next.isValid && !previous.isValid && selectedId === previous.selectedId) onEntered?.();
    if (selectedId === 'email' && previous.selectedId !== 'email' && idValue === '') {
      void askForDeviceEmail(navigator).then((email) => {
        if (email === undefined) return;
        onEmailPicked?.(email);
        bloc.add(SecondIdVerificationEvent.changeValue(email));
      });
    }
    if (result === undefined || result === previous.failureOrSuccess) return;
    if (result.isErr()) return onFailure(result.error);
    legalLogData.secondIdType = selectedId;
    legalLogData.secondIdValue = idValue;
    onSuccess(result.value, next);
  });

  useOnTurnedBack(() => {
    onGoBack?.();
    legalLogData.secondIdType = undefined;
    legalLogData.secondIdValue = undefined;
  });
}
