import type { IWorkflowV2Repository } from 'sarvo_dynamic_forms/workflow';
import type { GlobalTrackingProperties } from 'sarvo_shared_core';
import type { LoanJourney, OpenJourneys } from 'tiro_loan_shared/forms';
import { namesOfProduct } from './loanTracking.ts';

interface Services {
  readonly journey: LoanJourney;
  readonly journeys: Pick<OpenJourneys, 'name'>;
  readonly properties: GlobalTrackingProperties;
  readonly workflows: Pick<IWorkflowV2Repository, 'getFlowData'>;
}

/** Has every analytics event say which application the customer is in. */
export class JourneyTracking {
  readonly #services: Services;

  constructor(services: Services) {
    this.#services = services;
  }

  begin(journeyType: string | undefined): void {
    const { journey, journeys } = this.#services;
    if (journeyType !== undefined) journeys.name(journey, namesOfProduct(journeyType));
  }

  /** Adds what the back-end has chosen for the customer. `flowId`: of the application that has just begun. */
  async describe(formType: string, flowId: string | undefined): Promise<void> {
    const { journey, journeys, workflows } = this.#services;
    const flows = (await workflows.getFlowData(formType)).unwrapOr([]);
    const flow = flows.find(({ flowInstanceId }) => flowInstanceId === flowId);
    if (flow === undefined) return;
    const { names } = journey;
    journeys.name(journey, {
      loanType: flow.loanType ?? names.loanType,
      journeyType: flow.journeyType ?? names.journeyType,
      offerId: flow.selectedOfferId ?? names.offerId,
      contractNumber: flow.applicationCode ?? names.contractNumber,
    });
  }

  /** The steps are one screen to the navigator, and several to analytics. */
  setTrackPage(name: string | undefined): void {
    const { properties } = this.#services;
    if (name === undefined) return;
    properties.previousScreen = properties.currentScreen;
    properties.currentScreen = name;
  }
}
