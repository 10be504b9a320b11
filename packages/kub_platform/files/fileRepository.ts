/*
 * Lets the customer pick a file, checks its extension and cleans its name, with each failure given
 * as a result instead of thrown.
 */
import { err, ok } from 'neverthrow';
import { documentPicker } from './documentPicker';
import type { IFileRepository } from './IFileRepository.ts';

export const fileRepository = (pick = documentPicker): IFileRepository => ({
  async getLocalFile(params) {
    try {
      const file = await pick(params);
      if (file === null) return ok(null);
      // The system's picker may offer more than it was asked for.
      const isAllowed = params.allowedFileExtensions.some((extension) =>
        file.name.toLowerCase().endsWith(`.${extension.toLowerCase()}`),
      );
      if (!isAllowed) return err('unexpected');
      // Goes sign by sign, so only symbols of a single character can match: "a/b.JPG" becomes
      // "a_b.JPG".
      const name = [...file.name].map((sign) => (params.invalidFileNameSymbols.includes(sign) ? '_' : sign));
      return ok({ path: file.path, name: name.join('') });
    } catch {
      return err('unexpected');
    }
  },
});
