import { asText, type KubStorageProvider } from 'kub_storage';
import { token } from 'sarvo_core';

const keys = { flow: 'X-Flow-Identification', stage: 'currentFlowStage' } as const;

/** Which application the customer was in last. Whoever looks at the device later says it is for that one. */
export class WorkflowPhaseIdentificationStorage {
  readonly #storage: KubStorageProvider;

  constructor(storage: KubStorageProvider) {
    this.#storage = storage;
  }

  insertFlowIdentification(value: string | undefined): Promise<void> {
    return this.#storage.insert(keys.flow, value ?? null);
  }

  async getFlowIdentification(): Promise<string | undefined> {
    return (await this.#storage.get(keys.flow, asText)) ?? undefined;
  }

  /** Of the last identity card that was photographed for it. */
  insertFlowStage(value: string): Promise<void> {
    return this.#storage.insert(keys.stage, value);
  }

  async getFlowStage(): Promise<string | undefined> {
    return (await this.#storage.get(keys.stage, asText)) ?? undefined;
  }
}
export const WorkflowPhaseIdentificationStorageToken = token<WorkflowPhaseIdentificationStorage>(
  'WorkflowPhaseIdentificationStorage',
);
