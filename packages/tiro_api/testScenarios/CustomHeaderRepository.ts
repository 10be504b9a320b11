/*
 * Stores which test data testers chose, as flags and as parts of the paths that it applies to. The
 * save methods write flags and paths together, so that whoever builds a request can match its path
 * without knowing the lists below. A list is kept as one text joined by commas, which #getPaths
 * splits again. Nothing is held in memory here: each getter asks the storage.
 */
import { asBoolean, asText, type KubStorageProvider } from 'kub_storage';
import { token } from 'sarvo_core';

const keys = {
  scenario: 'xTestScenario',
  loanPaths: 'xTestScenarioUrl',
  // Two keys, told apart by the case of their last letter.
  onlyLo: 'xTestScenarioOnlyULo',
  onlyUlo: 'xTestScenarioOnlyUlo',
  retention: 'xTestScenarioRetentionTransaction',
  retentionPaths: 'xTestScenarioRetentionTransactionUrl',
  history: 'xTestTransactionHistoryToggle',
  historyPath: 'xTestTransactionHistoryUrl',
} as const;

/**
 * No part in these lists may hold a comma, as that is what separates them in storage.
 */
const loanPaths = ['/multiworkflow/LoanWorkFlow/'];
const unifiedLoanPaths = ['/v2/multiworkflow/loan-unified/', '/banner/dashboard'];
const retentionPaths = ['/ebills', '/v2/ebills', '/ph-eloads', '/ph-wt', '/ph-qr', '/ph-payment', '/vn-qr'];

/** Which calls ask the back-end for prepared test data. Chosen by testers, forgotten at sign-out. */
export class CustomHeaderRepository {
  readonly #storage: KubStorageProvider;

  constructor(storage: KubStorageProvider) {
    this.#storage = storage;
  }

  async saveXTestScenarioHeader(value: string): Promise<void> {
    await this.#storage.insert(keys.scenario, value);
  }

  async saveXTestScenarioUrlForLoan(onlyLo: boolean, onlyUlo: boolean): Promise<void> {
    await this.#storage.insert(keys.onlyLo, onlyLo);
    await this.#storage.insert(keys.onlyUlo, onlyUlo);
    // Loan paths win when both are true: (true, true) stores "/multiworkflow/LoanWorkFlow/" alone,
    // (false, true) the two unified parts, and (false, false) an empty text.
    const paths = onlyLo ? loanPaths : onlyUlo ? unifiedLoanPaths : [];
    await this.#storage.insert(keys.loanPaths, paths.join(','));
  }

  async setXTestScenarioRetentionTransaction(isOn: boolean): Promise<void> {
    await this.#storage.insert(keys.retention, isOn);
    if (isOn) await this.#storage.insert(keys.retentionPaths, retentionPaths.join(','));
    else await this.#storage.delete(keys.retentionPaths);
  }

  async saveTransactionHistoryUrl(isOn: boolean): Promise<void> {
    await this.#storage.insert(keys.history, isOn);
    // Switched off, the path is an empty text, which testHeaders takes for no path at all.
    await this.#storage.insert(keys.historyPath, isOn ? '/transaction-history' : '');
  }

  getXTestScenarioHeader = () => this.#storage.get(keys.scenario, asText);
  /** Parts of paths. */
  getXTestScenarioUrlForLoan = () => this.#getPaths(keys.loanPaths);
  getXTestScenarioOnlyLo = () => this.#storage.get(keys.onlyLo, asBoolean);
  getXTestScenarioOnlyUlo = () => this.#storage.get(keys.onlyUlo, asBoolean);
  getXTestScenarioRetentionTransaction = () => this.#storage.get(keys.retention, asBoolean);
  getXTestScenarioUrlForRetentionTransaction = () => this.#getPaths(keys.retentionPaths);
  isXTestEnabledInTransactionHistory = () => this.#storage.get(keys.history, asBoolean);
  getTransactionHistoryUrl = () => this.#storage.get(keys.historyPath, asText);

  async #getPaths(key: string): Promise<readonly string[]> {
    const text = await this.#storage.get(key, asText);
    // An empty text must not be split: ''.split(',') gives [''], and since every path includes '',
    // every request would match.
    return text ? text.split(',') : [];
  }
}
export const CustomHeaderRepositoryToken = token<CustomHeaderRepository>('CustomHeaderRepository');
