import { type ElementClass, FormElement, getFormElementIterator } from 'dynamic_forms';
import type { Result } from 'neverthrow';
import { Subject } from 'rxjs';
import { StepForm } from 'sarvo_dynamic_forms/forms';
import {
  type FormFlowRequest,
  type StartWorkflowResponse,
  ValidationErrorsRepository,
  type Workflow,
  WorkflowFailure,
  type WorkflowPlace,
  type WorkflowResponseUpdate,
} from 'sarvo_dynamic_forms/workflow';
import { attempt } from 'sarvo_http';
import type { GlobalTrackingProperties, Logger } from 'sarvo_shared_core';
import { LoanSharedFormManager } from './LoanSharedFormManager.ts';

interface Services {
  readonly types: readonly ElementClass[];
  readonly logger: Logger;
  readonly trackingProperties: GlobalTrackingProperties;
}

/** What analytics call it. */
export type JourneyNames = Readonly<
  Record<'journeyType' | 'loanType' | 'offerId' | 'contractNumber', string | undefined>
>;

type Answer<T> = Promise<Result<T, WorkflowFailure>>;

/**
 * One application or signature under way: its form, where that stands in which workflow, and how it is saved.
 * The journey's screen makes it and hands it to the steps. Another one, above it or in another tab, has its own.
 */
export class LoanJourney {
  readonly forms: LoanSharedFormManager;
  readonly validationErrors = new ValidationErrorsRepository();
  /**
   * The workflow has left the step on the screen, which has to give way to the current one. True where the customer
   * can't know why, and what they sent from there was not taken.
   */
  readonly movedOn = new Subject<boolean>();
  /** Somebody without an account tried to go on. */
  readonly refused = new Subject<void>();
  /** The back-end has answered what was submitted, perhaps after the journey's screen has gone. */
  readonly answered = new Subject<void>();
  /** `journeyType`: the product, such as "ACL", which some rules depend on. */
  names: JourneyNames;
  readonly #logger: Logger;
  #workflow: Workflow | undefined;
  #step: StartWorkflowResponse | undefined;
  #place: WorkflowPlace = {};
  /** The last call may have arrived without an answer. */
  #isUnclear = false;

  constructor(services: Services, names: JourneyNames) {
    this.forms = new LoanSharedFormManager(services);
    this.names = names;
    this.#logger = services.logger;
  }

  /** None before it has begun. */
  get workflow(): Workflow | undefined {
    return this.#workflow;
  }

  /** Of the form on the screen. */
  get flowIdentification(): string | undefined {
    return this.#place.flowIdentification;
  }

  /** Starts a workflow, or takes it up where the customer left it. Gives the step to `show`. */
  run(workflow: Workflow, initData: Readonly<Record<string, string>>): Answer<StartWorkflowResponse> {
    this.#workflow = workflow;
    return this.#ask(() => workflow.runWorkflow(initData));
  }

  /** Submits the step on the screen. Gives the next one to `show`. */
  submit(onlyChangedValues: boolean): Answer<StartWorkflowResponse> {
    return this.#send(onlyChangedValues, (workflow, request) => workflow.continueWorkflow(request)).finally(
      () => this.answered.next(),
    );
  }

  /** Gives whether the step could be read; if not, the one before is still there. */
  show(step: StartWorkflowResponse): boolean {
    if (!this.forms.initWithContent(step.dynamicForm)) return false;
    this.#step = step;
    this.#place = step.place;
    return true;
  }

  /**
   * Saves what the customer changed and stays in the step. What was wrong with the part before is forgotten, and what
   * was wrong with the step itself: it may have been the part, and nothing else would take it back.
   */
  async save(part?: FormElement): Answer<WorkflowResponseUpdate> {
    const reply = await this.#send(
      true,
      (workflow, request) => workflow.updateFlow(request),
      (values, { place }) => {
        this.forms.confirmSuccessUpdate(values);
        this.#place = place;
      },
    );
    return reply.andTee(() => {
      if (part === undefined) return;
      for (const { id } of getFormElementIterator(FormElement, part))
        this.validationErrors.removeErrorsFromStream(id);
      this.validationErrors.removeErrorsOf(part.getFirstParentOfType(StepForm)?.child?.id);
    });
  }

  async #send<T>(
    onlyChangedValues: boolean,
    call: (workflow: Workflow, request: FormFlowRequest) => Answer<T>,
    onTaken?: (values: FormFlowRequest['values'], answer: T) => void,
  ): Answer<T> {
    const { forms } = this;
    const step = this.#step;
    /** A later step has nothing to do with it. */
    const isHere = () => step === this.#step;
    const wasUnclear = this.#isUnclear;
    const reply = await this.#ask(async () => {
      if (this.#workflow === undefined) throw new Error('The journey has yet to begin');
      const values = forms.getPropertiesForSave(onlyChangedValues);
      const written = values.map((it) => ({ ...it, value: it.value ?? '' }));
      const request = { place: this.#place, formId: forms.getFormId(), values: written };
      const answer = await call(this.#workflow, request);
      if (isHere()) {
        if (answer.isOk() && onTaken) onTaken(values, answer.value);
        // They may have been kept although the call failed or was refused, or its answer can't be shown.
        else forms.doubtValues(values);
      }
      return answer;
    });
    const reason = reply.isErr() ? reply.error.case : undefined;
    this.#isUnclear = reason === 'networkIssue' || reason === 'unexpected';
    if (reason === 'differentPhase') this.movedOn.next(!wasUnclear && !forms.isAwaiting);
    if (reason === 'anonymous') this.refused.next();
    return reply;
  }

  async #ask<T>(call: () => Answer<T>): Answer<T> {
    const unexpected = WorkflowFailure.unauthenticated();
    const message = 'Unexpected error in the journey of a loan';
    return (await attempt(call, { unexpected, logger: this.#logger, message })).andThen((it) => it);
  }
}
