import { asText, type KubStorageProvider } from 'kub_storage';
import { token } from 'sarvo_core';

const keys = {
  phase: 'X-Workflow-Phase-Identification',
  flow: 'X-Flow-Identification',
  stage: 'currentFlowStage',
} as const;

/** Where in which workflow the app is, as the back-end's last reply named it. */
export class WorkflowPhaseIdentificationStorage {
  readonly #storage: KubStorageProvider;

  constructor(storage: KubStorageProvider) {
    this.#storage = storage;
  }

  insertWorkflowPhaseIdentification(value: string | undefined): Promise<void> {
    return this.#storage.insert(keys.phase, value ?? null);
  }

  insertFlowIdentification(value: string | undefined): Promise<void> {
    return this.#storage.insert(keys.flow, value ?? null);
  }

  getWorkflowPhaseIdentification(): Promise<string | undefined> {
    return this.#read(keys.phase);
  }

  getFlowIdentification(): Promise<string | undefined> {
    return this.#read(keys.flow);
  }

  /** Of the last identity card that was photographed for an application. */
  insertFlowStage(value: string): Promise<void> {
    return this.#storage.insert(keys.stage, value);
  }

  getFlowStage(): Promise<string | undefined> {
    return this.#read(keys.stage);
  }

  removeFlowIdentification(): Promise<void> {
    return this.#storage.delete(keys.flow);
  }

  async #read(key: string): Promise<string | undefined> {
    return (await this.#storage.get(key, asText)) ?? undefined;
  }
}
export const WorkflowPhaseIdentificationStorageToken = token<WorkflowPhaseIdentificationStorage>(
  'WorkflowPhaseIdentificationStorage',
);
