import { act, render, screen } from '@testing-library/react';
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
    getTextContent: async () => ({ items: [] }),
  };
  const onSeen = vi.fn();
  await act(async () => {
    render(<PdfPage page={page as never as PDFPageProxy} count={1} onSeen={onSeen} onFailed={vi.fn()} />);
  });
  expect(onSeen).not.toHaveBeenCalled();
  await act(async () => drawing.resolve());
  expect(onSeen).toHaveBeenCalledOnce();
});

test('screen readers have the text of a page that nobody has scrolled to', async () => {
  vi.stubGlobal(
    'IntersectionObserver',
    class extends EverythingInView {
      override observe(): void {}
    },
  );
  const page = {
    pageNumber: 9,
    getViewport: () => ({ width: 1, height: 1 }),
    getTextContent: async () => ({ items: [{ str: 'Lãi suất' }] }),
  };
  await act(async () => {
    render(<PdfPage page={page as never as PDFPageProxy} count={9} onSeen={vi.fn()} onFailed={vi.fn()} />);
  });
  expect(screen.getByText('Lãi suất')).toBeTruthy();
});
