import { writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { encodeQR } from 'qr';

/** The browser plays it whenever a page opens the camera. */
const film = join(tmpdir(), `tiro-camera-${process.pid}.y4m`);

export const cameraArguments = [
  '--use-fake-device-for-media-stream',
  `--use-file-for-fake-video-capture=${film}`,
];

const width = 640;
const height = 480;
const white = 235;
const black = 16;

/** Holds a QR code before the camera, from its next opening on. */
export function showToCamera(code: string): void {
  const squares = encodeQR(code, 'raw');
  const scale = Math.floor((0.8 * height) / squares.length);
  const luma = Buffer.alloc(width * height, white);
  const side = squares.length * scale;
  const start = Math.floor((height - side) / 2) * width + Math.floor((width - side) / 2);
  for (let y = 0; y < side; y++) {
    for (let x = 0; x < side; x++) {
      if (squares[Math.floor(y / scale)]?.[Math.floor(x / scale)]) luma[start + y * width + x] = black;
    }
  }
  const noColor = Buffer.alloc((width * height) / 2, 128);
  const head = `YUV4MPEG2 W${width} H${height} F10:1 Ip A1:1 C420jpeg\n`;
  writeFileSync(film, Buffer.concat([Buffer.from(`${head}FRAME\n`), luma, noColor]));
}
