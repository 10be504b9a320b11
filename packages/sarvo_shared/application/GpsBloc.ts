import type { ILocationRepository } from 'kub_platform';
import { Bloc, type CaseOf, type Handlers, record, union } from 'sarvo_bloc';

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
    initEvent: () =>
      this.during('loading', async () => {
        const position = await this.#repository.getLastFakeLocation();
        const realLocation = await this.#repository.loadUseRealLocation();
        return { realLocation, latitude: position?.lat, longitude: position?.lng };
      }),

    useRealLocation: ({ value }) =>
      this.during('loading', async () => {
        await this.#repository.saveUseRealLocation(value);
        return { realLocation: value };
      }),

    setFakeLocation: async (position) => {
      const { latitude, longitude } = position;
      await this.#repository.setFakeLocation(latitude, longitude);
      this.patch({ latitude, longitude });
    },

    cleanFakeLocation: async () => {
      await this.#repository.cleanFakeLocation();
      this.patch({ latitude: undefined, longitude: undefined });
    },
  };
}
