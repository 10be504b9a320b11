import { act, render } from '@testing-library/react';
import type { PDFPageProxy } from 'pdfjs-dist';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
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

const show = (page: object, props: { onSeen?: () => void; onFailed?: (error: unknown) => void }) =>
  act(async () => {
    render(
      <PdfPage
        page={{ pageNumber: 1, getViewport: () => ({ width: 1, height: 1 }), ...page } as PDFPageProxy}
        text=""
        count={1}
        onSeen={vi.fn()}
        onFailed={vi.fn()}
        {...props}
      />,
    );
  });

beforeEach(() => vi.stubGlobal('IntersectionObserver', EverythingInView));
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

test('a page counts as seen once it is drawn, not while it is white', async () => {
  const drawing = Promise.withResolvers<void>();
  const onSeen = vi.fn();
  await show({ render: () => ({ promise: drawing.promise, cancel() {} }) }, { onSeen });
  expect(onSeen).not.toHaveBeenCalled();
  await act(async () => drawing.resolve());
  expect(onSeen).toHaveBeenCalledOnce();
});

test.each([
  ['has text but stays white', 'Hợp đồng', 'Nothing of it is drawn'],
  ['is empty', ' ', undefined],
])('a page that %s', async (_, str, failure) => {
  const white = { data: new Uint8ClampedArray(4).fill(255) };
  vi.spyOn(HTMLCanvasElement.prototype, 'getContext').mockReturnValue({ getImageData: () => white } as never);
  const [onSeen, onFailed] = [vi.fn(), vi.fn()];
  const page = {
    render: () => ({ promise: Promise.resolve(), cancel() {} }),
    getTextContent: async () => ({ items: [{ str }] }),
  };
  await show(page, { onSeen, onFailed });
  expect(onFailed.mock.calls.map(([error]) => error.message)).toEqual(failure ? [failure] : []);
  expect(onSeen).toHaveBeenCalledTimes(failure ? 0 : 1);
});

test('a page that the library never finishes fails, but not while the customer looks elsewhere', async () => {
  vi.useFakeTimers();
  const isHidden = vi.spyOn(document, 'hidden', 'get').mockReturnValue(true);
  const onFailed = vi.fn();
  await show({ render: () => ({ promise: new Promise(() => {}), cancel() {} }) }, { onFailed });
  await act(() => vi.advanceTimersByTimeAsync(60_000));
  expect(onFailed).not.toHaveBeenCalled();
  isHidden.mockReturnValue(false);
  await act(() => vi.advanceTimersByTimeAsync(60_000));
  expect(onFailed).toHaveBeenCalledOnce();
});
