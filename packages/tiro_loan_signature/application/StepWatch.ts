import type { Subscription } from 'rxjs';
import { onlyLatest } from 'sarvo_bloc';
import type { ISignatureWorkflowV3Repository } from 'sarvo_dynamic_forms/workflow';
import type { IPushMessages } from 'sarvo_shared';
import { signatureNews } from 'tiro_loan_shared/forms';

/** "over": the back-end has gone on, for good or ill, and the signature's own screen tells how. */
type StepNews = 'over' | 'documentsReady' | 'documentsFailed';

export interface StepWatchServices {
  readonly workflow: Pick<ISignatureWorkflowV3Repository, 'getCheck' | 'unblockNotification'>;
  readonly pushMessages: Pick<IPushMessages, 'received'>;
}

const pollInterval = 20_000;

/**
 * Hears what becomes of a step while the customer is busy on other screens: from push messages, and from the
 * back-end, which knows whether it has left the step. After "over" it says nothing more.
 */
export class StepWatch {
  readonly #workflow: StepWatchServices['workflow'];
  readonly #messages: Subscription;
  readonly #stepId: string;
  readonly #onNews: (news: StepNews) => void;
  readonly #begin = onlyLatest();
  #timer: ReturnType<typeof setTimeout> | undefined;
  #isDone = false;

  constructor(services: StepWatchServices, stepId: string, onNews: (news: StepNews) => void) {
    this.#workflow = services.workflow;
    this.#stepId = stepId;
    this.#onNews = onNews;
    this.#messages = services.pushMessages.received.subscribe((message) => {
      const news = signatureNews(message);
      if (news) this.#tell(news === 'failed' ? 'over' : news);
    });
  }

  /** Asks the back-end now, and every 20 seconds from then on. */
  async ask(): Promise<void> {
    clearTimeout(this.#timer);
    const isLatest = this.#begin();
    const hasLeft = await this.#workflow.getCheck(this.#stepId);
    // Who hears of it here goes on at once: others need not be kept from hearing of it.
    if (hasLeft) this.#workflow.unblockNotification();
    if (hasLeft) this.#tell('over');
    else if (isLatest() && !this.#isDone) this.#timer = setTimeout(() => void this.ask(), pollInterval);
  }

  close(): void {
    this.#isDone = true;
    clearTimeout(this.#timer);
    this.#messages.unsubscribe();
  }

  #tell(news: StepNews): void {
    if (this.#isDone) return;
    if (news === 'over') this.close();
    this.#onNews(news);
  }
}
