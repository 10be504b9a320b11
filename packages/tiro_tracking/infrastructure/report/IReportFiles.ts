import type { FormFile } from 'sarvo_api';

export interface IReportFiles {
  /** The log of this run; none where there is no such file. */
  getLogFile(): Promise<FormFile | undefined>;
  /** Makes a file of a text for as long as `use` needs it. */
  withFile(name: string, text: string, use: (file: FormFile) => Promise<void>): Promise<void>;
}
