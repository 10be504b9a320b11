import { changeOf } from 'dynamic_forms';
import { Cubit, copyWith, record } from 'sarvo_bloc';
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
  readonly #journey: Journey;
  #element: UpdateableBase | undefined;
  #timer: ReturnType<typeof setTimeout> | undefined;

  constructor(journey: Journey) {
    super(start);
    this.#journey = journey;
  }

  /** To be called with each form anew: another wait may follow the last one. Gives what stops asking. */
  watch(element: UpdateableBase): () => void {
    this.#element = element;
    this.emit(start);
    this.#askLater();
    return () => {
      clearTimeout(this.#timer);
      this.#element = undefined;
    };
  }

  override close(): void {
    clearTimeout(this.#timer);
    super.close();
  }

  #askLater(): void {
    clearTimeout(this.#timer);
    const seconds = this.state.news.updateIntervalSecs ?? this.#element?.updateIntervalSecs ?? 0;
    this.#timer = setTimeout(() => void this.#ask(), Math.max(seconds, 1) * 1000);
  }

  async #ask(): Promise<void> {
    const element = this.#element;
    this.#change({ isAsking: true });
    if (element?.id)
      this.#journey.forms.changeValue(changeOf<UpdateableBase, 'update'>(element, 'update', true));
    const reply = await this.#journey.save(element);
    if (this.isClosed || element !== this.#element) return;
    const news =
      reply.isOk() && reply.value.succeeded && readWaitingNews(reply.value.formElements, element?.id);
    this.#change({
      isAsking: false,
      hasFailed: reply.isErr(),
      news: { ...this.state.news, ...news },
    });
    const isEnd = reply.isErr() && ends.includes(reply.error.case);
    if (!isEnd && !this.state.news.isOver) this.#askLater();
  }

  #change(changes: Partial<LoadingState>): void {
    this.emit(copyWith(this.state, changes));
  }
}
