/**
 * Draws the wide cover of a blog post as SVG, from a table that gives a ground colour and a
 * drawing for each known post id. Drawings use a 64 by 64 grid and inherit white fill and dark
 * stroke from the group around them. An id outside the table gives undefined.
 */
const covers: Readonly<Record<string, readonly [ground: string, drawing: string]>> = {
  'post-budget': ['#E5F3FB', '<path d="M32 32V8a24 24 0 1 1-24 24Z"/><path d="M26 26H4A22 22 0 0 1 26 4Z"/>'],
  'post-scam': [
    '#FFF2F3',
    '<rect x="18" y="6" width="28" height="52" rx="5"/><path d="M32 18v16M32 43v.1" stroke-width="5"/>',
  ],
  'post-due-date': [
    '#FFF8DC',
    '<rect x="8" y="12" width="48" height="44" rx="5"/><path d="M8 25h48M20 6v11M44 6v11M23 41l7 6 12-13"/>',
  ],
  'post-card': ['#E9F7E7', '<rect x="6" y="14" width="52" height="36" rx="5"/><path d="M6 26h52M14 40h13"/>'],
  'post-emergency': [
    '#F0F7FC',
    '<path d="M6 34a26 26 0 0 1 52 0Z"/><path d="M32 34v17a6 6 0 0 1-12 0M32 4v4" fill="none"/>',
  ],
  'post-link': [
    '#FFF2F3',
    '<path d="M32 7l21 8v15c0 13-8 22-21 27C19 52 11 43 11 30V15Z"/><path d="M24 24l16 16M40 24L24 40"/>',
  ],
  'post-sale': [
    '#FFF8DC',
    '<path d="M12 20h40l4 36H8Z"/><path d="M22 26v-8a10 10 0 0 1 20 0v8" fill="none"/>',
  ],
  'post-gift': [
    '#E9F7E7',
    '<path d="M10 28h44v28H10ZM6 18h52v10H6Z"/><path d="M32 18v38M32 18c-6-14-20-10-16 0M32 18c6-14 20-10 16 0" fill="none"/>',
  ],
};

/** In place of the picture above a blog post. Its middle is a square that may stand alone. */
export function coverPicture(postId: string): string | undefined {
  // The empty array lets an unknown id be taken apart too, leaving both parts undefined.
  const [ground, drawing] = covers[postId] ?? [];
  if (ground === undefined) return undefined;
  // The shift centres the drawing: (240 - 64) / 2 = 88 and (120 - 64) / 2 = 28. It spans 88 to 152
  // across, well within the middle square from 60 to 180.
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 240 120" width="960" height="480">
  <path fill="${ground}" d="M0 0h240v120H0Z"/>
  <g transform="translate(88 28)" fill="#FFFFFF" stroke="#383838" stroke-width="3" stroke-linecap="round" stroke-linejoin="round">${drawing}</g>
</svg>`;
}
