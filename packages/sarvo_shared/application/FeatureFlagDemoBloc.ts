import { Bloc, type CaseOf, type Handlers, record, union } from 'sarvo_bloc';
import type { FeatureFlag, IFeatureFlagOverview, LoadingState } from 'sarvo_shared_core';

/** One flag as it was built in, as it holds now and as it was last fetched. */
export interface FeatureFlagRow {
  readonly cached: FeatureFlag | undefined;
  readonly onStart: FeatureFlag | undefined;
  readonly current: FeatureFlag;
}

interface FeatureFlagDemoState {
  readonly loading: LoadingState;
  readonly rows: readonly FeatureFlagRow[];
  readonly query: string;
}

export const FeatureFlagDemoEvent = union('FeatureFlagDemoEvent', {
  initialize: () => ({}),
  /** Looks for flags by a part of their names; small and capital letters differ. */
  filter: (query: string) => ({ query }),
});
export type FeatureFlagDemoEvent = CaseOf<typeof FeatureFlagDemoEvent>;

const initial: FeatureFlagDemoState = record('FeatureFlagDemoState', {
  loading: 'isInitial',
  rows: [],
  query: '',
});

export class FeatureFlagDemoBloc extends Bloc<FeatureFlagDemoEvent, FeatureFlagDemoState> {
  readonly #flags: IFeatureFlagOverview;
  #rows: readonly FeatureFlagRow[] = [];

  constructor(flags: IFeatureFlagOverview) {
    super(initial);
    this.#flags = flags;
  }

  protected readonly handlers: Handlers<FeatureFlagDemoEvent> = {
    initialize: async () => {
      const all = (await this.#flags.getFeatureFlags()).unwrapOr([]);
      const byName = (flags: readonly FeatureFlag[]) => new Map(flags.map((flag) => [flag.name, flag]));
      const cached = byName(this.#flags.cachedFlags);
      const onStart = byName(this.#flags.initialFlags);
      this.#rows = all.map((current) => ({
        current,
        cached: cached.get(current.name),
        onStart: onStart.get(current.name),
      }));
      this.#show(this.state.query);
    },
    filter: ({ query }) => this.#show(query),
  };

  #show(query: string): void {
    const rows = this.#rows.filter(({ current }) => current.name.includes(query));
    this.patch({ loading: 'isCompleted', rows, query });
  }
}
