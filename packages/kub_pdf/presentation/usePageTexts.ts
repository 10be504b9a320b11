import type { PDFPageProxy } from 'pdfjs-dist';
import { useEffect, useState } from 'react';

/**
 * The texts of all pages, since screen readers read on and search beyond those in view. They come one by one: the
 * library reads them on the thread that draws and scrolls.
 */
export function usePageTexts(pages: readonly PDFPageProxy[]): readonly string[] {
  const [texts, setTexts] = useState<readonly string[]>([]);
  useEffect(() => {
    let isGone = false;
    const readAll = async () => {
      let read: readonly string[] = [];
      for (const page of pages) {
        // The library itself doesn't let the browser draw in between.
        await new Promise((resolve) => setTimeout(resolve));
        const text = await textOf(page);
        if (isGone) return;
        read = [...read, text];
        setTexts(read);
      }
    };
    void readAll();
    return () => {
      isGone = true;
    };
  }, [pages]);
  return texts;
}

async function textOf(page: PDFPageProxy): Promise<string> {
  try {
    const { items } = await page.getTextContent();
    return items.map((item) => ('str' in item ? item.str : '')).join(' ');
  } catch {
    // The page is seen all the same.
    return '';
  }
}
