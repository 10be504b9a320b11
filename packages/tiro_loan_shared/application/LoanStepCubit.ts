import { changeOf, type ValueChange } from 'dynamic_forms';
import { Cubit, record } from 'sarvo_bloc';
import type { WorkflowFailure } from 'sarvo_dynamic_forms/workflow';
import { tidy } from 'sarvo_shared_core';
import type { CompletedElement } from '../domain/elements/CompletedElement.ts';
import { firstErrorOf, getErrors, idsInside } from '../domain/getErrors.ts';
import type { StepRules } from '../domain/StepRules.ts';
import type { LoanJourney } from './LoanJourney.ts';

export interface LoanStepState<V> {
  /** What the customer has entered. The form has it once it is saved. */
  readonly values: V;
  /** What the back-end refused, by property, until the customer changes it. */
  readonly errors: Readonly<Record<string, string>>;
  /** The customer has to change something before the step can be saved. */
  readonly isRefused: boolean;
  readonly isSaving: boolean;
  readonly isSaved: boolean;
  readonly isError: boolean;
  /** The back-end's own words for what no field tells, if it gave any. */
  readonly message: string | undefined;
  readonly isNetworkError: boolean;
}

const idle = { isSaving: false, isError: false, message: undefined, isNetworkError: false };

/** A step in which the customer completes one part of the application. */
export class LoanStepCubit<E extends CompletedElement, V extends object> extends Cubit<LoanStepState<V>> {
  readonly #journey: LoanJourney;
  readonly #element: E;
  readonly #rules: StepRules<E, V>;

  /** `refused`: what the back-end refused before. */
  constructor(
    journey: LoanJourney,
    element: E,
    rules: StepRules<E, V>,
    refused: LoanStepState<V>['errors'] = {},
  ) {
    const values = rules.read(element);
    const errors = byAnswer(refused, rules);
    super(record('LoanStepState', { values, errors, isRefused: false, isSaved: false, ...idle }));
    this.#journey = journey;
    this.#element = element;
    this.#rules = rules;
    // What can't be mended here may be all right by now: it is said, and holds nobody back.
    const mendable = Object.keys(errors).filter((name) => this.hasField(name));
    this.patch({ isRefused: this.#holdBack(mendable, values) });
  }

  /** What the form would get. A field that was emptied is the same as one that never had anything. */
  get entered(): readonly unknown[] {
    const changes = this.#rules.write(this.#element, this.state.values).map(tidied);
    return changes.map(({ value }) => (value === '' ? undefined : value));
  }

  /** Whether the customer can do something about it in this step. */
  hasField(name: string): boolean {
    const { values } = this.state;
    return this.#entries(values).has(name) && this.#rules.hasField?.(name, values, this.#element) !== false;
  }

  /** Errors that belong to nothing in the step go with any change, or they would stay for good. */
  change(changes: Partial<V>): void {
    const { errors } = this.state;
    const values = { ...this.state.values, ...changes };
    const [before, after] = [this.#entries(this.state.values), this.#entries(values)];
    const isSame = (name: string) => !(name in changes) && before.get(name) === after.get(name);
    const others = Object.entries(errors).filter(([name]) => this.hasField(name) && isSame(name));
    this.patch({
      values,
      errors: Object.fromEntries(others),
      isRefused: this.#holdBack(others, values),
    });
  }

  async save(): Promise<void> {
    if (this.state.isSaving) return;
    this.patch({ ...idle, isSaving: true });
    await this.#journey.forms.savesInTurn(() => this.#save());
  }

  async #save(): Promise<void> {
    const entered = this.#rules.write(this.#element, this.state.values).map(tidied);
    const before = entered.map((change) => this.#valueBefore(change));
    this.#write(entered);
    const result = await this.#journey.save(this.#element);
    if (result.isErr()) {
      // Else the next save of another step would send what was refused here.
      this.#write(before);
      this.#onFailure(result.error);
      return;
    }
    this.#journey.forms.changeValue(
      changeOf<CompletedElement, 'isCompleted'>(this.#element, 'isCompleted', true),
    );
    this.patch({ ...idle, isSaved: true });
  }

  #onFailure(failure: WorkflowFailure): void {
    if (failure.case !== 'validationsError') {
      const isNetworkError = failure.case === 'networkIssue';
      this.patch({ ...idle, isNetworkError, isError: !isNetworkError });
      return;
    }
    const { id = '' } = this.#element;
    const { validationErrorResponse: refusal } = failure;
    const errors = byAnswer(getErrors(refusal, id, idsInside(this.#element)), this.#rules);
    // Where a field says what is wrong with it, a general message would only cover it.
    const isTold = Object.keys(errors).some((name) => this.hasField(name));
    // What was refused elsewhere can't be changed here, and may be mended by now.
    const isRefused =
      this.#rules.refusal !== 'repeatable' && this.#holdBack(Object.keys(errors), this.state.values);
    this.patch({ ...idle, errors, isRefused, isError: !isTold, message: firstErrorOf(refusal) });
  }

  #holdBack(errors: readonly unknown[], values: V): boolean {
    return errors.length > 0 && !this.#rules.isBeyondRefusal?.(values);
  }

  /** What the form would get, by the names that errors have. */
  #entries(values: V): ReadonlyMap<string, unknown> {
    const { id } = this.#element;
    return new Map(
      this.#rules
        .write(this.#element, values)
        .map(({ elementId, propertyName: name = '', value }) => [
          elementId === id ? name : `${elementId}.${name}`,
          value,
        ]),
    );
  }

  #valueBefore({ elementId, propertyName }: ValueChange): ValueChange {
    const element = this.#journey.forms.formElementMap.get(elementId);
    return { elementId, propertyName, value: element?.getProperty(propertyName).value };
  }

  #write(changes: readonly ValueChange[]): void {
    for (const change of changes) this.#journey.forms.changeValue(change);
  }
}

const byAnswer = (
  errors: LoanStepState<unknown>['errors'],
  { answers = {} }: Pick<StepRules<CompletedElement, object>, 'answers'>,
) => Object.fromEntries(Object.entries(errors).map(([name, text]) => [answers[name] ?? name, text]));

const tidied = ({ value, ...place }: ValueChange): ValueChange => ({
  ...place,
  value: typeof value === 'string' ? tidy(value) : value,
});
