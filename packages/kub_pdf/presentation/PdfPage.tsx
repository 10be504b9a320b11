import type { PDFPageProxy } from 'pdfjs-dist';
import { type CSSProperties, useEffect, useEffectEvent, useRef, useState } from 'react';

interface PdfPageProps {
  readonly page: PDFPageProxy;
  /** How many the document has. */
  readonly count: number;
  /** The page is drawn, and in view. */
  readonly onSeen: () => void;
  readonly onFailed: (error: unknown) => void;
}

/** Enough points for a page that is drawn larger with two fingers. */
const leastDensity = 2;

/** One page, as large as fits. It is drawn when it comes near. */
export function PdfPage({ page, count, onSeen, onFailed }: PdfPageProps) {
  const slot = useRef<HTMLDivElement>(null);
  const canvas = useRef<HTMLCanvasElement>(null);
  const [isNear, setIsNear] = useState(false);
  const [isDrawn, setIsDrawn] = useState(false);
  const [text, setText] = useState('');
  const fail = useEffectEvent(onFailed);
  const see = useEffectEvent(onSeen);
  const { pageNumber: number } = page;

  useEffect(() => {
    if (slot.current === null) return;
    const observer = new IntersectionObserver(
      (entries) => {
        if (entries.some((entry) => entry.isIntersecting)) setIsNear(true);
      },
      { rootMargin: '100%' },
    );
    observer.observe(slot.current);
    return () => observer.disconnect();
  }, []);

  useEffect(() => {
    if (!isDrawn || slot.current === null) return;
    const observer = new IntersectionObserver(
      (entries) => {
        if (entries.some((entry) => entry.isIntersecting)) see();
      },
      { threshold: 0.5 },
    );
    observer.observe(slot.current);
    return () => observer.disconnect();
  }, [isDrawn]);

  useEffect(() => {
    if (!isNear || canvas.current === null || slot.current === null) return;
    const { width, height } = page.getViewport({ scale: 1 });
    const fit = Math.min(slot.current.clientWidth / width, slot.current.clientHeight / height);
    const viewport = page.getViewport({ scale: fit * Math.max(leastDensity, window.devicePixelRatio) });
    canvas.current.width = viewport.width;
    canvas.current.height = viewport.height;
    const task = page.render({ canvas: canvas.current, viewport });
    task.promise.then(
      () => setIsDrawn(true),
      (error) => error?.name === 'RenderingCancelledException' || fail(error),
    );
    page.getTextContent().then(
      ({ items }) => setText(items.map((item) => ('str' in item ? item.str : '')).join(' ')),
      // The page is seen all the same.
      () => {},
    );
    return () => task.cancel();
  }, [page, isNear]);

  return (
    <div ref={slot} style={slotStyle}>
      <canvas ref={canvas} aria-hidden style={canvasStyle} />
      <p style={unseen}>{text}</p>
      {count > 1 && <span style={numberStyle}>{`${number}/${count}${number < count ? ' ↓' : ''}`}</span>}
    </div>
  );
}

const slotStyle: CSSProperties = {
  position: 'relative',
  flex: 'none',
  width: '100%',
  height: '100%',
  display: 'flex',
  alignItems: 'center',
  justifyContent: 'center',
  scrollSnapAlign: 'center',
};
const canvasStyle: CSSProperties = { maxWidth: '100%', maxHeight: '100%', background: '#FFFFFF' };
const numberStyle: CSSProperties = {
  position: 'absolute',
  right: 8,
  bottom: 8,
  padding: '2px 10px',
  borderRadius: 12,
  background: '#333333CC',
  color: '#FFFFFF',
  font: '14px sans-serif',
};
/** For screen readers. */
const unseen: CSSProperties = {
  position: 'absolute',
  width: 1,
  height: 1,
  margin: 0,
  overflow: 'hidden',
  clipPath: 'inset(50%)',
  whiteSpace: 'nowrap',
};
