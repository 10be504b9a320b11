import type { LoanSignatureStorage, WorkflowAddressStorage } from 'sarvo_dynamic_forms/workflow';
import { epochMilliseconds, now } from 'sarvo_shared_core';
import type { DeeplinkCoordsStorage } from 'tiro_config';
import type { LoanWizardArguments } from 'tiro_domain';

interface Stores {
  readonly addresses: WorkflowAddressStorage;
  readonly signature: LoanSignatureStorage;
  readonly coordinates: DeeplinkCoordsStorage;
}

const usualWait = 30;

/** What the device knows of the application besides its form. */
export class JourneyMemory {
  readonly #stores: Stores;

  constructor(stores: Stores) {
    this.#stores = stores;
  }

  /** Which workflow to run, and with what: as it was asked for, else as a developer chose. */
  async begin({ parameters, workflowPath }: LoanWizardArguments) {
    const { addresses, signature, coordinates } = this.#stores;
    await signature.setIsNewWorkflow(parameters?.ApplicationCode !== undefined);
    await this.forgetUsedDocuments();
    const formType = workflowPath || (await addresses.getFormTypeUnified());
    const initData = parameters ?? (await addresses.getInitData());
    return { formType, initData: { ...initData, ...(await coordinates.getCoords()) } };
  }

  /** Where the QR code was scanned: the back-end knows it now. */
  forgetStart(): Promise<void> {
    return this.#stores.coordinates.removeCoords();
  }

  async forgetUsedDocuments(): Promise<void> {
    const { addresses } = this.#stores;
    await addresses.saveLastUsedDocuments({});
    await addresses.setUsedPanCardUuid();
  }

  /** As the back-end says, else what is left of half a minute. */
  async secondsToRetry(given: number | undefined): Promise<number> {
    if (given !== undefined) return given;
    const { addresses } = this.#stores;
    const last = await addresses.getTimeOfLastRetry();
    const passed = last ? Math.floor((Date.now() - epochMilliseconds(last)) / 1000) : usualWait;
    if (passed >= 0 && passed < usualWait) return usualWait - passed;
    await addresses.saveTimeOfLastRetry(now());
    return usualWait;
  }
}
