import type { IWorkflowV2Repository, WorkflowPhaseIdentificationStorage } from 'sarvo_dynamic_forms/workflow';
import type { GlobalTrackingProperties } from 'sarvo_shared_core';

interface Services {
  readonly properties: GlobalTrackingProperties;
  readonly workflows: Pick<IWorkflowV2Repository, 'getFlowData'>;
  readonly identification: Pick<WorkflowPhaseIdentificationStorage, 'getFlowIdentification'>;
}

/** Has every analytics event say which application the customer is in. */
export class JourneyTracking {
  readonly #services: Services;
  #isOver = false;

  constructor(services: Services) {
    this.#services = services;
  }

  begin(journeyType: string | undefined): void {
    const { properties } = this.#services;
    if (journeyType === undefined) return;
    properties.journeyType = journeyType;
    if (journeyType.toLowerCase() === 'jl') properties.loanType = 'CEL';
  }

  /** Adds what the back-end has chosen for the customer. */
  async describe(formType: string): Promise<void> {
    const { properties, workflows, identification } = this.#services;
    const flows = await workflows.getFlowData(formType);
    const current = await identification.getFlowIdentification();
    const flow = flows.unwrapOr([]).find(({ flowInstanceId }) => flowInstanceId === current);
    if (flow === undefined || this.#isOver) return;
    properties.loanType = flow.loanType ?? properties.loanType;
    properties.journeyType = flow.journeyType ?? properties.journeyType;
    properties.offerId = flow.selectedOfferId ?? properties.offerId;
    properties.contractNumber = flow.applicationCode ?? properties.contractNumber;
  }

  /** The steps are one screen to the navigator, and several to analytics. */
  setTrackPage(name: string | undefined): void {
    const { properties } = this.#services;
    if (name === undefined) return;
    properties.previousScreen = properties.currentScreen;
    properties.currentScreen = name;
  }

  end(): void {
    this.#isOver = true;
    const { properties } = this.#services;
    properties.loanType = undefined;
    properties.journeyType = 'TIRO';
  }
}
