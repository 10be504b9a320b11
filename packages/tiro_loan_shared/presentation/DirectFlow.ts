import { createContext } from 'react';
import type { DirectFlowData } from '../domain/DirectFlowData.ts';

export interface DirectFlow extends DirectFlowData {
  processNextStep(isForward: boolean): void;
}

/** Nothing while the customer chooses what to do next. */
export const DirectFlowContext = createContext<DirectFlow | undefined>(undefined);
