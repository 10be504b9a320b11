/*
 * Holds number and CVV for the card in front and takes them away again when the page, the app or
 * the card changes. reveal asks for a code first and hands its token to the cubit, whose state is
 * returned together with the two functions.
 */
import { useEffect } from 'react';
import { AppState } from 'react-native';
import { useBloc } from 'sarvo_bloc';
import { useEntry, useOwnBloc, useSarvoCore } from 'sarvo_core';
import { askForCode } from 'sarvo_otp';
import { useLifecycle } from 'sarvo_shared';
import { useSubscription } from 'sarvo_ui';
import { CardSecretsCubit } from '../../application/CardSecretsCubit.ts';
import type { CardFailure } from '../../domain/CardFailure.ts';
import type { CardSecrets } from '../../domain/CardSecrets.ts';
import { cardSecretsRepository } from '../../infrastructure/gateway/cardSecretsRepository.ts';
import { keepOutOfPictures } from '../../infrastructure/keepOutOfPictures';

export interface CardSecretsControl {
  readonly isLoading: boolean;
  readonly shown: CardSecrets | undefined;
  /** Asks for a one-time code. Gives why nothing could be shown. */
  readonly reveal: (pcid: string) => Promise<CardFailure | undefined>;
  readonly hide: () => void;
}

/** Number and CVV of the card in front. They go as soon as the customer looks at anything else. */
export function useCardSecrets(inFront: string | undefined): CardSecretsControl {
  const core = useSarvoCore();
  const { di, navigator } = core;
  const { entry, lease } = useEntry();
  const isInFront = () => navigator.stack.page === entry;
  const cubit = useOwnBloc(
    () =>
      new CardSecretsCubit({
        repository: cardSecretsRepository(di),
        // Lets the cubit check, at the moment it matters, that this page is in front and the app
        // active, since both can change while an answer is on its way.
        isSeen: () => isInFront() && AppState.currentState === 'active',
      }),
  );
  const hide = () => cubit.hide();
  useLifecycle({ onInactive: hide });
  useSubscription(navigator.stack.changes, () => {
    if (!isInFront()) hide();
  });
  // The cleanup runs when another card comes to the front and when the screen goes, so secrets
  // don't outlast their card.
  useEffect(() => () => cubit.hide(), [cubit, inFront]);

  const reveal = async (pcid: string) => {
    const proof = await askForCode(core, 'cardPanView');
    // The customer may give no code, or leave while being asked, which closes the cubit. Both end
    // without a failure.
    if (!proof || cubit.isClosed) return undefined;
    // Taken before the secrets are requested, so that it is in place by the time they appear.
    lease(keepOutOfPictures());
    return cubit.reveal(pcid, proof.signedToken);
  };
  return { ...useBloc(cubit), reveal, hide };
}
