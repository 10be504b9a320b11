/*
 * Lets the customer choose one file and answers with its path and a name fit for use elsewhere.
 * Choosing nothing is a success with null. A wrong extension and a failing picker give the same
 * error, so callers need no `try` of their own.
 */
import { err, ok, type Result } from 'neverthrow';
import { documentPicker } from './documentPicker';
import type { FilePickerParams, IFileRepository, PickedFile } from './IFileRepository.ts';

export class FileRepository implements IFileRepository {
  readonly #pick: typeof documentPicker;

  constructor(pick = documentPicker) {
    this.#pick = pick;
  }

  async getLocalFile(params: FilePickerParams): Promise<Result<PickedFile | null, 'unexpected'>> {
    try {
      const file = await this.#pick(params);
      if (file === null) return ok(null);
      // The system's picker may offer more than it was asked for.
      const isAllowed = params.allowedFileExtensions.some((extension) =>
        file.name.toLowerCase().endsWith(`.${extension.toLowerCase()}`),
      );
      if (!isAllowed) return err('unexpected');
      // Spreading splits by code point, so an emoji is compared and replaced as one sign. With ":"
      // among the invalid symbols, "a:b.pdf" becomes "a_b.pdf"; the path stays that of the picked
      // file.
      const name = [...file.name].map((sign) => (params.invalidFileNameSymbols.includes(sign) ? '_' : sign));
      return ok({ path: file.path, name: name.join('') });
    } catch {
      return err('unexpected');
    }
  }
}
