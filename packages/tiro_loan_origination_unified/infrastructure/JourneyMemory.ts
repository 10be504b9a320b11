import { keepIfPossible } from 'kub_storage';
import type {
  WorkflowAddressStorage,
  WorkflowPhaseIdentificationStorage,
} from 'sarvo_dynamic_forms/workflow';
import { epochMilliseconds, type Logger, now } from 'sarvo_shared_core';
import type { LoanWizardArguments } from 'tiro_domain';
import type { DeeplinkCoordsStorage } from './DeeplinkCoordsStorage.ts';

interface Services {
  readonly addresses: WorkflowAddressStorage;
  readonly identification: Pick<WorkflowPhaseIdentificationStorage, 'insertFlowIdentification'>;
  readonly coordinates: Pick<DeeplinkCoordsStorage, 'getCoords' | 'removeCoords'>;
  readonly logger: Logger;
}

const usualWait = 30;

/** What the device knows of the application besides its form. */
export class JourneyMemory {
  readonly #services: Services;

  constructor(services: Services) {
    this.#services = services;
  }

  /** Which workflow to run, and with what: as it was asked for, else as a developer chose. */
  async begin({ parameters, workflowPath }: LoanWizardArguments) {
    const { addresses, coordinates } = this.#services;
    const formType = workflowPath || (await addresses.getFormTypeUnified());
    const initData = parameters ?? (await addresses.getInitData());
    return { formType, initData: { ...initData, ...(await coordinates.getCoords()) } };
  }

  /** Where the QR code was scanned: the back-end knows it now. */
  forgetStart(): Promise<void> {
    const { coordinates, logger } = this.#services;
    return keepIfPossible(logger, () => coordinates.removeCoords());
  }

  /** For what is asked about the application later. */
  keepFlow(flowIdentification: string | undefined): Promise<void> {
    const { identification, logger } = this.#services;
    return keepIfPossible(logger, () => identification.insertFlowIdentification(flowIdentification));
  }

  /** As the back-end says, else what is left of half a minute. */
  async secondsToRetry(given: number | undefined): Promise<number> {
    if (given !== undefined) return given;
    const { addresses, logger } = this.#services;
    const last = await addresses.getTimeOfLastRetry();
    const passed = last ? Math.floor((Date.now() - epochMilliseconds(last)) / 1000) : usualWait;
    if (passed >= 0 && passed < usualWait) return usualWait - passed;
    await keepIfPossible(logger, () => addresses.saveTimeOfLastRetry(now()));
    return usualWait;
  }
}
