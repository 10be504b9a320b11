export type Sealed = Uint8Array<ArrayBuffer>;

/** Where one box keeps its encrypted records. */
export interface BoxBackend {
  /** The records of the given keys, or all. */
  read(keys?: readonly string[]): Promise<ReadonlyMap<string, Sealed>>;
  /** All of them or none; a key without a value is deleted. */
  write(changes: ReadonlyMap<string, Sealed | undefined>): Promise<void>;
  clear(): Promise<void>;
  close(): void;
  /** Browser tabs share a box. Says which keys another one changed; without keys, all. */
  onForeignChange?: (keys?: readonly string[]) => void;
}
