import type { IPdfFiles } from './IPdfFiles.ts';

/** The browser's files live in memory, under addresses of its own making. */
export const pdfFiles: IPdfFiles = {
  async read(path) {
    const response = await fetch(path);
    return new Uint8Array(await response.arrayBuffer());
  },
  delete: async (path) => URL.revokeObjectURL(path),
  write: async (name, bytes) => URL.createObjectURL(new File([bytes], name, { type: 'application/pdf' })),
};
