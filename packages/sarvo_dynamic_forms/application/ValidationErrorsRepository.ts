import { BehaviorSubject } from 'rxjs';
import type { WorkflowValidationErrorResponse } from '../domain/workflow/WorkflowValidationErrorResponse.ts';

/** What the back-end found wrong with a journey's current form. */
export class ValidationErrorsRepository {
  /** Now and at every change. */
  readonly stream = new BehaviorSubject<WorkflowValidationErrorResponse>({});

  addToStream(response: WorkflowValidationErrorResponse): void {
    this.stream.next(response);
  }

  /** Takes back what was said about an element and its parts: their ids contain its id. */
  removeErrorsFromStream(elementId?: string): void {
    if (elementId !== undefined) this.#remove((componentId) => componentId.includes(elementId));
  }

  /** Takes back what was said about an element itself. */
  removeErrorsOf(elementId?: string): void {
    this.#remove((componentId) => componentId === elementId);
  }

  clearStream(): void {
    this.stream.next({});
  }

  #remove(isMeant: (componentId: string) => boolean): void {
    const { validationErrors } = this.stream.value;
    if (!validationErrors) return;
    this.stream.next({
      validationErrors: validationErrors.filter(({ componentId = '' }) => !isMeant(componentId)),
    });
  }
}
