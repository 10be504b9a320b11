/*
 * Holds the X-Test settings while a tester edits them. Stored values are read into the state once,
 * changes touch only that state, and a submit writes all five settings back through the same
 * header repository.
 */
import { Cubit, record } from 'sarvo_bloc';
import type { CustomHeaderRepository } from 'tiro_api';

interface XTestScenarioState {
  readonly isLoading: boolean;
  /** What the header says. */
  readonly xTestScenarioHeaderValue: string;
  /**
   * Never true together with the flag below once changed through the two setters.
   */
  readonly onlyLoanJourney: boolean;
  readonly onlyUlo: boolean;
  readonly isXTestEnabledInTransactionHistory: boolean;
  readonly isRetentionTransaction: boolean;
}

/** Which calls ask the back-end for prepared test data, as a tester changes it. Nothing counts until it is saved. */
export class XTestScenarioCubit extends Cubit<XTestScenarioState> {
  readonly #headers: CustomHeaderRepository;

  constructor(headers: CustomHeaderRepository) {
    super(
      record('XTestScenarioState', {
        isLoading: true,
        xTestScenarioHeaderValue: '',
        onlyLoanJourney: false,
        onlyUlo: false,
        isXTestEnabledInTransactionHistory: false,
        isRetentionTransaction: false,
      }),
    );
    this.#headers = headers;
  }

  /**
   * The values are read one after another and land in the state together. A setting that was never
   * stored becomes an empty text or false.
   */
  initialize(): Promise<void> {
    return this.during('isLoading', async () => ({
      xTestScenarioHeaderValue: (await this.#headers.getXTestScenarioHeader()) ?? '',
      onlyLoanJourney: (await this.#headers.getXTestScenarioOnlyLo()) ?? false,
      onlyUlo: (await this.#headers.getXTestScenarioOnlyUlo()) ?? false,
      isXTestEnabledInTransactionHistory: (await this.#headers.isXTestEnabledInTransactionHistory()) ?? false,
      isRetentionTransaction: (await this.#headers.getXTestScenarioRetentionTransaction()) ?? false,
    }));
  }

  /**
   * Loading is left out of the type, since only the initial read governs it. The two loan flags
   * have their own setters, which keep them exclusive.
   */
  change(changes: Partial<Omit<XTestScenarioState, 'isLoading'>>): void {
    this.patch(changes);
  }

  /** Only one of the two loan journeys can be chosen. */
  setOnlyLoanJourney(onlyLoanJourney: boolean): void {
    this.patch({ onlyLoanJourney, onlyUlo: false });
  }

  /**
   * With the loan journey ticked, passing true leaves only this one ticked; passing false leaves
   * neither.
   */
  setOnlyUlo(onlyUlo: boolean): void {
    this.patch({ onlyUlo, onlyLoanJourney: false });
  }

  async submit(): Promise<void> {
    // Taken once before the first wait, so a change made during saving doesn't mix into it.
    const { state } = this;
    // Each write waits for the one before, and a failing one rejects the submit and skips the
    // rest.
    await this.#headers.saveXTestScenarioUrlForLoan(state.onlyLoanJourney, state.onlyUlo);
    await this.#headers.saveXTestScenarioHeader(state.xTestScenarioHeaderValue);
    await this.#headers.saveTransactionHistoryUrl(state.isXTestEnabledInTransactionHistory);
    await this.#headers.setXTestScenarioRetentionTransaction(state.isRetentionTransaction);
  }
}
