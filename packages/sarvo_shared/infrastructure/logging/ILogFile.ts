/** The log of this run, which testers may send to the lender. */
export interface ILogFile {
  readonly path: string;
  append(text: string): Promise<void>;
}
