import type { Observable, Subscription } from 'rxjs';
import { Poll } from 'sarvo_bloc';
import type { ISignatureWorkflowV3Repository } from 'sarvo_dynamic_forms/workflow';
import type { IPushMessages } from 'sarvo_shared';
import { signatureNews } from 'tiro_loan_shared';

/**
 * "over": the back-end has gone on, for good or ill, and the signature's own screen tells how. "elsewhere": it names
 * another step, and was never seen in this one. It may have gone on, or call this one so.
 */
export type StepNews = 'over' | 'elsewhere' | 'failed' | 'documentsReady' | 'documentsFailed';

/** Whether a step that signs nothing ends by it. */
export const endsStep = (news: StepNews) => news === 'over' || news === 'elsewhere' || news === 'failed';

export interface StepWatchServices {
  readonly workflow: Pick<ISignatureWorkflowV3Repository, 'getCheck' | 'unblockNotification'>;
  readonly pushMessages: Pick<IPushMessages, 'received'>;
}

const pollInterval = 20_000;

/**
 * Hears what becomes of a step while the customer is busy on other screens: from push messages, and from the
 * back-end, which knows whether it has left the step. After "over" or "failed" it says nothing more.
 */
export class StepWatch {
  readonly #messages: Subscription;
  readonly #poll: Poll<void>;
  readonly #onNews: (news: StepNews) => void;
  #isSeen = false;

  constructor(
    owner: { readonly transitions: Observable<unknown> },
    { workflow, pushMessages }: StepWatchServices,
    stepId: string,
    onNews: (news: StepNews) => void,
  ) {
    this.#onNews = onNews;
    this.#messages = pushMessages.received.subscribe((message) => {
      const news = signatureNews(message);
      if (news) this.#tell(news);
    });
    const ask = async () => {
      const hasLeft = await workflow.getCheck(stepId);
      if (hasLeft === false) this.#isSeen = true;
      if (!hasLeft) return;
      // Who hears of it here goes on at once: others need not be kept from hearing of it.
      workflow.unblockNotification();
      // A step that was left stays so, even if somebody has asked again meanwhile.
      this.#tell(this.#isSeen ? 'over' : 'elsewhere');
    };
    this.#poll = new Poll(owner, ask, () => (this.#messages.closed ? undefined : pollInterval));
    owner.transitions.subscribe({ complete: () => this.#messages.unsubscribe() });
  }

  /** Whether the back-end was in the step by the name that the app knows, since the watch began. */
  get isSeen(): boolean {
    return this.#isSeen;
  }

  /** Asks the back-end now, and every 20 seconds from then on. */
  ask(): Promise<void> {
    return this.#poll.ask();
  }

  /** Asks the back-end every 20 seconds, and not now. */
  askLater(): Promise<void> {
    return this.#poll.start(pollInterval);
  }

  #tell(news: StepNews): void {
    if (this.#messages.closed) return;
    if (news === 'over' || news === 'failed') {
      this.#messages.unsubscribe();
      this.#poll.stop();
    }
    this.#onNews(news);
  }
}
