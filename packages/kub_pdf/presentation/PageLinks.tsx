/*
 * Lays one clickable element over each link of a page: a button where it leads to another page, an
 * anchor where it leads to an address. A click only calls `onGoTo` or `onOpen`; the caller does
 * the moving.
 */
import type { CSSProperties } from 'react';
import { unseen } from './unseen.ts';
import type { PageLink } from './usePageLinks.ts';

interface PageLinksProps {
  readonly links: readonly PageLink[];
  /** Of the page, in its points. */
  readonly width: number;
  readonly height: number;
  /** How many pages the document has. */
  readonly count: number;
  readonly onOpen: (address: string) => void;
  readonly onGoTo: (page: number) => void;
}

/** Lies over what is drawn of a page. */
export function PageLinks({ links, width, height, count, onOpen, onGoTo }: PageLinksProps) {
  return links.map((link, index) => {
    const [left, top, right, bottom] = link.box;
    // Shares of the page instead of pixels, so the places stay right at any zoom. On a page 600
    // points wide, a box from 60 to 180 gets left 10% and width 20%.
    const style: CSSProperties = {
      position: 'absolute',
      left: `${(100 * left) / width}%`,
      top: `${(100 * top) / height}%`,
      width: `${(100 * (right - left)) / width}%`,
      height: `${(100 * (bottom - top)) / height}%`,
    };
    // Two links may lead to the same place, so the target would not do as a key.
    const key = String(index);
    if ('page' in link) {
      return (
        <button
          key={key}
          type="button"
          aria-label={`${link.page}/${count}`}
          onClick={() => onGoTo(link.page)}
          style={{ ...style, ...bare }}
        />
      );
    }
    return (
      <a
        key={key}
        href={link.address}
        onClick={(event) => {
          // A phone's web view would go there itself.
          event.preventDefault();
          onOpen(link.address);
        }}
        style={style}
      >
        <span style={unseen}>{link.address}</span>
      </a>
    );
  });
}

const bare: CSSProperties = { padding: 0, border: 0, background: 'none', cursor: 'pointer' };
