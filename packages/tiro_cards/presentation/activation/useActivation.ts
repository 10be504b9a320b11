import { Submission, useBloc } from 'sarvo_bloc';
import { useEntry, useOwnBloc, useSarvoCore } from 'sarvo_core';
import { ProductChangesToken } from 'tiro_domain';
import { changeCard } from '../../application/changeCard.ts';
import { type CardArguments, CardsScreens } from '../../domain/screens.ts';
import { CardRepositoryToken } from '../../infrastructure/CardRepository.ts';
import { proveCustomer } from '../actions/proveCustomer.ts';
import { showCardFailure } from '../actions/showCardFailure.ts';

/** Asks for a one-time code, activates the card, and puts the page that tells so in the place of this one. */
export function useActivation({ contractNumber, card }: CardArguments, onFailed = () => {}) {
  const core = useSarvoCore();
  const { di, navigator } = core;
  const { entry } = useEntry();
  const submission = useOwnBloc(
    () =>
      new Submission(() => {
        const repository = di.get(CardRepositoryToken);
        const getCards = () => repository.getCards(contractNumber);
        return changeCard({ getCards, changes: di.get(ProductChangesToken) }, card, 'activate', async () => {
          const proof = await proveCustomer(core, 'cardActivation');
          return proof && repository.activateCard({ contractNumber, pcid: card.pcid }, proof);
        });
      }),
  );

  const activate = async () => {
    const result = await submission.submit();
    if (!result) return;
    if (result.isErr()) {
      onFailed();
      await showCardFailure(navigator, result.error, 'activate');
      return;
    }
    const { ActivationResultScreen, CardsVccActivationResultScreen } = CardsScreens;
    void navigator.pushReplacementTyped(
      card.isVirtualCard ? CardsVccActivationResultScreen : ActivationResultScreen,
      { entry, arguments: { contractNumber, card: result.value } },
    );
  };
  return { activate, isLoading: useBloc(submission).isLoading };
}
