import { asText, type KubStorageProvider } from 'kub_storage';
import { token } from 'sarvo_core';

const keys = { flow: 'X-Flow-Identification', stage: 'flowStage' } as const;

/** The application that the customer was in last: what is found on the device later is for that one. */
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

  /** Of the last identity card that was photographed, and the application that it was for. */
  insertFlowStage(flow: string, stage: string): Promise<void> {
    return this.#storage.insert(keys.stage, { flow, stage });
  }

  async getFlowStage(flow: string): Promise<string | undefined> {
    const last = await this.#storage.getMap(keys.stage);
    return last?.flow === flow ? String(last.stage) : undefined;
  }
}
export const WorkflowPhaseIdentificationStorageToken = token<WorkflowPhaseIdentificationStorage>(
  'WorkflowPhaseIdentificationStorage',
);
