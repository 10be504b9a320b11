/**
 * Measures how long a store's operations take, prints each one as it ends and keeps it for a
 * summary on demand. While `isOn` is false, `measure` merely runs the operation and the summary
 * prints nothing. An operation that fails is timed as well, and its error still reaches the
 * caller.
 */
interface BenchmarkItem {
  readonly operation: string;
  readonly milliseconds: number;
}

/** Times a store's operations, for the hunt after a slow one. */
export class StorageBenchmark {
  /** Set by hand, before the stores are opened. */
  static isOn = false;
  readonly #name: string;
  readonly #items: BenchmarkItem[] = [];

  constructor(name: string) {
    this.#name = name;
  }

  async measure<T>(operation: string, run: () => Promise<T>): Promise<T> {
    if (!StorageBenchmark.isOn) return run();
    const startedAt = performance.now();
    try {
      return await run();
    } finally {
      const item = { operation, milliseconds: performance.now() - startedAt };
      this.#items.push(item);
      console.debug(`BM[${this.#name}] ${message(item)}`);
    }
  }

  showAllResults(): void {
    if (!StorageBenchmark.isOn) return;
    const lines = this.#items.map((item) => `key: ${item.operation.padEnd(30)} \t ${message(item)}`);
    console.debug([`BENCHMARK RESULTS ${this.#name}`, ' '.repeat(80), ...lines].join('\n'));
  }
}

function message({ operation, milliseconds }: BenchmarkItem): string {
  // 1234.5678 milliseconds become `elapsed 1.234568s / 1234ms`: the seconds are rounded, the
  // milliseconds cut.
  return `[${operation}] elapsed ${(milliseconds / 1000).toFixed(6)}s / ${Math.floor(milliseconds)}ms`;
}
