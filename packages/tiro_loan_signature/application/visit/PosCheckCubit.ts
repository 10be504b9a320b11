import { Cubit, record } from 'sarvo_bloc';
import type { PosCheckRepository } from '../../infrastructure/visit/posCheckRepository.ts';
import { endsStep, StepWatch, type StepWatchServices } from '../StepWatch.ts';

interface PosCheckState {
  readonly isLoading: boolean;
  readonly isError: boolean;
  /** The customer has to go to a shop first. */
  readonly isVisitNeeded: boolean;
  /** True: they can sign. False: the back-end went on without them. */
  readonly outcome: boolean | undefined;
}

interface Services extends StepWatchServices {
  readonly visits: Pick<PosCheckRepository, 'isVisitNeeded'>;
}

/** Finds out whether the customer can sign here and now. If they have to go to a shop first, it waits for news. */
export class PosCheckCubit extends Cubit<PosCheckState> {
  readonly #visits: Services['visits'];
  readonly #applicationCode: string;
  readonly #watch: StepWatch;

  constructor(services: Services, applicationCode: string, currentFormId: string) {
    super(
      record<PosCheckState>('PosCheckState', {
        isLoading: true,
        isError: false,
        isVisitNeeded: false,
        outcome: undefined,
      }),
    );
    this.#visits = services.visits;
    this.#applicationCode = applicationCode;
    this.#watch = new StepWatch(this, services, currentFormId, (news) => {
      if (endsStep(news)) this.#end(false);
    });
  }

  async check(): Promise<void> {
    this.patch({ isLoading: true, isError: false });
    const reply = await this.#visits.isVisitNeeded(this.#applicationCode);
    if (this.isClosed) return;
    if (reply.isOk() && !reply.value) {
      this.#end(true);
      return;
    }
    this.patch({ isLoading: false, isError: reply.isErr(), isVisitNeeded: reply.isOk() });
    void this.#watch.ask();
  }

  /** Whatever comes first counts. */
  #end(outcome: boolean): void {
    if (this.state.outcome === undefined) this.patch({ outcome });
  }
}
