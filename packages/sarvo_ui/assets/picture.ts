import { type Motif, motifs } from './motifs.ts';

const badges = {
  add: ['#0077C8', 'M45 50h10M50 45v10'],
  alert: ['#E1861B', 'M50 45v6M50 55h.01'],
  check: ['#35B520', 'M45.5 50l3 3.5 6-6.5'],
  cross: ['#BD0811', 'M46.5 46.500l7 7M53.5 46.500l-7 7'],
} as const;

interface PictureOptions {
  /** Stands at the lower right: what became of the thing, or what to do with it. */
  readonly badge?: keyof typeof badges;
  /** Lays a pale disc under the picture. */
  readonly hasGround?: boolean;
  readonly isGrey?: boolean;
}

const pen = 'fill="#FFFFFF" stroke="#383838" stroke-width="2" stroke-linecap="round" stroke-linejoin="round"';

/** Markup of a small picture, 64 by 64: all of the app's are made of the same things. */
export function picture(motif: Motif, { badge, hasGround, isGrey }: PictureOptions = {}): string {
  const ground = hasGround ? '<circle cx="32" cy="32" r="32" fill="#F0F7FC"/>' : '';
  const size = hasGround ? ' transform="translate(10 10) scale(0.6875)"' : '';
  const content = `${ground}<g ${pen}${size}>${motifs[motif]}</g>${badge ? drawBadge(badge) : ''}`;
  const markup = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 64 64">${content}</svg>`;
  return isGrey ? inGrey(markup) : markup;
}

function drawBadge(badge: keyof typeof badges): string {
  const [color, sign] = badges[badge];
  return `<circle cx="50" cy="50" r="10" fill="${color}" stroke="#FFFFFF" stroke-width="2"/>
    <path d="${sign}" fill="none" stroke="#FFFFFF" stroke-width="2.5" stroke-linecap="round" stroke-linejoin="round"/>`;
}

/** The same picture without colour, and paler: something that can't be used. */
export function inGrey(markup: string): string {
  return markup.replace(/#([0-9A-F]{2})([0-9A-F]{2})([0-9A-F]{2})/gi, (_, ...parts: string[]) => {
    const [red = 0, green = 0, blue = 0] = parts.slice(0, 3).map((part) => Number.parseInt(part, 16));
    const brightness = 0.3 * red + 0.59 * green + 0.11 * blue;
    const grey = Math.round(255 - 0.6 * (255 - brightness));
    return `#${grey.toString(16).padStart(2, '0').repeat(3)}`;
  });
}
