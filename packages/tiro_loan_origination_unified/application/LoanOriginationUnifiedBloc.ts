import { filter, interval, Subscription, take } from 'rxjs';
import { Bloc, type Handlers, waitAtMost } from 'sarvo_bloc';
import type {
  ISignatureWorkflowV3Repository,
  IWorkflowV2Repository,
  StartWorkflowResponse,
  WorkflowFailure,
} from 'sarvo_dynamic_forms/workflow';
import type { IPushMessages, PushMessage } from 'sarvo_shared';
import type { IFeatureFlagRepository } from 'sarvo_shared_core';
import type { LoanWizardArguments } from 'tiro_domain';
import { signatureNews } from 'tiro_loan_shared';
import type { LoanJourney } from 'tiro_loan_shared/forms';
import type { JourneyMemory } from '../infrastructure/JourneyMemory.ts';
import type { JourneyReports } from '../infrastructure/JourneyReports.ts';
import type { JourneyTracking } from '../infrastructure/JourneyTracking.ts';
import {
  initialLoanOriginationUnifiedState,
  LoanOriginationUnifiedEvent,
  type LoanOriginationUnifiedState,
} from './LoanOriginationUnifiedState.ts';

interface Services {
  readonly journey: LoanJourney;
  readonly workflows: Pick<IWorkflowV2Repository, 'named'>;
  readonly memory: JourneyMemory;
  readonly reports: JourneyReports;
  readonly tracking: JourneyTracking;
  readonly pushMessages: Pick<IPushMessages, 'received'>;
  readonly signing: Pick<ISignatureWorkflowV3Repository, 'isNotificationBlocked'>;
  readonly flags: Pick<IFeatureFlagRepository, 'isEnabledCached'>;
}

