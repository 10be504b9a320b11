import { useEffect, useLayoutEffect, useRef, useState } from 'react';

const zooms = [1, 1.5, 2, 3, 4];

/** How much larger than its room the customer wants a page. The line that they read first stays in view. */
export function useZoom() {
  const area = useRef<HTMLElement>(null);
  const [zoom, setZoom] = useState(1);
  const last = useRef(zoom);

  useLayoutEffect(() => {
    const element = area.current;
    const growth = zoom / last.current;
    last.current = zoom;
    if (element === null || growth === 1) return;
    element.scrollLeft *= growth;
    element.scrollTop *= growth;
  }, [zoom]);

  useEffect(() => {
    // Expo's page for phones forbids two fingers.
    const viewport = document.querySelector<HTMLMetaElement>('meta[name="viewport"]');
    if (viewport) viewport.content = viewport.content.replace(/,\s*(maximum-scale|user-scalable)=[^,]*/g, '');
  }, []);

  const onTurn = (direction: 1 | -1) => setZoom(zooms[zooms.indexOf(zoom) + direction] ?? zoom);
  return { area, zoom, onTurn, isSmallest: zoom === zooms[0], isLargest: zoom === zooms.at(-1) };
}
