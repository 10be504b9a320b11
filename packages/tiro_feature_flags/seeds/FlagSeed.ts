export interface Flag {
  readonly enabled: boolean;
  readonly value?: string | undefined;
}

/** What flags are until the flag service answers, by key. */
export type FlagSeed = Readonly<Record<string, Flag>>;

interface SeedLists {
  readonly on: readonly string[];
  readonly off: readonly string[];
  /** Flags that are on and carry a value. */
  readonly values: Readonly<Record<string, string>>;
}

export function flagSeed({ on, off, values }: SeedLists): FlagSeed {
  return Object.fromEntries([
    ...on.map((key) => [key, { enabled: true }]),
    ...off.map((key) => [key, { enabled: false }]),
    ...Object.entries(values).map(([key, value]) => [key, { enabled: true, value }]),
  ]);
}
