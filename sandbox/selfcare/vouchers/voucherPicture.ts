/*
 * Turns an image id into SVG text, or into undefined where the id names no drawing. The part
 * before the hyphen chooses between a small icon and a wide picture, and the part after it chooses
 * the drawing.
 */
import { icon } from '../standIns/icon.ts';

/**
 * Each entry is a background colour and shapes on a 64 by 64 grid. The picture scales the grid by
 * 0.9 to 57.6 and centres it: (160 - 57.6) / 2 = 51.2 across and (90 - 57.6) / 2 = 16.2 down.
 */
const drawings = {
  bag: ['#E5F3FB', '<path d="M12 22h40l3 34H9Z"/><path d="M23 30V18c0-12 18-12 18 0v12" fill="none"/>'],
  bowl: [
    '#FFF2F3',
    '<path d="M6 32h52c0 13-9 22-18 24H24C15 54 6 45 6 32Z"/><path d="M22 23c-4-5 4-7 0-13M32 23c-4-5 4-7 0-13M42 23c-4-5 4-7 0-13" fill="none"/>',
  ],
  cup: ['#FFF8DC', '<path d="M15 20h34l-5 38H20Z"/><path d="M12 20h40M32 20l5-15h8M18 36h28" fill="none"/>'],
  flower: [
    '#FFF2F3',
    '<circle cx="32" cy="15" r="10"/><circle cx="48" cy="27" r="10"/><circle cx="42" cy="46" r="10"/><circle cx="22" cy="46" r="10"/><circle cx="16" cy="27" r="10"/><circle cx="32" cy="33" r="8"/>',
  ],
  plane: ['#E5F3FB', '<path d="M6 30l52-20-18 46-10-18Z"/><path d="M30 38l28-28" fill="none"/>'],
  shirt: ['#E9F7E7', '<path d="M22 8c4 7 16 7 20 0l16 9-7 14-7-3v30H20V28l-7 3-7-14Z"/>'],
  ticket: [
    '#E9F7E7',
    '<path d="M6 18h52v9a6 6 0 0 0 0 12v9H6v-9a6 6 0 0 0 0-12Z"/><path d="M40 18v30" stroke-dasharray="4 6" fill="none"/>',
  ],
} as const;
export type VoucherDrawing = keyof typeof drawings;

/** In place of a photograph of what vouchers are for, "voucher-cup", and the icon of a category, "vouchers-cup". */
export function voucherPicture(id: string): string | undefined {
  const [kind, name = ''] = id.split('-');
  // An own-property check keeps inherited names such as "toString" out, which is what makes the
  // cast below hold.
  if (!kind?.startsWith('voucher') || !Object.hasOwn(drawings, name)) return undefined;
  const [ground, drawing] = drawings[name as VoucherDrawing];
  if (kind === 'vouchers') return icon(drawing);
  // Its middle is a square that may stand alone.
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 160 90" width="1280" height="720">
  <path fill="${ground}" d="M0 0h160v90H0Z"/>
  <g transform="translate(51.2 16.2) scale(0.9)" fill="#FFFFFF" stroke="#E11931" stroke-width="3" stroke-linecap="round" stroke-linejoin="round">${drawing}</g>
</svg>`;
}
