import type { PDFDocumentProxy, PDFPageProxy } from 'pdfjs-dist';
import { useEffect, useState } from 'react';

/** A place on a page that leads to an address, or to another page. */
export type PageLink = {
  /** Left, top, right and bottom, in points of the page. */
  readonly box: readonly [number, number, number, number];
} & ({ readonly address: string } | { readonly page: number });

/** What the library gives for it. */
interface Annotation {
  readonly subtype: string;
  readonly rect: number[];
  readonly url?: string;
  readonly dest?: string | readonly unknown[] | null;
}

const known = /^(https?|mailto|tel):/i;

/** The links of a page, once it is near. */
export function usePageLinks(page: PDFPageProxy, document: PDFDocumentProxy | undefined, isNear: boolean) {
  const [links, setLinks] = useState<readonly PageLink[]>([]);
  useEffect(() => {
    if (!isNear || !document) return;
    let isGone = false;
    readLinks(page, document).then(
      (read) => isGone || setLinks(read),
      // The page is seen all the same.
      () => {},
    );
    return () => {
      isGone = true;
    };
  }, [page, document, isNear]);
  return links;
}

async function readLinks(page: PDFPageProxy, document: PDFDocumentProxy): Promise<readonly PageLink[]> {
  const viewport = page.getViewport({ scale: 1 });
  const annotations: readonly Annotation[] = await page.getAnnotations();
  const read = annotations.map(async ({ subtype, rect, url = '', dest }): Promise<readonly PageLink[]> => {
    if (subtype !== 'Link') return [];
    const [x1 = 0, y1 = 0] = viewport.convertToViewportPoint(rect[0] ?? 0, rect[1] ?? 0);
    const [x2 = 0, y2 = 0] = viewport.convertToViewportPoint(rect[2] ?? 0, rect[3] ?? 0);
    const box = [Math.min(x1, x2), Math.min(y1, y2), Math.max(x1, x2), Math.max(y1, y2)] as const;
    if (known.test(url)) return [{ box, address: url }];
    const number = dest ? await pageOf(dest, document).catch(() => undefined) : undefined;
    return number === undefined ? [] : [{ box, page: number }];
  });
  return (await Promise.all(read)).flat();
}

/** A destination begins with the page, by its number or its object; some have a name. */
async function pageOf(dest: string | readonly unknown[], document: PDFDocumentProxy): Promise<number> {
  const [place] = (typeof dest === 'string' ? await document.getDestination(dest) : dest) ?? [];
  const index = typeof place === 'number' ? place : await document.getPageIndex(place as never);
  return index + 1;
}
