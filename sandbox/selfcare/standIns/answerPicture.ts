/*
 * Draws small line icons for the answers of a multiple-choice question, as SVG text made without
 * any image file. An id loses its "answer-" mark, the rest is looked up in a table of shapes, and
 * the shared icon frame adds size, colours and stroke. An id with no shape gives undefined, so the
 * caller can go on to other kinds of picture.
 */
import { icon } from './icon.ts';

/**
 * Coordinates lie on the 64 by 64 ground of the icon frame. Open lines say fill="none", or they
 * would take the frame's fill and show as solid patches.
 */
const shapes = {
  apart:
    '<circle cx="16" cy="24" r="7"/><circle cx="48" cy="24" r="7"/><path d="M6 50c1-9 4-13 10-13s9 4 10 13ZM38 50c1-9 4-13 10-13s9 4 10 13ZM32 12v40"/>',
  bag: '<path d="M12 22h40l3 32H9Z"/><path d="M23 28V18c0-12 18-12 18 0v10" fill="none"/>',
  ball: '<circle cx="32" cy="32" r="22"/><path d="M10 32h44M32 10c-9 14-9 30 0 44M32 10c9 14 9 30 0 44" fill="none"/>',
  book: '<path d="M32 18c-6-5-14-6-22-6v36c8 0 16 1 22 6 6-5 14-6 22-6V12c-8 0-16 1-22 6ZM32 18v36"/>',
  candle: '<path d="M25 28h14v26H25ZM32 10c5 6 5 11 0 14-5-3-5-8 0-14Z"/>',
  cap: '<path d="M6 26l26-12 26 12-26 12Z"/><path d="M18 32v12c8 6 20 6 28 0V32M58 26v16" fill="none"/>',
  car: '<path d="M8 40l5-14h38l5 14v10H8Z"/><circle cx="20" cy="50" r="5"/><circle cx="44" cy="50" r="5"/>',
  couple:
    '<circle cx="22" cy="22" r="8"/><circle cx="42" cy="22" r="8"/><path d="M8 52c1-12 7-17 14-17 4 0 7 1 10 4 3-3 6-4 10-4 7 0 13 5 14 17Z"/>',
  dots: '<circle cx="14" cy="32" r="4"/><circle cx="32" cy="32" r="4"/><circle cx="50" cy="32" r="4"/>',
  hammer: '<path d="M12 14h30v12H12Z"/><path d="M27 26v28" fill="none"/>',
  heart:
    '<path d="M32 53C14 40 9 31 9 23c0-7 5-12 11-12 5 0 9 3 12 8 3-5 7-8 12-8 6 0 11 5 11 12 0 8-5 17-23 30Z"/>',
  house: '<path d="M10 30L32 11l22 19v23H10Z"/><path d="M26 53V38h12v15" fill="none"/>',
  key: '<circle cx="22" cy="24" r="11"/><path d="M30 32l20 20M42 44l6-6" fill="none"/>',
  medicine:
    '<rect x="9" y="16" width="46" height="38" rx="5"/><path d="M32 26v18M23 35h18M24 16v-6h16v6" fill="none"/>',
  music: '<circle cx="20" cy="46" r="8"/><path d="M28 46V12l22 6v10L28 22" fill="none"/>',
  pencil: '<path d="M12 52l4-14 26-26 10 10-26 26Z"/>',
  person: '<circle cx="32" cy="22" r="11"/><path d="M11 54c2-12 10-17 21-17s19 5 21 17Z"/>',
  plane: '<path d="M8 30l48-18-16 42-9-17Z"/>',
  rings: '<circle cx="24" cy="34" r="14" fill="none"/><circle cx="40" cy="34" r="14" fill="none"/>',
  sofa: '<path d="M16 32V18h32v14"/><path d="M8 30h8v10h32V30h8v20H8Z"/>',
} as const;
/**
 * Follows the keys of the table, so a new shape widens the type by itself.
 */
export type AnswerPicture = keyof typeof shapes;

/** In place of the pictures of answers to choose from: "answer-house". */
export function answerPicture(id: string): string | undefined {
  // An id without the mark passes unchanged: "answer-house" and "house" both give "house".
  const name = id.replace('answer-', '');
  // Object.hasOwn leaves out inherited names such as "toString", which makes the cast to
  // AnswerPicture hold.
  return Object.hasOwn(shapes, name) ? icon(shapes[name as AnswerPicture]) : undefined;
}
