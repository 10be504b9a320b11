import type { LogFile } from './LogFile.ts';

interface Line<T> {
  readonly key: string;
  readonly value?: T;
  readonly deleted?: true;
}

/** Lines that nobody reads any more are worth a new file beyond this length. */
const minCompactLength = 200_000;

/** Records by key in a text file: every change is a line at its end, the last one of a key counts. */
export class RecordLog<T> {
  readonly #file: LogFile;
  readonly #records: Map<string, T>;
  #length: number;
  #compactLength = minCompactLength;

  private constructor(file: LogFile, text: string) {
    this.#file = file;
    this.#records = parse(text);
    this.#length = text.length;
  }

  static async open<T>(file: LogFile): Promise<RecordLog<T>> {
    return new RecordLog<T>(file, await file.read());
  }

  get records(): ReadonlyMap<string, T> {
    return this.#records;
  }

  async write(changes: ReadonlyMap<string, T | undefined>): Promise<void> {
    // A line cut short by a crash must not swallow the first one that follows.
    const text = `\n${[...changes].map(([key, value]) => toLine(key, value)).join('')}`;
    await this.#file.append(text);
    this.#length += text.length;
    for (const [key, value] of changes) {
      if (value === undefined) this.#records.delete(key);
      else this.#records.set(key, value);
    }
    if (this.#length > this.#compactLength) await this.#compact();
  }

  async clear(): Promise<void> {
    await this.#file.replace('');
    this.#records.clear();
    this.#length = 0;
  }

  async #compact(): Promise<void> {
    const text = [...this.#records].map(([key, value]) => toLine(key, value)).join('');
    await this.#file.replace(text);
    this.#length = text.length;
    this.#compactLength = Math.max(minCompactLength, text.length * 2);
  }
}

function toLine<T>(key: string, value: T | undefined): string {
  const line: Line<T> = value === undefined ? { key, deleted: true } : { key, value };
  return `${JSON.stringify(line)}\n`;
}

function parse<T>(text: string): Map<string, T> {
  const records = new Map<string, T>();
  for (const line of text.split('\n')) {
    const record = parseLine<T>(line);
    if (record === undefined) continue;
    if (record.deleted === true || record.value === undefined) records.delete(record.key);
    else records.set(record.key, record.value);
  }
  return records;
}

/** None for a line without a record: a file's heading, or one cut short. */
function parseLine<T>(text: string): Line<T> | undefined {
  try {
    const line = JSON.parse(text) as Partial<Line<T>> & { readonly store?: string };
    return typeof line.key === 'string' && line.store === undefined ? (line as Line<T>) : undefined;
  } catch {
    return undefined;
  }
}
