import { randomUuid } from 'kub_platform';
import { useRef, useState } from 'react';
import { Submission, useBloc } from 'sarvo_bloc';
import { useBackGuard, useEntry, useOwnBloc, useSarvoCore } from 'sarvo_core';
import { Screens } from 'tiro_domain';
import {
  IdentificationScreens,
  type SecondIdentifierCrossroadsScreenArguments,
} from '../../domain/identification/screens.ts';
import { AuthScreens } from '../../domain/screens.ts';
import { authenticationRepository } from '../../infrastructure/authenticationRepository.ts';
import { onContactUs } from '../../navigation/journeyEnds.ts';
import { showAuthDialog } from '../dialogs/showAuthDialog.tsx';
import { takeSelfie } from '../phone/proveBySelfie.ts';
import {
  type IdentificationOption,
  SecondIdentifierCrossroadsView,
} from './SecondIdentifierCrossroadsView.tsx';

/** For someone whom the back-end did not find by what they proved. */
export function SecondIdentifierCrossroadsScreen(screenArguments: SecondIdentifierCrossroadsScreenArguments) {
  const { secondIdType, value, allowedNextSteps, sessionId, prefilledInfo, onRetry } = screenArguments;
  const core = useSarvoCore();
  const { di, navigator } = core;
  const { entry, close } = useEntry();
  const options = [
    allowedNextSteps.retry && 'correctData',
    allowedNextSteps.identify && 'identify',
    allowedNextSteps.helpdesk && 'helpdesk',
  ].filter((option): option is IdentificationOption => option !== false);
  const [selected, select] = useState(options[0]);
  const identification = useOwnBloc(() => new Submission(() => identify()));
  const { isLoading } = useBloc(identification);
  useBackGuard(() => false);

  // Nobody has to photograph themselves and their card again for a lost connection.
  const unsent = useRef<readonly string[]>(undefined);
  const photograph = async (): Promise<readonly string[] | undefined> => {
    // The one that was not recognised is good enough beside the identity card.
    const selfie = secondIdType === 'selfie' && value ? value : await takeSelfie(navigator, sessionId);
    if (selfie === undefined) return undefined;
    const idCard = await navigator.pushTyped(Screens.IdCardScreen, {
      arguments: { flowInstanceId: randomUuid(), flowStage: 'REGISTRATION' },
    });
    return idCard && [selfie, idCard.uploadedImageId];
  };
  const identify = async (): Promise<void> => {
    const documentIds = unsent.current ?? (await photograph());
    if (documentIds === undefined) return;
    const posted = await authenticationRepository(di).authenticationIdentifyPost(documentIds, sessionId);
    unsent.current = posted.isErr() && posted.error.case === 'unexpected' ? documentIds : undefined;
    if (posted.isErr()) return void (await showAuthDialog(core, 'identificationNotSent'));
    void navigator.pushReplacementTyped(IdentificationScreens.IdentifyVerificationScreen, {
      arguments: { sessionId, username: prefilledInfo.username, initialWaitTime: posted.value ?? 1 },
      entry,
    });
  };
  const goOn: Record<IdentificationOption, () => void> = {
    correctData: () => {
      close();
      onRetry?.();
    },
    identify: () => void identification.submit(),
    helpdesk: () => onContactUs(core),
  };

  return (
    <SecondIdentifierCrossroadsView
      secondIdType={secondIdType}
      value={value}
      options={options}
      selected={selected}
      isLoading={isLoading}
      onSelected={select}
      onContinue={selected && goOn[selected]}
      onEscape={
        allowedNextSteps.escape
          ? () =>
              void navigator.pushTyped(AuthScreens.RegistrationSetPasswordScreen, {
                arguments: { sessionId },
              })
          : undefined
      }
    />
  );
}
