// @vitest-environment happy-dom
import { act, renderHook } from '@testing-library/react';
import type { PDFPageProxy } from 'pdfjs-dist';
import { expect, test, vi } from 'vitest';
import { usePageTexts } from './usePageTexts.ts';

test('screen readers get all pages, one after the other, also past one that has no text', async () => {
  const reading = Promise.withResolvers<unknown>();
  // All three pages share this mock, so the order of the calls decides who gets which answer: the
  // first stays pending, the second fails and the third succeeds.
  const getTextContent = vi
    .fn()
    .mockReturnValueOnce(reading.promise)
    .mockRejectedValueOnce(new Error('broken'))
    .mockResolvedValue({ items: [{ str: 'Lãi' }, { str: 'suất' }] });
  const pages = Array.from({ length: 3 }, () => ({ getTextContent }) as never as PDFPageProxy);
  const { result } = renderHook(() => usePageTexts(pages));
  await act(() => new Promise((resolve) => setTimeout(resolve, 20)));
  // While the first page is pending, no other may have been asked for. Reading them all at once
  // would give three calls here.
  expect(getTextContent).toHaveBeenCalledOnce();
  await act(async () => reading.resolve({ items: [{ str: 'Hợp đồng' }] }));
  await vi.waitFor(() => expect(result.current).toEqual(['Hợp đồng', '', 'Lãi suất']));
});
