import { err, type Result } from 'neverthrow';
import { Submission, useBloc } from 'sarvo_bloc';
import { type SarvoCore, useOwnBloc, useSarvoCore } from 'sarvo_core';
import { Failure, ICurrentUserRepository } from 'sarvo_shared_core';
import { showToast } from 'sarvo_ui';
import { ProductChangesToken } from 'tiro_domain';
import { useTracking } from 'tiro_tracking';
import { type CardChange, changeCard } from '../../application/changeCard.ts';
import type { CardFailure } from '../../domain/CardFailure.ts';
import type { CardInfo } from '../../domain/CardInfo.ts';
import { CardsScreens } from '../../domain/screens.ts';
import { type CardKey, CardRepositoryToken } from '../../infrastructure/CardRepository.ts';
import { cardEvents } from '../../infrastructure/cardEvents.ts';
import { L10nTiroCards as texts } from '../../l10n/L10nTiroCards.ts';
import { proveCustomer } from '../actions/proveCustomer.ts';
import { showCardFailure } from '../actions/showCardFailure.ts';

const events = {
  block: ['creditCardManageCardViewBlockCardSuccess', 'creditCardManageCardViewBlockCardError'],
  unblock: ['creditCardManageCardViewUnblockCardSuccess', 'creditCardManageCardViewUnblockCardError'],
  turnOnEcommerce: ['creditCardManageCardViewEnableEcomSuccess', 'creditCardManageCardViewEnableEcomError'],
  turnOffEcommerce: [
    'creditCardManageCardViewDisableEcomSuccess',
    'creditCardManageCardViewDisableEcomError',
  ],
} as const satisfies Record<CardChange, unknown>;

/** Gives nothing where the customer enters no code. */
async function send(
  core: SarvoCore,
  key: CardKey,
  change: CardChange,
): Promise<Result<void, CardFailure> | undefined> {
  const repository = core.di.get(CardRepositoryToken);
  switch (change) {
    case 'block':
      return repository.blockCard(key);
    case 'unblock': {
      const proof = await proveCustomer(core, 'cardUnblock');
      return proof && repository.unblockCard(key, proof);
    }
    case 'turnOnEcommerce': {
      const proof = await proveCustomer(core, 'cardOnEcommerce');
      return proof && repository.turnOnEcommerce(key, proof);
    }
    case 'turnOffEcommerce': {
      const recipient = (await core.di.get(ICurrentUserRepository).getCurrentUser())?.phoneNumber;
      return recipient ? repository.turnOffEcommerce(key, recipient) : err(Failure('unexpected'));
    }
  }
}

/** Changes a card as its holder wishes, and tells what came of it. `onChanged` hears how the card is now. */
export function useCardChange(contractNumber: string, onChanged: (card: CardInfo) => void) {
  const core = useSarvoCore();
  const { di, navigator } = core;
  const { track } = useTracking(cardEvents, { cd_contract_number: contractNumber });
  const submission = useOwnBloc(
    () =>
      new Submission((card: CardInfo, change: CardChange) => {
        const getCards = () => di.get(CardRepositoryToken).getCards(contractNumber);
        return changeCard({ getCards, changes: di.get(ProductChangesToken) }, card, change, () =>
          send(core, { contractNumber, pcid: card.pcid }, change),
        );
      }),
  );

  const run = async (card: CardInfo, change: CardChange): Promise<void> => {
    const result = await submission.submit(card, change);
    if (!result) return;
    const [success, error] = events[change];
    if (result.isErr()) {
      track(error);
      await showCardFailure(navigator, result.error, change);
      return;
    }
    track(success);
    onChanged(result.value);
    if (change === 'block' || change === 'unblock') {
      showToast(change === 'block' ? texts.tiroCardsTempLock : texts.tiroCardsUnlocked);
    } else {
      void navigator.pushTyped(CardsScreens.ECommerceSuccessfullyResultScreen, {
        arguments: { isTurnedOff: change === 'turnOffEcommerce' },
      });
    }
  };
  return { run, isLoading: useBloc(submission).isLoading };
}
