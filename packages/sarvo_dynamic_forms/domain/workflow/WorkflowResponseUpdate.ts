import type { JsonValue } from 'sarvo_http/json';
import type { WorkflowPlace } from './FormFlowRequest.ts';

/** What the back-end says to values that were saved without leaving the step. */
export interface WorkflowResponseUpdate {
  readonly succeeded?: boolean | undefined;
  /** Elements that changed with it: each is an object of its "id" and the new values by property name. */
  readonly formElements?: readonly JsonValue[] | undefined;
  readonly place: WorkflowPlace;
}
