import { Cubit, Poll } from 'sarvo_bloc';
import type { BankAnalysis } from '../domain/BankAnalysis.ts';
import type { accountCheckRepository } from '../infrastructure/accountCheckRepository.ts';

const period = 10_000;

interface BankAnalysisState {
  /** The back-end did not answer the last time. It is asked again all the same. */
  readonly isUnreachable: boolean;
  /** What has come of the wait. */
  readonly analysis: BankAnalysis | undefined;
}

/** Waits until another firm has looked at the statements of an account. */
export class BankAnalysisCubit extends Cubit<BankAnalysisState> {
  readonly #poll: Poll<Awaited<ReturnType<ReturnType<typeof accountCheckRepository>['getAnalysis']>>>;
  #isSentBack = false;

  constructor(
    { getAnalysis }: Pick<ReturnType<typeof accountCheckRepository>, 'getAnalysis'>,
    applicationCode: string,
  ) {
    super({ isUnreachable: false, analysis: undefined });
    this.#poll = new Poll(
      this,
      async () => getAnalysis(applicationCode),
      (reply) => {
        const analysis = reply.unwrapOr(undefined);
        const isWaiting = !analysis || this.#isUnderWay(analysis);
        this.emit({ isUnreachable: !analysis, analysis: isWaiting ? undefined : analysis });
        return isWaiting ? period : undefined;
      },
    );
  }

  /** `isSentBack`: the firm is done with the customer, even where the back-end has yet to hear of it. */
  wait(isSentBack: boolean): Promise<void> {
    this.#isSentBack = isSentBack;
    this.emit({ isUnreachable: false, analysis: undefined });
    return this.#poll.start();
  }

  ask(): Promise<void> {
    return this.#poll.ask();
  }

  #isUnderWay({ status }: BankAnalysis): boolean {
    return status === 'running' || (status === 'open' && this.#isSentBack);
  }
}
