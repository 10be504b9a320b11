import { changeOf } from 'dynamic_forms';
import { Cubit, copyWith, record } from 'sarvo_bloc';
import type { IWorkflowV2Repository, WorkflowFailure } from 'sarvo_dynamic_forms/workflow';
import type { CompletedElement } from '../domain/elements/CompletedElement.ts';
import { getErrors } from '../domain/getErrors.ts';
import type { LoanSharedFormManager } from './LoanSharedFormManager.ts';

export interface LoanStepState<V> {
  /** What the customer has entered. The form has it once it is saved. */
  readonly values: V;
  /** What the back-end refused, by property, until the customer changes it. */
  readonly errors: Readonly<Record<string, string>>;
  readonly isSaving: boolean;
  readonly isSaved: boolean;
  readonly isError: boolean;
  readonly isNetworkError: boolean;
}

interface Services {
  readonly forms: LoanSharedFormManager;
  readonly workflows: Pick<IWorkflowV2Repository, 'updateFlow'>;
}

const idle = { isSaving: false, isError: false, isNetworkError: false };

/** A step in which the customer completes one part of the application. */
export class LoanStepCubit<E extends CompletedElement, K extends keyof E & string> extends Cubit<
  LoanStepState<Pick<E, K>>
> {
  readonly #services: Services;
  readonly #element: E;
  readonly #names: readonly K[];

  /** `names`: the properties that the step edits. */
  constructor(services: Services, element: E, names: readonly K[]) {
    const values = valuesOf(element, names);
    super(record('LoanStepState', { values, errors: {}, isSaved: false, ...idle }));
    this.#services = services;
    this.#element = element;
    this.#names = names;
  }

  change(changes: Partial<Pick<E, K>>): void {
    const { values, errors } = this.state;
    const others = Object.entries(errors).filter(([name]) => !(name in changes));
    this.#change({ values: { ...values, ...changes }, errors: Object.fromEntries(others) });
  }

  async save(): Promise<void> {
    if (this.state.isSaving) return;
    const { forms, workflows } = this.#services;
    const { id = '' } = this.#element;
    const before = valuesOf(this.#element, this.#names);
    this.#change({ ...idle, isSaving: true });
    this.#write(this.state.values);
    const values = forms.getPropertiesForSave(true);
    const result = await workflows.updateFlow(forms.formType, forms.getFormId(), values, id);
    if (result.isErr()) {
      // Else the next save of another step would send what was refused here.
      this.#write(before);
      this.#onFailure(result.error);
      return;
    }
    forms.confirmSuccessUpdate();
    forms.changeValue(changeOf<CompletedElement, 'isCompleted'>(this.#element, 'isCompleted', true));
    this.#change({ ...idle, isSaved: true });
  }

  #onFailure(failure: WorkflowFailure): void {
    const isNetworkError = failure.case === 'networkIssue';
    const errors =
      failure.case === 'validationsError'
        ? getErrors(failure.validationErrorResponse, this.#element.id ?? '')
        : this.state.errors;
    this.#change({ ...idle, errors, isNetworkError, isError: !isNetworkError });
  }

  #write(values: Pick<E, K>): void {
    for (const name of this.#names)
      this.#services.forms.changeValue(changeOf<E, K>(this.#element, name, values[name]));
  }

  #change(changes: Partial<LoanStepState<Pick<E, K>>>): void {
    this.emit(copyWith(this.state, changes));
  }
}

const valuesOf = <E extends object, K extends keyof E>(element: E, names: readonly K[]) =>
  Object.fromEntries(names.map((name) => [name, element[name]])) as Pick<E, K>;
