import type { Result } from 'neverthrow';
import { interval, Subscription, take } from 'rxjs';
import { Bloc, copyWith, type Handlers } from 'sarvo_bloc';
import { token } from 'sarvo_core';
import {
  type IPhaseCheckerRepository,
  type ISignatureWorkflowV3Repository,
  type IValidationErrorsRepository,
  type IWorkflowV2Repository,
  type StartWorkflowResponse,
  WorkflowFailure,
} from 'sarvo_dynamic_forms/workflow';
import { attempt } from 'sarvo_http';
import type { IPushMessages, PushMessage } from 'sarvo_shared';
import type { IFeatureFlagRepository, Logger } from 'sarvo_shared_core';
import type { LoanWizardArguments } from 'tiro_domain';
import { type LoanSharedFormManager, signatureNews } from 'tiro_loan_shared/forms';
import type { JourneyMemory } from '../infrastructure/JourneyMemory.ts';
import type { JourneyReports } from '../infrastructure/JourneyReports.ts';
import type { JourneyTracking } from '../infrastructure/JourneyTracking.ts';
import {
  initialLoanOriginationUnifiedState,
  LoanOriginationUnifiedEvent,
  type LoanOriginationUnifiedState,
} from './LoanOriginationUnifiedState.ts';

interface Services {
  readonly forms: LoanSharedFormManager;
  readonly workflows: Pick<IWorkflowV2Repository, 'runWorkflow' | 'continueWorkflow'>;
  readonly phases: IPhaseCheckerRepository;
  readonly validationErrors: Pick<IValidationErrorsRepository, 'addToStream' | 'clearStream'>;
  readonly memory: JourneyMemory;
  readonly reports: JourneyReports;
  readonly tracking: JourneyTracking;
  readonly pushMessages: Pick<IPushMessages, 'received'>;
  readonly signing: Pick<ISignatureWorkflowV3Repository, 'isNotificationBlocked'>;
  readonly flags: Pick<IFeatureFlagRepository, 'isEnabledCached'>;
  readonly logger: Logger;
}

const untroubled = {
  isError: false,
  isNetworkError: false,
  isInitFailed: false,
  refusal: undefined,
  secondsToRetry: 0,
};
const settled = { isInitLoading: false, stayLoaded: false, isDeeplink: false };

/** Leads the customer through the application, form by form, as the back-end decides. */
export class LoanOriginationUnifiedBloc extends Bloc<
  LoanOriginationUnifiedEvent,
  LoanOriginationUnifiedState
