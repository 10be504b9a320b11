import type { Result } from 'neverthrow';
import { Subscription } from 'rxjs';
import { Bloc, type Handlers } from 'sarvo_bloc';
import type {
  ISignatureWorkflowV3Repository,
  StartWorkflowResponse,
  WorkflowFailure,
} from 'sarvo_dynamic_forms/workflow';
import type { IPushMessages, PushMessage } from 'sarvo_shared';
import type { IFeatureFlagRepository } from 'sarvo_shared_core';
import { signatureNews } from 'tiro_loan_shared';
import type { LoanJourney } from 'tiro_loan_shared/forms';
import {
  initialLoanSignatureState,
  LoanSignatureEvent,
  type LoanSignatureState,
} from './LoanSignatureState.ts';

interface Services {
  readonly journey: LoanJourney;
  /** Asks for the step that the signature is in. */
  readonly run: () => ReturnType<LoanJourney['run']>;
  readonly pushMessages: Pick<IPushMessages, 'received'>;
  readonly signing: Pick<ISignatureWorkflowV3Repository, 'isNotificationBlocked'>;
  readonly flags: Pick<IFeatureFlagRepository, 'isEnabledCached'>;
}

const begin = LoanSignatureEvent.init();
/** With all that the customer entered: the back-end may have missed some of it. */
const submission = LoanSignatureEvent.continueToNextStep({ onlyChangedValues: false, stayLoaded: false });

/** Leads the customer through the signature, form by form, as the back-end decides. */
export class LoanSignatureBloc extends Bloc<LoanSignatureEvent, LoanSignatureState> {
  protected override readonly ignoredWhilePending = ['init'] as const;
  readonly #services: Services;
  readonly #sources = new Subscription();
  #again: LoanSignatureEvent = begin;

  constructor(services: Services) {
    super(initialLoanSignatureState);
    this.#services = services;
    const { journey, pushMessages, flags } = services;
    this.#sources.add(journey.movedOn.subscribe(() => this.add(begin)));
    // With the newer service, the steps ask by themselves.
    if (flags.isEnabledCached('us_80230_signature_with_state_machine')) return;
    this.#sources.add(pushMessages.received.subscribe((message) => this.#hear(message)));
  }

  protected readonly handlers: Handlers<LoanSignatureEvent> = {
    init: async () => {
      this.patch({ isLoading: true, isError: false });
      this.#show(await this.#services.run(), begin);
    },

    continueToNextStep: async ({ onlyChangedValues }) => {
      this.#show(await this.#services.journey.submit(onlyChangedValues), submission);
    },

    changeValue: (change) => this.#services.journey.forms.changeValue(change),
  };

  /** Does once more what failed. */
  retry(): void {
    if (this.state.isError) this.add(this.#again);
  }

  override add(event: LoanSignatureEvent): void {
    if (event.case === 'continueToNextStep') {
      // A double tap submits a step once.
      if (this.state.isLoading) return;
      this.patch({ isLoading: true, stayLoaded: event.stayLoaded, isError: false });
    }
    super.add(event);
  }

  override close(): void {
    this.#sources.unsubscribe();
    super.close();
  }

  #show(step: Result<StartWorkflowResponse, WorkflowFailure>, again: LoanSignatureEvent): void {
    if (this.isClosed) return;
    const { journey } = this.#services;
    if (step.isErr()) {
      this.#onFailed(step.error, again);
    } else if (journey.show(step.value)) {
      const stepNumber = this.state.stepNumber + 1;
      this.patch({ form: journey.forms.form, stepNumber, isLoading: false, isError: false });
    } else {
      this.#fail(begin);
    }
  }

  #onFailed(failure: WorkflowFailure, again: LoanSignatureEvent): void {
    switch (failure.case) {
      case 'noNextStep':
        this.patch({ form: undefined, isLoading: false, isFinished: true });
        break;
      case 'differentPhase':
        break; // The signature starts anew already.
      case 'networkIssue':
      case 'unexpected':
        // If it arrived all the same, the workflow is in another phase by now, and says so.
        this.#fail(again);
        break;
      default:
        this.#fail(begin);
    }
  }

  /** The step leaves the screen, or another try would do it once more. Its values are kept. */
  #fail(again: LoanSignatureEvent): void {
    this.#again = again;
    this.patch({ form: undefined, isLoading: false, isError: true });
  }

  #hear(message: PushMessage): void {
    const { journey, signing } = this.#services;
    // The step that is on its way tells it too.
    if (this.state.isLoading) return;
    // Late news must not submit a step that the customer has yet to read.
    if (signing.isNotificationBlocked || !journey.forms.isAwaitingSignature) return;
    const news = signatureNews(message);
    if (news === 'over') this.add(submission);
    if (news === 'failed') this.#fail(submission);
  }
}
