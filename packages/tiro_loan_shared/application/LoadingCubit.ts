import { changeOf } from 'dynamic_forms';
import { Cubit, Poll, record } from 'sarvo_bloc';
import type { WorkflowFailure } from 'sarvo_dynamic_forms/workflow';
import type { UpdateableBase } from '../domain/elements/WaitingForm.ts';
import { readWaitingNews, type WaitingNews } from '../domain/readWaitingNews.ts';
import type { LoanJourney } from './LoanJourney.ts';

export interface LoadingState {
  readonly news: WaitingNews;
  readonly isAsking: boolean;
  /** The last question had no answer. The next one may. */
  readonly hasFailed: boolean;
}

interface Journey extends Pick<LoanJourney, 'save'> {
  readonly forms: Pick<LoanJourney['forms'], 'changeValue'>;
}

const start: LoadingState = record('LoadingState', {
  news: { isOver: false },
  isAsking: false,
  hasFailed: false,
});

/** The application is elsewhere, or gone: asking on is in vain. */
const ends: readonly WorkflowFailure['case'][] = ['differentPhase', 'stateNotFound'];

/** Asks the back-end every few seconds whether the customer's wait is over. */
export class LoadingCubit extends Cubit<LoadingState> {
  #element: UpdateableBase | undefined;
  readonly #poll: Poll<Awaited<ReturnType<LoanJourney['save']>>>;

  constructor(journey: Journey) {
    super(start);
    this.#poll = new Poll(
      this,
      () => {
        this.patch({ isAsking: true });
        const element = this.#element;
        if (element?.id)
          journey.forms.changeValue(changeOf<UpdateableBase, 'update'>(element, 'update', true));
        return journey.save(element);
      },
      (reply) => {
        const news =
          reply.isOk() &&
          reply.value.succeeded &&
          readWaitingNews(reply.value.formElements, this.#element?.id);
        this.patch({ isAsking: false, hasFailed: reply.isErr(), news: { ...this.state.news, ...news } });
        const isEnd = reply.isErr() && ends.includes(reply.error.case);
        return isEnd || this.state.news.isOver ? undefined : this.#interval();
      },
    );
  }

  /** To be called with each form anew: another wait may follow the last one. Gives what stops asking. */
  watch(element: UpdateableBase): () => void {
    this.#element = element;
    this.emit(start);
    void this.#poll.start(this.#interval());
    return () => this.#poll.stop();
  }

  #interval(): number {
    const seconds = this.state.news.updateIntervalSecs ?? this.#element?.updateIntervalSecs ?? 0;
    return Math.max(seconds, 1) * 1000;
  }
}
