/**
 * Draws goods as SVG from a table of shapes on a 64 by 64 grid. An id has to pass isGoods first,
 * since the drawing function takes known goods and has no fallback.
 */
const shapes = {
  fridge:
    '<rect x="18" y="6" width="28" height="52" rx="3"/><path d="M18 24h28M23 13v6M23 30v10" fill="none"/>',
  phone: '<rect x="20" y="7" width="24" height="50" rx="4"/><path d="M29 51h6"/>',
  tablet: '<rect x="12" y="7" width="40" height="50" rx="4"/><path d="M29 52h6"/>',
  scooter:
    '<path d="M18 44h22c0-10 4-16 10-18M50 26l-5-13h-6M18 44c0-8 5-13 12-13h4" fill="none"/><circle cx="16" cy="48" r="7"/><circle cx="49" cy="48" r="7"/>',
} as const;
/**
 * Taken from the table's keys, so adding a shape is enough to make its id valid.
 */
export type Goods = keyof typeof shapes;

/**
 * Checks own keys, so "constructor" is no goods.
 */
export const isGoods = (id: string): id is Goods => Object.hasOwn(shapes, id);

/** In place of a photograph of what was bought. */
export const goodsPicture = (goods: Goods): string =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 64 64" width="256" height="256">
  <g fill="#CFE8F8" stroke="#383838" stroke-width="2.5" stroke-linecap="round" stroke-linejoin="round">${shapes[goods]}</g>
</svg>`;
