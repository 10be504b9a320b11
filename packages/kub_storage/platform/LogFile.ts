/** A text file that grows at its end. */
export interface LogFile {
  /** The empty text when there is no file yet. */
  read(): Promise<string>;
  append(text: string): Promise<void>;
  /** Puts a new file in the old one's place; a crash on the way leaves one of the two. */
  replace(text: string): Promise<void>;
}
