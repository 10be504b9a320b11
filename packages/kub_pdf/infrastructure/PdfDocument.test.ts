/*
 * Checks how a document is made from an address, a file or bytes, and which file name it gives
 * itself. `fetch` is replaced by a spy that gives a prepared response, so no test reaches the
 * network.
 */
import { fromBase64, toBase64 } from 'sarvo_shared_core';
import { afterEach, expect, test, vi } from 'vitest';
import { PdfDocument } from './PdfDocument.ts';

afterEach(() => vi.restoreAllMocks());

const bytes = new Uint8Array([37, 80, 68, 70, 255]);
const answer = (response: Response) => vi.spyOn(globalThis, 'fetch').mockResolvedValue(response);

test('an error page is no document', async () => {
  answer(new Response('Not found', { status: 404 }));
  await expect(PdfDocument.fromURL('https://a.test/a.pdf')).rejects.toThrow('Error parsing asset file!');
  answer(new Response(bytes));
  expect((await PdfDocument.fromURL('https://a.test/a.pdf')).bytes).toEqual(bytes);
});

test('a file is taken in with its name, and gone afterwards', async () => {
  // Holds where './pdfFiles' resolves to the web variant, whose `delete` is this very call.
  const revoke = vi.spyOn(URL, 'revokeObjectURL').mockReturnValue();
  answer(new Response(bytes));
  const document = await PdfDocument.fromFile('/data/x/Statement_03.pdf');
  expect(document.name).toBe('Statement_03.pdf');
  expect(revoke).toHaveBeenCalledWith('/data/x/Statement_03.pdf');
});

test('bytes of any number survive as text', () => {
  const many = Uint8Array.from({ length: 100_000 }, (_, index) => index % 256);
  expect(fromBase64(toBase64(many))).toEqual(many);
});

// Only the last ending is dropped before ".pdf" is added: 'contract.v2.pdf' becomes 'contract.v2',
// then 'contract.v2.pdf' again. Folders go first, up to the last slash.
test.each([
  ['contract.v2.pdf', 'contract.v2.pdf'],
  ['report.bin', 'report.pdf'],
  ['../../other/app.pdf', 'app.pdf'],
])('%s is saved as %s', (name, saved) => {
  expect(PdfDocument.fromBytes(bytes, name).fileName).toBe(saved);
});
