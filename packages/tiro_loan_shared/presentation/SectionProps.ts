import type { DirectFlowData } from '../domain/DirectFlowData.ts';
import type { CompletedElement } from '../domain/elements/CompletedElement.ts';
import type { StepResult } from '../domain/StepResult.ts';

/** What the application's summary has to know of a part. Whether it is done stands in the element. */
export interface SectionProps {
  readonly element: CompletedElement;
  readonly title: string;
  /** Opens the step's screen. `flow`: the customer is led there, and did not choose it. */
  readonly onOpen: (flow?: DirectFlowData) => Promise<StepResult | undefined>;
}
