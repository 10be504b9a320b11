export interface IPdfFiles {
  read(path: string): Promise<Uint8Array<ArrayBuffer>>;
  delete(path: string): Promise<void>;
  /** Gives the path under which other programs find it. */
  write(name: string, bytes: Uint8Array<ArrayBuffer>): Promise<string>;
}
