/*
 * Draws what the browser's fake camera sees. Both show functions paint a grey picture of 640 by
 * 480 in memory and pass it to `shoot`, which writes it as a film of one frame. The file name
 * holds the process id, so the browser has to be started with `cameraArguments` from the same
 * process that draws.
 */
import { rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { encodeQR } from 'qr';

/** The browser plays it whenever a page opens the camera. */
const film = join(tmpdir(), `tiro-camera-${process.pid}.y4m`);

export const cameraArguments = [
  '--use-fake-device-for-media-stream',
  `--use-file-for-fake-video-capture=${film}`,
];

export const dropFilm = () => rmSync(film, { force: true });

const width = 640;
const height = 480;
/**
 * Brightness as video counts it, from 16 for black to 235 for white.
 */
const white = 235;
const black = 16;

/** Holds a QR code before the camera, from its next opening on. */
export function showToCamera(code: string): void {
  const squares = encodeQR(code, 'raw');
  // Whole pixels per square, within 80% of the height so that a white margin stays: for 29 rows,
  // 384 / 29 gives 13, and a side of 377.
  const scale = Math.floor((0.8 * height) / squares.length);
  const luma = Buffer.alloc(width * height, white);
  const side = squares.length * scale;
  // Index of the top left pixel of the centred code: a side of 377 starts 51 rows down and 131
  // columns in, at 32771.
  const start = Math.floor((height - side) / 2) * width + Math.floor((width - side) / 2);
  for (let y = 0; y < side; y++) {
    for (let x = 0; x < side; x++) {
      if (squares[Math.floor(y / scale)]?.[Math.floor(x / scale)]) luma[start + y * width + x] = black;
    }
  }
  shoot(luma);
}

/**
 * Positions count from the centre of the picture, and the sizes are half axes: 98 by 130 covers
 * 196 by 260 pixels.
 */
type Ellipse = readonly [x: number, y: number, width: number, height: number, light: number];

const mirrored = ([x, y, ...rest]: Ellipse): Ellipse => [-x, y, ...rest];
const eye: readonly Ellipse[] = [
  [-40, -46, 26, 6, 40],
  [-40, -25, 20, 10, 235],
  [-40, -25, 9, 9, 50],
  [-9, 28, 5, 4, 95],
];
/** Nobody's: enough for a program to take it for one. */
const face: readonly Ellipse[] = [
  [0, 240, 190, 110, 80],
  [0, 130, 40, 60, 145],
  [0, -30, 118, 150, 35],
  [0, 0, 98, 130, 175],
  ...eye,
  ...eye.map(mirrored),
  [0, 5, 13, 28, 195],
  [0, 68, 34, 9, 105],
  [0, 65, 34, 3, 55],
];

/** Sits down before the camera, from its next opening on. */
export function showFaceToCamera(): void {
  const luma = Buffer.alloc(width * height, 205);
  // Later shapes paint over earlier ones, so the order of the list matters: the big ones would
  // hide the eyes if they came last.
  for (const [x, y, halfWidth, halfHeight, light] of face) {
    const isInside = (column: number, row: number) =>
      ((column - width / 2 - x) / halfWidth) ** 2 + ((row - height / 2 - y) / halfHeight) ** 2 <= 1;
    for (let row = 0; row < height; row++)
      for (let column = 0; column < width; column++)
        if (isInside(column, row)) luma[row * width + column] = light;
  }
  shoot(luma);
}

function shoot(luma: Buffer): void {
  // Two colour planes with a quarter of the pixels each, 153600 bytes together; 128 is neutral, so
  // the picture stays grey.
  const noColor = Buffer.alloc((width * height) / 2, 128);
  const head = `YUV4MPEG2 W${width} H${height} F10:1 Ip A1:1 C420jpeg\n`;
  writeFileSync(film, Buffer.concat([Buffer.from(`${head}FRAME\n`), luma, noColor]));
}
