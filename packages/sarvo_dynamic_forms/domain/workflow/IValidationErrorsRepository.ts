import type { Observable } from 'rxjs';
import { token } from 'sarvo_core';
import type { WorkflowValidationErrorResponse } from './WorkflowValidationErrorResponse.ts';

/** What the back-end found wrong with the current form. */
export interface IValidationErrorsRepository {
  /** Now and at every change. */
  readonly stream: Observable<WorkflowValidationErrorResponse>;
  addToStream(response: WorkflowValidationErrorResponse): void;
  /** Takes back what was said about an element and its parts: their ids contain its id. */
  removeErrorsFromStream(elementId?: string): void;
  clearStream(): void;
}
export const IValidationErrorsRepository = token<IValidationErrorsRepository>('IValidationErrorsRepository');
