import { asText, type KubStorageProvider, type StoredMap } from 'kub_storage';
import { token } from 'sarvo_core';
import { type DateTime, parseDateTime, toIsoText } from 'sarvo_shared_core';

// As earlier versions of the app wrote them.
const keys = {
  formType: 'worflowFormType',
  baseUrl: 'workflowBaseUrl',
  initData: 'initData',
  lastRetry: 'last_retry',
} as const;

const defaultFormType = 'loan-unified';

/** Which workflow the app runs, where and with what, and when it was last in vain. */
export class WorkflowAddressStorage {
  readonly #storage: KubStorageProvider;

  constructor(storage: KubStorageProvider) {
    this.#storage = storage;
  }

  saveFormType(formType: string): Promise<void> {
    return this.#storage.insert(keys.formType, formType);
  }

  getFormType(): Promise<string> {
    return this.#text(keys.formType);
  }

  /** The loan application's unless another was chosen. */
  async getFormTypeUnified(): Promise<string> {
    return (await this.getFormType()) || defaultFormType;
  }

  saveBaseUrl(url: string): Promise<void> {
    return this.#storage.insert(keys.baseUrl, url);
  }

  getBaseUrl(): Promise<string> {
    return this.#text(keys.baseUrl);
  }

  saveInitData(initData: StoredMap): Promise<void> {
    return this.#storage.insert(keys.initData, JSON.stringify(initData));
  }

  async getInitData(): Promise<Readonly<Record<string, string>>> {
    const entries = Object.entries(readObject(await this.#text(keys.initData)));
    return Object.fromEntries(entries.map(([key, value]) => [key, textOf(value)]));
  }

  saveTimeOfLastRetry(time: DateTime): Promise<void> {
    return this.#storage.insert(keys.lastRetry, toIsoText(time));
  }

  async getTimeOfLastRetry(): Promise<DateTime | undefined> {
    const time = await this.#storage.get(keys.lastRetry, (stored) => parseDateTime(asText(stored)));
    return time ?? undefined;
  }

  async #text(key: string): Promise<string> {
    return (await this.#storage.get(key, asText)) ?? '';
  }
}
export const WorkflowAddressStorageToken = token<WorkflowAddressStorage>('WorkflowAddressStorage');

function readObject(json: string): object {
  try {
    const value: unknown = JSON.parse(json);
    return typeof value === 'object' && value !== null && !Array.isArray(value) ? value : {};
  } catch {
    return {};
  }
}

const textOf = (value: unknown) => (typeof value === 'object' ? JSON.stringify(value) : String(value));
