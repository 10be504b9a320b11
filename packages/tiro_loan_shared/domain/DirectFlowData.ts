/** Where the customer is on the way through what is missing. */
export interface DirectFlowData {
  /** Counted from 1. */
  readonly step: number;
  readonly totalSteps: number;
}
