import { createContext } from 'react';

/** Where the customer is on the way through what is missing. */
export interface DirectFlowData {
  /** Counted from 1. */
  readonly step: number;
  readonly totalSteps: number;
}

export interface DirectFlow extends DirectFlowData {
  processNextStep(isForward: boolean): void;
}

/** Nothing while the customer chooses what to do next. */
export const DirectFlowContext = createContext<DirectFlow | undefined>(undefined);