/** Nobody is kept waiting for analytics. */
const longestWait = 1000;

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
  #isHeld = false;
  #failed: LoanOriginationUnifiedEvent | undefined;
  #lastNews: string | undefined;
  #formType = '';
  /** With what the customer came here, such as the offer that they chose. */
  #first: LoanWizardArguments | undefined;

  constructor(services: Services) {
    super(initialLoanOriginationUnifiedState);
    this.#services = services;
    const { journey, pushMessages, flags } = services;
    const { forms, movedOn, refused } = journey;
    this.#sources.add(
      forms.formChanged.subscribe(() => {
        if (this.state.form) this.patch({ form: forms.form });
      }),
    );
    this.#sources.add(movedOn.subscribe(() => this.add(this.#restart({}))));
    this.#sources.add(refused.subscribe(() => this.patch({ isInitFailed: true })));
    // With the newer service, the steps of the signature ask by themselves.
    if (flags.isEnabledCached('us_80230_signature_with_state_machine')) return;
    this.#sources.add(pushMessages.received.subscribe((message) => this.#hear(message)));
  }

  protected readonly handlers: Handlers<LoanOriginationUnifiedEvent> = {
    init: async (start) => {
      const { journey, workflows, memory, reports, tracking } = this.#services;
      this.#first ??= start;
      this.#countdown.unsubscribe();
      this.patch({ ...untroubled, isInitLoading: true, isDeeplink: start.fromPendingAction });
      const { formType, initData } = await memory.begin(start);
      this.#formType = formType;
      tracking.begin(initData.productType);
      const step = await journey.run(workflows.named(formType), initData);
      if (step.isErr()) {
        await this.#onStartFailed(step.error, start);
        return;
      }
      void memory.forgetStart();
      void reports.forget();
      // Or analytics would hear of the first step without knowing which loan it is for.
      await waitAtMost(longestWait, tracking.describe(formType, step.value.place.flowIdentification));
      this.#show(step.value);
    },

    continueToNextStep: async (submission) => {
      const { journey } = this.#services;
      const step = await journey.submit(submission.onlyChangedValues);
      if (step.isErr()) {
        this.#onSubmissionFailed(step.error, submission);
        return;
      }
      journey.validationErrors.clearStream();
      this.#show(step.value);
    },

    changeValue: (change) => this.#services.journey.forms.changeValue(change),
  };

  /** Does once more what failed. */
  retry(): void {
    if (this.#failed && !this.state.isInitLoading) this.add(this.#failed);
  }

  /** As long as the customer reports why the application could not start: a start would forget the report. */
  async holdCountdown(report: () => Promise<unknown>): Promise<void> {
    this.#isHeld = true;
    await report().finally(() => {
      this.#isHeld = false;
    });
  }

  override add(event: LoanOriginationUnifiedEvent): void {
    if (event.case === 'continueToNextStep') {
      // A double tap submits a step once.
      if (this.state.isInitLoading) return;
      this.patch({ ...untroubled, isInitLoading: true, stayLoaded: event.stayLoaded });
    }
    super.add(event);
  }

  override close(): void {
    this.#sources.unsubscribe();
    this.#countdown.unsubscribe();
    super.close();
  }

  #show(step: StartWorkflowResponse): void {
    if (this.isClosed) return;
    const { journey, memory, tracking } = this.#services;
    if (journey.show(step)) {
      void memory.keepFlow(step.place.flowIdentification);
      tracking.setTrackPage(journey.forms.stepName);
      this.patch({ ...settled, form: journey.forms.form });
    } else {
      this.#fail(this.#restart());
    }
  }

  async #onStartFailed(failure: WorkflowFailure, start: LoanWizardArguments): Promise<void> {
    const { memory, reports, tracking } = this.#services;
    tracking.setTrackPage('ReportErrorScreen');
    if (failure.case === 'initFailed') {
      this.patch({ ...settled, isInitFailed: true });
      return;
    }
    if (failure.case === 'retryAfter') this.#countDown(await memory.secondsToRetry(failure.secondsToRetry));
    this.#fail(LoanOriginationUnifiedEvent.init(start));
    this.patch({ canReportError: await reports.prepare() });
  }

  #onSubmissionFailed(failure: WorkflowFailure, submission: LoanOriginationUnifiedEvent): void {
    const { validationErrors, forms } = this.#services.journey;
    switch (failure.case) {
      case 'differentPhase':
        break; // The application starts anew already.
      case 'validationsError':
        validationErrors.addToStream(failure.validationErrorResponse);
        this.patch({ ...settled, form: forms.form, refusal: failure.validationErrorResponse });
        break;
      case 'networkIssue':
        this.#failed = submission;
        this.patch({ ...settled, ...(this.state.form ? { isNetworkError: true } : { isError: true }) });
        break;
      case 'unexpected':
        // If it arrived all the same, the workflow is in another phase by now, and says so.
        this.#fail(submission);
        break;
      default:
        this.#fail(this.#restart());
    }
  }

  /** The step leaves the screen, or another try would do it once more, such as send a code. Its values are kept. */
  #fail(again: LoanOriginationUnifiedEvent): void {
    this.#failed = again;
    this.patch({ ...settled, form: undefined, isError: true });
  }

  /** The same application, from where the back-end has it. */
  #restart(parameters = this.#first?.parameters): LoanOriginationUnifiedEvent {
    const workflowPath = this.#formType;
    return LoanOriginationUnifiedEvent.init({ parameters, workflowPath, fromPendingAction: false });
  }

  #hear(message: PushMessage): void {
    const { signing, journey } = this.#services;
    const news = signatureNews(message);
    // A contract that is signed elsewhere must not have this application's step submitted.
    if (signing.isNotificationBlocked || !journey.forms.isAwaitingSignature) return;
    if (news === 'failed') this.#fail(this.#restart());
    if (news !== 'over' || message.id === this.#lastNews) return;
    this.#lastNews = message.id;
    this.add(LoanOriginationUnifiedEvent.continueToNextStep({ onlyChangedValues: false, stayLoaded: false }));
  }

  /** The back-end is busy with the application. */
  #countDown(seconds: number): void {
    if (this.isClosed) return;
    this.patch({ secondsToRetry: seconds });
    this.#countdown = interval(1000)
      .pipe(
        filter(() => !this.#isHeld),
        take(seconds),
      )
      .subscribe(() => {
        const left = this.state.secondsToRetry - 1;
        if (left > 0) this.patch({ secondsToRetry: left });
        else this.retry();
      });
  }
}
