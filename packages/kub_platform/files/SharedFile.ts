/**
 * What saving and sharing need to know of a file.
 */
export interface SharedFile {
  readonly path: string;
  readonly name: string;
  readonly mimeType: string;
}
