import type { UserVerificationFailure, UserVerificationFailureType } from 'sarvo_auth';
import { useBlocListener } from 'sarvo_bloc';
import { useBackGuard, useSarvoCore } from 'sarvo_core';
import {
  type SecondIdVerificationBloc,
  SecondIdVerificationEvent,
  type SecondIdVerificationState,
} from '../../application/secondId/SecondIdVerificationBloc.ts';
import { RegistrationLegalLogData } from '../../domain/RegistrationLegalLogData.ts';
import { showAuthDialog } from '../dialogs/showAuthDialog.tsx';
import { askForDeviceEmail } from './askForDeviceEmail.tsx';

interface SecondIdSteps<T> {
  readonly onSuccess: (value: T, proven: SecondIdVerificationState<T>) => void;
  readonly onGoBack?: () => void;
  /** By which failure this journey tells that there were too many wrong answers. */
  readonly blockedBy: UserVerificationFailureType;
  /** For analytics: the customer is told that the value was wrong, and has read it. */
  readonly onRefused?: (step: 'told' | 'read') => void;
}

/** Leads on from a proven second identifier, and explains why one was refused. */
export function useSecondIdSteps<T>(
  bloc: SecondIdVerificationBloc<T>,
  { onSuccess, onGoBack, blockedBy, onRefused }: SecondIdSteps<T>,
): void {
  const core = useSarvoCore();
  const legalLogData = core.di.get(RegistrationLegalLogData);

  const explain = async ({ type }: UserVerificationFailure) => {
    if (type === 'insiderUserUsedForPublicAccount') return showAuthDialog(core, type);
    if (type === blockedBy) return showAuthDialog(core, 'blockedBySecondId');
    if (type === 'unexpected') return showAuthDialog(core, 'unexpectedError');
    onRefused?.('told');
    await showAuthDialog(core, 'invalidSecondId');
    onRefused?.('read');
  };

  useBlocListener(bloc, (previous, next) => {
    const { selectedId, idValue, failureOrSuccess: result } = next;
    if (selectedId === 'email' && previous.selectedId !== 'email') {
      void askForDeviceEmail(core.navigator).then((email) => {
        if (email) bloc.add(SecondIdVerificationEvent.changeValue(email));
      });
    }
    if (result === undefined || result === previous.failureOrSuccess) return;
    if (result.isErr()) return void explain(result.error);
    legalLogData.secondIdType = selectedId;
    legalLogData.secondIdValue = idValue;
    onSuccess(result.value, next);
  });

  useBackGuard(() => {
    onGoBack?.();
    legalLogData.secondIdType = undefined;
    legalLogData.secondIdValue = undefined;
    return true;
  });
}