> {
  readonly #services: Services;
  readonly #sources = new Subscription();
  #countdown = new Subscription();
  #failed: LoanOriginationUnifiedEvent | undefined;
  #lastNews: string | undefined;

  constructor(services: Services) {
    super(initialLoanOriginationUnifiedState);
    this.#services = services;
    const { forms, phases, pushMessages, flags } = services;
    this.#sources.add(forms.formChanged.subscribe(() => this.#change({ form: forms.form })));
    this.#sources.add(phases.reinitPhaseStream.subscribe((isOther) => isOther && this.#followPhase()));
    this.#sources.add(phases.unauthorizedCallStream.subscribe(() => this.#change({ isInitFailed: true })));
    // With the newer service, the steps of the signature ask by themselves.
    if (flags.isEnabledCached('us_80230_signature_with_state_machine')) return;
    this.#sources.add(pushMessages.received.subscribe((message) => this.#hear(message)));
  }

  protected readonly handlers: Handlers<LoanOriginationUnifiedEvent> = {
    init: async (start) => {
      const { forms, workflows, memory, reports, tracking } = this.#services;
      this.#countdown.unsubscribe();
      this.#change({ ...untroubled, isInitLoading: true, isDeeplink: start.fromPendingAction });
      const step = await this.#ask(async () => {
        const { formType, initData } = await memory.begin(start);
        forms.formType = formType;
        tracking.begin(initData.productType);
        return workflows.runWorkflow(formType, initData);
      });
      if (step.isErr()) {
        await this.#onStartFailed(step.error, start);
        return;
      }
      void memory.forgetStart();
      void reports.forget();
      void tracking.describe(forms.formType);
      this.#show(step.value);
    },

    continueToNextStep: async (submission) => {
      const { forms, workflows, memory, validationErrors } = this.#services;
      const step = await this.#ask(async () => {
        const values = forms.getPropertiesForSave(submission.onlyChangedValues);
        const reply = await workflows.continueWorkflow(forms.formType, forms.getFormId(), values);
        // It may have arrived all the same, and what was refused may have been kept.
        return reply.orTee(() => forms.doubtValues(values));
      });
      if (step.isErr()) {
        this.#onSubmissionFailed(step.error, submission);
        return;
      }
      validationErrors.clearStream();
      void memory.forgetUsedDocuments();
      this.#show(step.value);
    },

    changeValue: (change) => this.#services.forms.changeValue(change),
  };

  /** Does once more what failed. */
  retry(): void {
    if (this.#failed && !this.state.isInitLoading) this.add(this.#failed);
  }

  override add(event: LoanOriginationUnifiedEvent): void {
    if (event.case === 'continueToNextStep') {
      // A double tap submits a step once.
      if (this.state.isInitLoading) return;
      this.#change({ ...untroubled, isInitLoading: true, stayLoaded: event.stayLoaded });
    }
    super.add(event);
  }

  override close(): void {
    const { validationErrors, tracking } = this.#services;
    this.#sources.unsubscribe();
    this.#countdown.unsubscribe();
    validationErrors.clearStream();
    tracking.end();
    super.close();
  }

  async #ask(call: () => Promise<Result<StartWorkflowResponse, WorkflowFailure>>) {
    const { logger } = this.#services;
    const unexpected = WorkflowFailure.unexpected();
    const message = 'Unexpected error in the loan application';
    const step = await attempt(call, { unexpected, logger, message });
    return step.andThen((it) => it);
  }

  #show({ dynamicForm }: StartWorkflowResponse): void {
    // The form is shared, and another application may have begun.
    if (this.isClosed) return;
    const { forms, tracking } = this.#services;
    if (forms.initWithContent(dynamicForm)) {
      tracking.setTrackPage(forms.stepName);
      this.#change(settled);
    } else {
      this.#fail(this.#restart());
    }
  }

  async #onStartFailed(failure: WorkflowFailure, start: LoanWizardArguments): Promise<void> {
    const { memory, reports, tracking } = this.#services;
    tracking.setTrackPage('ReportErrorScreen');
    if (failure.case === 'initFailed') {
      this.#change({ ...settled, isInitFailed: true });
      return;
    }
    if (failure.case === 'retryAfter') this.#countDown(await memory.secondsToRetry(failure.secondsToRetry));
    this.#fail(LoanOriginationUnifiedEvent.init(start));
    this.#change({ canReportError: await reports.prepare() });
  }

  #onSubmissionFailed(failure: WorkflowFailure, submission: LoanOriginationUnifiedEvent): void {
    switch (failure.case) {
      case 'differentPhase':
        break; // The application starts anew already.
      case 'validationsError':
        this.#services.validationErrors.addToStream(failure.validationErrorResponse);
        this.#change({ ...settled, refusal: failure.validationErrorResponse });
        break;
      case 'networkIssue':
        this.#failed = submission;
        this.#change({ ...settled, isNetworkError: true });
        break;
      case 'unexpected':
        // If it arrived all the same, the workflow is in another phase by now, and says so.
        this.#fail(submission);
        break;
      default:
        this.#fail(this.#restart());
    }
  }

  #fail(again: LoanOriginationUnifiedEvent): void {
    this.#failed = again;
    this.#change({ ...settled, isError: true });
  }

  /** The same application, from where the back-end has it. */
  #restart(): LoanOriginationUnifiedEvent {
    const workflowPath = this.#services.forms.formType;
    return LoanOriginationUnifiedEvent.init({ parameters: {}, workflowPath, fromPendingAction: false });
  }

  #followPhase(): void {
    this.#services.phases.shouldReinitPhase(false);
    this.add(this.#restart());
  }

  #hear(message: PushMessage): void {
    const news = signatureNews(message);
    if (this.#services.signing.isNotificationBlocked) return;
    if (news === 'failed') this.#fail(this.#restart());
    if (news !== 'over' || message.id === this.#lastNews) return;
    this.#lastNews = message.id;
    this.add(LoanOriginationUnifiedEvent.continueToNextStep({ onlyChangedValues: false, stayLoaded: false }));
  }

  #countDown(seconds: number): void {
    if (this.isClosed) return;
    this.#change({ secondsToRetry: seconds });
    this.#countdown = interval(1000)
      .pipe(take(seconds))
      .subscribe((passed) => this.#change({ secondsToRetry: seconds - 1 - passed }));
  }

  #change(changes: Partial<LoanOriginationUnifiedState>): void {
    this.emit(copyWith(this.state, changes));
  }
}
export const LoanOriginationUnifiedBlocToken = token<LoanOriginationUnifiedBloc>(
  'LoanOriginationUnifiedBloc',
);
