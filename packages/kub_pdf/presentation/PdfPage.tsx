import type { PDFDocumentProxy, PDFPageProxy } from 'pdfjs-dist';
import { type CSSProperties, useEffect, useEffectEvent, useRef, useState } from 'react';
import { drawPage } from './drawPage.ts';
import { PageLinks } from './PageLinks.tsx';
import { unseen } from './unseen.ts';
import { usePageLinks } from './usePageLinks.ts';
import { useWindow } from './useWindow.ts';

interface PdfPageProps {
  /** Knows where its links lead. */
  readonly document?: PDFDocumentProxy | undefined;
  readonly page: PDFPageProxy;
  /** For screen readers; empty until it is read. */
  readonly text: string;
  /** How many the document has. */
  readonly count: number;
  /** How many times as wide as its room. */
  readonly zoom?: number;
  /** The page is drawn, and in view. */
  readonly onSeen: () => void;
  readonly onLink: (address: string) => void;
  readonly onGoTo: (page: number) => void;
  readonly onFailed: (error: unknown) => void;
}

/** Enough points for a page that is drawn larger with two fingers. */
const leastDensity = 2;
/** Phones draw no canvas that is much larger, and have little memory for several. */
const mostPoints = 8_000_000;

/** Browsers that zoom need more points for the same page. */
const density = () => Math.max(leastDensity, window.devicePixelRatio);

/** One page, as wide as fits, or larger. It is drawn when it comes near. */
export function PdfPage({ document, page, text, count, zoom = 1, onSeen, onFailed, ...links }: PdfPageProps) {
  const slot = useRef<HTMLDivElement>(null);
  const end = useRef<HTMLDivElement>(null);
  const canvas = useRef<HTMLCanvasElement>(null);
  const [isNear, setIsNear] = useState(false);
  const [isDrawn, setIsDrawn] = useState(false);
  const [isWhole, setIsWhole] = useState(false);
  const fail = useEffectEvent(onFailed);
  const see = useEffectEvent(onSeen);
  const { pageNumber: number } = page;
  const { width, height } = page.getViewport({ scale: 1 });
  const room = useWindow(() => window.innerWidth * density());

  useEffect(() => {
    if (slot.current === null) return;
    const observer = new IntersectionObserver(
      (entries) => setIsNear(entries.at(-1)?.isIntersecting ?? false),
      {
        root: slot.current.parentElement,
        rootMargin: '100%',
      },
    );
    observer.observe(slot.current);
    return () => observer.disconnect();
  }, []);

  useEffect(() => {
    const sheet = slot.current;
    const area = sheet?.parentElement;
    if (!area) return;
    const observer = new ResizeObserver(() => setIsWhole(sheet.offsetHeight <= area.clientHeight));
    for (const element of [area, sheet]) observer.observe(element);
    return () => observer.disconnect();
  }, []);

  useEffect(() => {
    if (!isDrawn || end.current === null) return;
    // A page may be larger than the screen: who has come to its end has seen it.
    const observer = new IntersectionObserver((entries) => {
      if (entries.some((entry) => entry.isIntersecting)) see();
    });
    observer.observe(end.current);
    return () => observer.disconnect();
  }, [isDrawn]);

  useEffect(() => {
    if (!isNear || canvas.current === null || slot.current === null) return;
    const wanted = (slot.current.clientWidth / width) * density();
    const viewport = page.getViewport({ scale: Math.min(wanted, Math.sqrt(mostPoints / (width * height))) });
    canvas.current.width = viewport.width;
    canvas.current.height = viewport.height;
    let isGone = false;
    const drawing = drawPage(page, canvas.current, viewport);
    drawing.promise.then(
      () => isGone || setIsDrawn(true),
      (error) => isGone || fail(error),
    );
    return () => {
      isGone = true;
      drawing.cancel();
      setIsDrawn(false);
    };
  }, [page, isNear, width, height, zoom, room]);

  const size = { width: `${100 * zoom}%`, aspectRatio: `${width} / ${height}` };
  // Safari comes to rest on the middle of a page higher than its room: by keys, nobody would get to its end.
  const scrollSnapAlign = isWhole ? 'center' : 'none center';
  return (
    <div ref={slot} style={{ ...slotStyle, ...size, scrollSnapAlign }}>
      {isNear && <canvas ref={canvas} aria-hidden style={canvasStyle} />}
      <p style={unseen}>{text}</p>
      <PageLinks
        links={usePageLinks(page, document, isNear)}
        {...{ width, height, count }}
        onOpen={links.onLink}
        onGoTo={links.onGoTo}
      />
      {count > 1 && (
        <span style={numberStyle}>
          {`${number}/${count}`}
          {number < count && <span aria-hidden> ↓</span>}
        </span>
      )}
      <div ref={end} style={endStyle} />
    </div>
  );
}

const slotStyle: CSSProperties = {
  position: 'relative',
  flex: 'none',
  background: '#FFFFFF',
};
const canvasStyle: CSSProperties = { display: 'block', width: '100%', height: '100%' };
const endStyle: CSSProperties = { position: 'absolute', bottom: 0, width: '100%', height: 1 };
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
