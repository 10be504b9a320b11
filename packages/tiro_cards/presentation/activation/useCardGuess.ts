/*
 * Asks on opening whether this card may still be guessed, and sends later guesses through a
 * Submission to the same CardGuesses, under the same contract and pcid. Both ways end in leave,
 * which puts limitScreen in the place of this page.
 */
import type { Result } from 'neverthrow';
import { Submission, useBloc } from 'sarvo_bloc';
import { type ScreenType, useEntry, useOnOpened, useOwnBloc, useSarvoCore } from 'sarvo_core';
import { CardGuessesToken } from '../../application/CardGuesses.ts';
import type { CardFailure } from '../../domain/CardFailure.ts';
import type { CardArguments } from '../../domain/screens.ts';

/** Judges what the customer has typed off a card. Who may not guess any more gets to `limitScreen`. */
export function useCardGuess(
  { contractNumber, card }: CardArguments,
  limitScreen: ScreenType<undefined, void>,
) {
  const { di, navigator } = useSarvoCore();
  const { entry } = useEntry();
  const guesses = di.get(CardGuessesToken);
  const key = { contractNumber, pcid: card.pcid };
  const submission = useOwnBloc(
    () =>
      new Submission((isRight: () => Promise<Result<boolean, CardFailure>>) => guesses.guess(key, isRight)),
  );
  const leave = () => void navigator.pushReplacementTyped(limitScreen, { entry });
  useOnOpened(async (isThere) => {
    // isThere is asked after the wait, since the customer may have gone in the meantime and leave
    // would then navigate from a page no longer open.
    if (!(await guesses.mayGuess(key)) && isThere()) leave();
  });

  const guess = async (isRight: () => Promise<Result<boolean, CardFailure>>) => {
    const result = await submission.submit(isRight);
    if (result?.isOk() && result.value === 'exhausted') leave();
    return result;
  };
  return { guess, isLoading: useBloc(submission).isLoading };
}
