'use dom';

import type { PDFDocumentProxy, PDFPageProxy } from 'pdfjs-dist';
import { type CSSProperties, useEffect, useEffectEvent, useState } from 'react';
import { openPdf } from './openPdf.ts';
import { PdfPage } from './PdfPage.tsx';
import { Spinner } from './Spinner.tsx';
import { usePageTexts } from './usePageTexts.ts';
import { useWindow } from './useWindow.ts';
import { useZoom } from './useZoom.ts';
import { ZoomButtons, type ZoomNames } from './ZoomButtons.tsx';

interface PdfPagesProps {
  /** The document, or its Base64 form where only text reaches this component. */
  readonly data: string | Uint8Array;
  readonly pageSnap: boolean;
  readonly swipeHorizontal: boolean;
  readonly label: string;
  readonly zoomNames: ZoomNames;
  /** The keyboard and the screen reader go on here. */
  readonly takesFocus: boolean;
  readonly onRead: () => Promise<void>;
  /** Opens an address outside these pages. */
  readonly onLink: (address: string) => Promise<void>;
  readonly onFailed: (message: string) => Promise<void>;
  /** How phones show the web view that holds this component. */
  readonly dom?: object;
}

/** The pages of a document, drawn by the browser; phones have one built in. */
export default function PdfPages({
  data,
  pageSnap,
  swipeHorizontal,
  label,
  zoomNames,
  takesFocus,
  ...props
}: PdfPagesProps) {
  const { area, zoom, ...turning } = useZoom();
  const [shown, setShown] = useState<PDFDocumentProxy>();
  const [pages, setPages] = useState<readonly PDFPageProxy[]>([]);
  const isNarrow = useWindow(() => window.innerWidth < narrow);
  const texts = usePageTexts(pages);
  const fail = useEffectEvent((error: unknown) => void props.onFailed(String(error)));
  useEffect(() => {
    let isGone = false;
    const { document, close } = openPdf(data);
    document
      .then((pdf) => {
        if (!isGone) setShown(pdf);
        const numbers = Array.from({ length: pdf.numPages }, (_, index) => index + 1);
        return Promise.all(numbers.map((number) => pdf.getPage(number)));
      })
      .then(
        (loaded) => isGone || setPages(loaded),
        (error) => isGone || fail(error),
      );
    return () => {
      isGone = true;
      close();
    };
  }, [data]);
  useEffect(() => {
    if (!takesFocus) return;
    area.current?.focus({ preventScroll: true });
    // In a low window, whoever went on from below the document before would see only the end of this one.
    area.current?.scrollIntoView({ block: 'nearest' });
  }, [takesFocus, area]);
  const goTo = (number: number) => {
    const sheet = area.current?.children[number - 1];
    if (!(sheet instanceof HTMLElement)) return;
    sheet.tabIndex = -1;
    sheet.focus({ preventScroll: true });
    sheet.scrollIntoView();
  };
  const axis = swipeHorizontal ? 'x' : 'y';
  return (
    <>
      <section
        ref={area}
        aria-label={label}
        // A region that scrolls has to be in reach of the keyboard.
        // biome-ignore lint/a11y/noNoninteractiveTabindex: see above
        tabIndex={0}
        style={{
          ...style,
          ...(isNarrow && aboveButtons),
          flexDirection: swipeHorizontal ? 'row' : 'column',
          scrollSnapType: pageSnap && zoom === 1 ? `${axis} mandatory` : 'none',
        }}
      >
        {pages.length === 0 && <Spinner />}
        {pages.map((page, index) => (
          <PdfPage
            key={page.pageNumber}
            document={shown}
            page={page}
            text={texts[index] ?? ''}
            count={pages.length}
            zoom={zoom}
            onSeen={() => page === pages.at(-1) && void props.onRead()}
            onLink={(address) => void props.onLink(address)}
            onGoTo={goTo}
            onFailed={(error) => fail(`${page.pageNumber}: ${error}`)}
          />
        ))}
      </section>
      {pages.length > 0 && <ZoomButtons names={zoomNames} {...turning} />}
    </>
  );
}

/** Here a whole page is so low that the buttons would lie on its first lines. */
const narrow = 360;
const aboveButtons: CSSProperties = { bottom: 60, paddingBottom: 0 };

const style: CSSProperties = {
  position: 'absolute',
  inset: 0,
  display: 'flex',
  gap: 8,
  // The last lines can be scrolled clear of the buttons.
  paddingBottom: 60,
  overflow: 'auto',
  // Sideways, the browser would go back. Downwards, a low window scrolls on to what stands below the document.
  overscrollBehaviorX: 'contain',
  background: '#EDEDED',
};
