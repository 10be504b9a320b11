/** Where the device keeps downloaded files. */
export interface IFileCache {
  /** When each file was kept, by name. */
  list(): Promise<ReadonlyMap<string, Date>>;
  /** The system may clear it at any time. */
  has(name: string): Promise<boolean>;
  nameOf(url: string): Promise<string>;
  download(url: string, name: string, headers: Readonly<Record<string, string>>): Promise<void>;
  pathOf(name: string): string;
  delete(name: string): Promise<void>;
}
