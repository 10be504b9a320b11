import type { PDFPageProxy } from 'pdfjs-dist';

type Viewport = ReturnType<PDFPageProxy['getViewport']>;

/** Slow phones take a few seconds. */
const mostSeconds = 30;

/**
 * Draws a page. What the library can't draw it leaves out, and what it lost it waits for without end: a page that
 * stays white fails either way.
 */
export function drawPage(page: PDFPageProxy, canvas: HTMLCanvasElement, viewport: Viewport) {
  const task = page.render({ canvas, viewport });
  let timer: ReturnType<typeof setInterval> | undefined;
  const timeIsUp = new Promise<never>((_, reject) => {
    let seconds = 0;
    // Nothing is drawn while the customer looks elsewhere.
    timer = setInterval(() => {
      if (!document.hidden && ++seconds === mostSeconds) reject(new Error('It is not drawn in time'));
    }, 1000);
  });
  const draw = async () => {
    await Promise.race([task.promise, timeIsUp]).finally(() => clearInterval(timer));
    if (isBlank(canvas) && (await hasText(page))) throw new Error('Nothing of it is drawn');
  };
  return { promise: draw(), cancel: () => task.cancel() };
}

/** Reads a few lines of points at a time, since most pages have something near their top. */
function isBlank(canvas: HTMLCanvasElement): boolean {
  const { width, height } = canvas;
  const context = canvas.getContext('2d');
  if (context === null) return false;
  const lines = 64;
  for (let top = 0; top < height; top += lines) {
    const { data } = context.getImageData(0, top, width, Math.min(lines, height - top));
    if (new Uint32Array(data.buffer).some((point) => point !== 0xffffffff)) return false;
  }
  return true;
}

async function hasText(page: PDFPageProxy): Promise<boolean> {
  const { items } = await page.getTextContent();
  return items.some((item) => 'str' in item && item.str.trim() !== '');
}
