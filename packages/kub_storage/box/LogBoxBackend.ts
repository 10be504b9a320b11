/*
 * Keeps a box's sealed records as base64 text in a record log. Bytes turn into text in `write` and
 * back into bytes in `read`, so the log holds nothing but strings. Reads are answered from the
 * log's `records`, without opening the file again.
 */
import { fromBase64, toBase64 } from 'sarvo_shared_core';
import type { LogFile } from '../platform/LogFile.ts';
import { RecordLog } from '../platform/RecordLog.ts';
import type { BoxBackend, Sealed } from './BoxBackend.ts';

/** A box in a file of its own. */
export class LogBoxBackend implements BoxBackend {
  readonly #log: RecordLog<string>;

  private constructor(log: RecordLog<string>) {
    this.#log = log;
  }

  static async open(file: LogFile): Promise<LogBoxBackend> {
    return new LogBoxBackend(await RecordLog.open<string>(file));
  }

  async read(keys?: readonly string[]): Promise<ReadonlyMap<string, Sealed>> {
    // A key that the log lacks is absent from the result rather than mapped to undefined.
    const records = [...this.#log.records].filter(([key]) => keys === undefined || keys.includes(key));
    return new Map(records.map(([key, text]) => [key, bytesOf(text)]));
  }

  async write(changes: ReadonlyMap<string, Sealed | undefined>): Promise<void> {
    // Undefined passes through `&&` as it is and marks a deletion. An empty array is truthy and is
    // still encoded.
    const texts = [...changes].map(([key, record]) => [key, record && toBase64(record)] as const);
    await this.#log.write(new Map(texts));
  }

  clear(): Promise<void> {
    return this.#log.clear();
  }

  close(): void {}
}

/** Of a damaged text none: no key opens that, and the record alone is left out. */
function bytesOf(text: string): Sealed {
  try {
    return fromBase64(text);
  } catch {
    return new Uint8Array();
  }
}
