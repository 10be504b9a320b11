import { Submission, useBloc } from 'sarvo_bloc';
import { useBackGuard, useOwnBloc, useSarvoCore } from 'sarvo_core';
import type { CodeProof } from 'sarvo_otp';
import { once } from 'sarvo_shared/once';
import { ProductChangesToken } from 'tiro_domain';
import { isAllowed } from '../../domain/CardInfo.ts';
import type { CardArguments } from '../../domain/screens.ts';
import { CardRepositoryToken } from '../../infrastructure/CardRepository.ts';
import { proveCustomer } from '../actions/proveCustomer.ts';

/** Orders a plastic card in the place of another, once. */
export function useCardOrder({ contractNumber, card: { pcid, isVirtualCard } }: CardArguments) {
  const core = useSarvoCore();
  const submission = useOwnBloc(() => {
    const repository = core.di.get(CardRepositoryToken);
    const order = once(core, 'card replacement', {
      send: (proof: CodeProof, cancelOriginalCard: boolean) =>
        repository.replaceCard({ contractNumber, pcid }, proof, {
          cancelOriginalCard,
          suppressFee: isVirtualCard,
        }),
      async ask() {
        const cards = await repository.getCards(contractNumber);
        const card = cards.unwrapOr([]).find((it) => it.pcid === pcid);
        // The customer could order it a moment ago.
        return card && !isAllowed(card, 'CardReplacement') ? 'done' : undefined;
      },
      parts: () => [pcid],
    });
    return new Submission(async (cancelsNow: boolean) => {
      const proof = await proveCustomer(core, 'cardReplacement');
      if (!proof) return undefined;
      const result = await order(proof, cancelsNow);
      if (!result?.isErr()) core.di.get(ProductChangesToken).underWay.next();
      if (result?.isOk() && isVirtualCard) void repository.changeIncentives(contractNumber);
      return result;
    });
  });
  const { isLoading } = useBloc(submission);
  // Whoever left now would not learn what came of it.
  useBackGuard(() => !isLoading);
  return { order: (cancelsNow: boolean) => submission.submit(cancelsNow), isLoading };
}
