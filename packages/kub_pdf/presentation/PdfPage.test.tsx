import { act, render } from '@testing-library/react';
import type { PDFPageProxy } from 'pdfjs-dist';
import { expect, test, vi } from 'vitest';
import { PdfPage } from './PdfPage.tsx';

/** Whatever it looks at is in view. */
class EverythingInView {
  readonly #tell: IntersectionObserverCallback;

  constructor(tell: IntersectionObserverCallback) {
    this.#tell = tell;
  }

  observe(): void {
    this.#tell([{ isIntersecting: true } as IntersectionObserverEntry], this as never);
  }

  disconnect(): void {}
}

test('a page counts as seen once it is drawn, not while it is white', async () => {
  vi.stubGlobal('IntersectionObserver', EverythingInView);
  const drawing = Promise.withResolvers<void>();
  const page = {
    pageNumber: 1,
    getViewport: () => ({ width: 1, height: 1 }),
    render: () => ({ promise: drawing.promise, cancel() {} }),
  };
  const onSeen = vi.fn();
  await act(async () => {
    render(
      <PdfPage page={page as never as PDFPageProxy} text="" count={1} onSeen={onSeen} onFailed={vi.fn()} />,
    );
  });
  expect(onSeen).not.toHaveBeenCalled();
  await act(async () => drawing.resolve());
  expect(onSeen).toHaveBeenCalledOnce();
});
