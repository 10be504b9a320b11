/*
 * Renders a single page against a hand-made page object and watches which callbacks it fires.
 * Visibility is faked, so drawing starts on mount, and each test decides through `render` whether
 * it finishes, stays white or hangs.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import type { PDFDocumentProxy, PDFPageProxy } from 'pdfjs-dist';
import type { ComponentProps } from 'react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { PdfPage } from './PdfPage.tsx';

/** Whatever it looks at is in view. */
class EverythingInView {
  readonly #tell: IntersectionObserverCallback;

  constructor(tell: IntersectionObserverCallback) {
    this.#tell = tell;
  }

  /**
   * Answers within the call itself, where a browser would answer later. The page is therefore near
   * at once, and its end counts as reached as soon as it is drawn.
   */
  observe(): void {
    this.#tell([{ isIntersecting: true } as IntersectionObserverEntry], this as never);
  }

  disconnect(): void {}
}

/**
 * What a test passes in `page` and `props` overrides the defaults. The async `act` lets the
 * promises started by the effects settle before the test goes on. Without a `document`, no links
 * are read.
 */
const show = (page: object, props: Partial<ComponentProps<typeof PdfPage>>) =>
  act(async () => {
    render(
      <PdfPage
        page={{ pageNumber: 1, getViewport: () => ({ width: 1, height: 1 }), ...page } as PDFPageProxy}
        text=""
        count={1}
        onSeen={vi.fn()}
        onLink={vi.fn()}
        onGoTo={vi.fn()}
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
  // One white point: four bytes of 255 read as 0xffffffff, the value that `drawPage` takes for
  // blank.
  const white = { data: new Uint8ClampedArray(4).fill(255) };
  vi.spyOn(HTMLCanvasElement.prototype, 'getContext').mockReturnValue({ getImageData: () => white } as never);
  const [onSeen, onFailed] = [vi.fn(), vi.fn()];
  // Drawing succeeds here, so the text alone decides: ' ' is trimmed to nothing, and a white page
  // without text is a finished one.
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
  // Sixty ticks pass, but none is counted while the document is hidden. After it is shown again,
  // the thirtieth tick rejects, and the remaining ones change nothing.
  await act(() => vi.advanceTimersByTimeAsync(60_000));
  expect(onFailed).not.toHaveBeenCalled();
  isHidden.mockReturnValue(false);
  await act(() => vi.advanceTimersByTimeAsync(60_000));
  expect(onFailed).toHaveBeenCalledOnce();
});

test('links lead out of the document, and to its pages; what runs a script leads nowhere', async () => {
  const [onLink, onGoTo] = [vi.fn(), vi.fn()];
  const link = { subtype: 'Link', rect: [0, 0, 1, 1] };
  const page = {
    render: () => ({ promise: Promise.resolve(), cancel() {} }),
    getTextContent: async () => ({ items: [] }),
    getViewport: () => ({
      width: 1,
      height: 1,
      // PDF counts upwards from the bottom, the screen downwards from the top. The corners of
      // `rect` become (0, 1) and (1, 0), which are then sorted into the box 0, 0, 1, 1.
      convertToViewportPoint: (x: number, y: number) => [x, 1 - y],
    }),
    // The second has neither `url` nor `dest`, so no link is made of it.
    getAnnotations: async () => [
      { ...link, url: 'https://a.test/terms' },
      { ...link, unsafeUrl: 'javascript:alert(1)' },
      { ...link, dest: 'annex' },
    ],
  };
  // The name 'annex' gives a page object, that gives index 2, and counting from 1 makes it page 3:
  // hence the button '3/5' and the call with 3.
  const document = { getDestination: async () => [{ num: 4 }], getPageIndex: async () => 2 };
  await show(page, { document: document as unknown as PDFDocumentProxy, onLink, onGoTo, count: 5 });
  const address = screen.getByRole('link', { name: 'https://a.test/terms' });
  // `fireEvent` returns false when a handler has called `preventDefault`.
  expect(fireEvent.click(address), 'the page itself goes there').toBe(false);
  fireEvent.click(screen.getByRole('button', { name: '3/5' }));
  expect([onLink.mock.calls, onGoTo.mock.calls]).toEqual([[['https://a.test/terms']], [[3]]]);
});
