import type { ElementClass } from 'dynamic_forms';
import { token } from 'sarvo_core';
import type { GlobalTrackingProperties, Logger } from 'sarvo_shared_core';
import { type JourneyNames, LoanJourney } from './LoanJourney.ts';

interface Services {
  readonly logger: Logger;
  readonly trackingProperties: GlobalTrackingProperties;
}

export const noNames: JourneyNames = {
  journeyType: 'TIRO',
  loanType: undefined,
  offerId: undefined,
  contractNumber: undefined,
};

/** Has every analytics event tell which journey the customer is in: of those that are open, the last one. */
export class OpenJourneys {
  readonly #services: Services;
  #open: readonly LoanJourney[] = [];

  constructor(services: Services) {
    this.#services = services;
  }

  /** To be closed with its screen. `types`: what its forms can consist of. */
  open(types: readonly ElementClass[]): LoanJourney {
    const { journeyType, loanType, offerId, contractNumber } = this.#services.trackingProperties;
    // Who leads to a journey may have named it already.
    const names = this.#open.length > 0 ? noNames : { journeyType, loanType, offerId, contractNumber };
    const journey = new LoanJourney({ ...this.#services, types }, names);
    this.#open = [...this.#open, journey];
    this.#tell();
    return journey;
  }

  isOnly(journey: LoanJourney): boolean {
    return this.#open.every((it) => it === journey);
  }

  name(journey: LoanJourney, names: Partial<JourneyNames>): void {
    journey.names = { ...journey.names, ...names };
    this.#tell();
  }

  close(journey: LoanJourney): void {
    this.#open = this.#open.filter((it) => it !== journey);
    this.#tell();
  }

  #tell(): void {
    Object.assign(this.#services.trackingProperties, this.#open.at(-1)?.names ?? noNames);
  }
}
export const OpenJourneysToken = token<OpenJourneys>('OpenJourneys');
