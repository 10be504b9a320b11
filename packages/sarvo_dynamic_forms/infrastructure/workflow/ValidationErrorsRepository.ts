import { BehaviorSubject } from 'rxjs';
import type { IValidationErrorsRepository } from '../../domain/workflow/IValidationErrorsRepository.ts';
import type { WorkflowValidationErrorResponse } from '../../domain/workflow/WorkflowValidationErrorResponse.ts';

export class ValidationErrorsRepository implements IValidationErrorsRepository {
  readonly stream = new BehaviorSubject<WorkflowValidationErrorResponse>({});

  addToStream(response: WorkflowValidationErrorResponse): void {
    this.stream.next(response);
  }

  removeErrorsFromStream(elementId?: string): void {
    const { validationErrors } = this.stream.value;
    if (!validationErrors || elementId === undefined) return;
    this.stream.next({
      validationErrors: validationErrors.filter(({ componentId }) => !componentId?.includes(elementId)),
    });
  }

  clearStream(): void {
    this.stream.next({});
  }
}
