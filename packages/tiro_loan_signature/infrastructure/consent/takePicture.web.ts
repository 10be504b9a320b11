import type { DrawnSignature } from './DrawnSignature.ts';

/** The picture of a signature as a data address. */
export async function takePicture({ area, strokes }: DrawnSignature): Promise<string> {
  // In the browser, a view is an element.
  const { width, height } = (area.current as unknown as HTMLElement).getBoundingClientRect();
  const canvas = document.createElement('canvas');
  const ink = canvas.getContext('2d');
  if (ink === null) throw new Error('This browser draws no pictures');
  const density = window.devicePixelRatio;
  canvas.width = width * density;
  canvas.height = height * density;
  ink.scale(density, density);
  for (const stroke of strokes) ink.fill(new Path2D(stroke));
  return canvas.toDataURL('image/png');
}
