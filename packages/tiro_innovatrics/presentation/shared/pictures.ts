/*
 * Composes SVG markup from small string helpers and keeps it in one table by name. The hand-drawn
 * pictures share a 64 by 64 view box, so parts are combined by coordinates alone. The keys of the
 * table also feed the PictureName type and the check at run time, so a new entry extends both.
 */
import { drawnFrom, picture } from 'sarvo_ui';

const ink = 'stroke="#383838" stroke-width="2" stroke-linecap="round" stroke-linejoin="round"';

/** A face with something on it that must come off. */
const without = (thing: string) => `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 64 64">
  <g ${ink} fill="#FFFFFF">
    <path d="M10 60c2-10 11-14 22-14s20 4 22 14Z"/>
    <path d="M32 10c10 0 16 7 16 17s-6 21-16 21-16-11-16-21 6-17 16-17Z"/>
    <path fill="none" d="M26 40c3 3 9 3 12 0"/><path stroke-width="3" d="M25 27v.5M39 27v.5"/>
    ${thing}
  </g>
  <circle cx="50" cy="50" r="10" fill="#E11931" stroke="#FFFFFF" stroke-width="2"/>
  <path d="M46 46l8 8M54 46l-8 8" fill="none" stroke="#FFFFFF" stroke-width="2.5" stroke-linecap="round"/>
</svg>`;

/**
 * Has no svg element of its own: id_back wraps it in a group, which gives stroke and fill to the
 * shapes that set none.
 */
const back = `<rect x="7" y="15" width="50" height="34" rx="4"/><path fill="#383838" d="M7 21h50v6H7Z"/><path d="M13 34h14M13 41h20"/><rect x="40" y="33" width="11" height="9" rx="1.5"/>`;

/** Of a card lying on a table, as the camera sees it. */
const photo = (card: string) => `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 64 64">
  <rect x="2" y="10" width="60" height="44" rx="4" fill="#F0F7FC"/>
  <g ${ink} fill="#FFFFFF">${card}</g>
</svg>`;
/**
 * The card measures 40 by 26, with x and y as its top left corner. At 12, 19 its centre is 32, 32,
 * the middle of the view box.
 */
const card = (x: number, y: number) =>
  `<g transform="translate(${x} ${y})"><rect width="40" height="26" rx="3"/><circle cx="10" cy="10" r="4"/><path d="M5 20h10M20 8h14M20 14h14M20 20h9"/></g>`;
/**
 * The path must be drawn around 53, 51 in absolute coordinates, as it is not moved along with the
 * circle.
 */
const sign = (color: string, path: string) =>
  `<circle cx="53" cy="51" r="10" fill="${color}" stroke="#FFFFFF"/><path d="${path}" fill="none" stroke="#FFFFFF" stroke-width="2.5"/>`;
const good = sign('#35B520', 'M48.500 51l3 3.500 6-6.500');
const bad = sign('#E11931', 'M49.500 47.500l7 7M56.500 47.500l-7 7');

/**
 * In id_no_corners, the card at 32, 33 would reach to 72, 59. The nested svg ends at 62, 54 and
 * cuts it off there, while the badge stays outside it and whole.
 */
const pictures = {
  camera_access: picture('camera', { badge: 'cross', hasGround: true }),
  selfie: picture('person', { hasGround: true }),
  no_sunglasses: without(
    '<path fill="#383838" d="M18 24h12v4a6 6 0 0 1-12 0ZM34 24h12v4a6 6 0 0 1-12 0ZM30 25h4"/>',
  ),
  no_facemask: without('<path fill="#F0F7FC" d="M16 31c9 4 23 4 32 0-1 9-8 17-16 17s-15-8-16-17Z"/>'),
  no_cap: without('<path fill="#E11931" d="M15 21C15 4 49 4 49 21ZM49 21h9"/>'),
  'national-icon': picture('idCard'),
  id_front: picture('idCard'),
  id_back: `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 64 64"><g ${ink} fill="#FFFFFF">${back}</g></svg>`,
  id_approved: photo(card(12, 19) + good),
  id_no_corners: photo(
    `<svg x="2" y="10" width="60" height="44" viewBox="2 10 60 44">${card(32, 33)}</svg>${bad}`,
  ),
  id_blurry: photo(`<g opacity="0.25">${card(9, 17)}${card(12, 19)}${card(15, 21)}</g>${bad}`),
};
export type PictureName = keyof typeof pictures;

export const drawn = drawnFrom(pictures);

/** Not every kind of document that the back-end names has one. */
export const isPicture = (name: string): name is PictureName => Object.hasOwn(pictures, name);
