import type { ILocationRepository } from 'kub_platform';
import { Bloc, type CaseOf, copyWith, type Handlers, record, union } from 'sarvo_bloc';

export interface GpsState {
  /** False while the app believes in the position below. */
  readonly realLocation: boolean;
  readonly loading: boolean;
  readonly latitude: number | undefined;
  readonly longitude: number | undefined;
}

export const GpsEvent = union('GpsEvent', {
  initEvent: () => ({}),
  useRealLocation: (value: boolean) => ({ value }),
  setFakeLocation: (latitude: number, longitude: number) => ({ latitude, longitude }),
  cleanFakeLocation: () => ({}),
});
export type GpsEvent = CaseOf<typeof GpsEvent>;

const initial: GpsState = record('GpsState', {
  realLocation: false,
  loading: true,
  latitude: undefined,
  longitude: undefined,
});

/** Lets a tester make the app believe that the phone is somewhere else. */
export class GpsBloc extends Bloc<GpsEvent, GpsState> {
  readonly #repository: ILocationRepository;

  constructor(repository: ILocationRepository) {
    super(initial);
    this.#repository = repository;
  }

  protected readonly handlers: Handlers<GpsEvent> = {
    initEvent: async () => {
      this.#change({ loading: true });
      const position = await this.#repository.getLastFakeLocation();
      const realLocation = await this.#repository.loadUseRealLocation();
      this.#change({ realLocation, loading: false, latitude: position?.lat, longitude: position?.lng });
    },

    useRealLocation: async ({ value }) => {
      this.#change({ loading: true });
      await this.#repository.saveUseRealLocation(value);
      this.#change({ realLocation: value, loading: false });
    },

    setFakeLocation: async (position) => {
      const { latitude, longitude } = position;
      await this.#repository.setFakeLocation(latitude, longitude);
      this.#change({ latitude, longitude });
    },

    cleanFakeLocation: async () => {
      await this.#repository.cleanFakeLocation();
      this.#change({ latitude: undefined, longitude: undefined });
    },
  };

  #change(changes: Partial<GpsState>): void {
    this.emit(copyWith(this.state, changes));
  }
}
