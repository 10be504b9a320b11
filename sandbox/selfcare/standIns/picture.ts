import { createHash } from 'node:crypto';
import { png } from './png.ts';

/** A soft gradient in a colour of its own for each id. */
export function picture(id: string): Uint8Array<ArrayBuffer> {
  const [red = 0, green = 0, blue = 0] = createHash('sha1').update(id).digest();
  const shade = (channel: number, part: number) => 120 + Math.round((channel / 255) * 90 + part * 40);
  return png(64, 36, (x, y) => [shade(red, x / 64), shade(green, y / 36), shade(blue, x / 64)]);
}

const side = 29;

/** Looks like a QR code, and is none. */
export function qrPicture(id: string): Uint8Array<ArrayBuffer> {
  const bits = createHash('sha512').update(id).digest();
  const inCorner = (x: number, y: number) => Math.max(Math.abs(x - 3), Math.abs(y - 3));
  return png(side * 8, side * 8, (px, py) => {
    const [x, y] = [Math.floor(px / 8), Math.floor(py / 8)];
    const corners = [inCorner(x, y), inCorner(side - 1 - x, y), inCorner(x, side - 1 - y)];
    const ring = Math.min(...corners);
    const index = (x * side + y) % (bits.length * 8);
    const isDark = ring <= 4 ? ring !== 2 && ring !== 4 : ((bits[index >> 3] ?? 0) >> (index & 7)) & 1;
    return isDark ? [0, 0, 0] : [255, 255, 255];
  });
}

/** A pale square with a line along its border, so that a map can be seen to move. */
export const tile = (): Uint8Array<ArrayBuffer> =>
  png(256, 256, (x, y) => (x === 0 || y === 0 ? [190, 200, 205] : [232, 238, 233]));
