import type { CompletedElement } from '../domain/elements/CompletedElement.ts';
import type { DirectFlowData } from './DirectFlow.ts';

/** What a step's screen closes with. Without anything, the customer went back. */
export type StepResult = 'saved' | 'movedOn';

/** What the application's summary has to know of a part. Whether it is done stands in the element. */
export interface SectionProps {
  readonly element: CompletedElement;
  readonly title: string;
  /** Opens the step's screen. `flow`: the customer is led there, and did not choose it. */
  readonly onOpen: (flow?: DirectFlowData) => Promise<StepResult | undefined>;
}
