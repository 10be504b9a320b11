import type { Result } from 'neverthrow';
import { token } from 'sarvo_core';

export interface FilePickerParams {
  /** "png", without the dot. */
  readonly allowedFileExtensions: readonly string[];
  readonly allowedMimeTypes: readonly string[];
  /** Characters that the file's name may not hold; they become "_". */
  readonly invalidFileNameSymbols: readonly string[];
}

export interface PickedFile {
  /** Readable with `fetch`; in the browser it says nothing about the name. */
  readonly path: string;
  readonly name: string;
}

export interface IFileRepository {
  /** None when the customer cancels. */
  getLocalFile(params: FilePickerParams): Promise<Result<PickedFile | null, 'unexpected'>>;
}
export const IFileRepository = token<IFileRepository>('IFileRepository');
