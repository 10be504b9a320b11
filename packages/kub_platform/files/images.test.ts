/*
 * Tests how photos are shrunk and how image addresses are built. The image tools are replaced by a
 * record of calls and a table of sizes, so no real picture is needed and the order of steps can be
 * compared.
 */
import { settled, testFlags } from 'sarvo_shared_core/testing';
import { describe, expect, it } from 'vitest';
import type { IImageTools } from './IImageTools.ts';
import { ImageProcessor } from './ImageProcessor.ts';
import { ImageServiceProd } from './ImageServiceProd.ts';

const kib = 1024;

/** Pictures by path: their sizes. Encoding gives the next of `results`. */
function setUp(size: number, ...results: number[]) {
  const sizes = new Map([['photo.jpg', size]]);
  // Holds encodings and moves in order, but not measurements.
  const calls: unknown[] = [];
  const tools: IImageTools = {
    sizeOf: async (path) => sizes.get(path) ?? 0,
    async encode(path, quality, wanted) {
      calls.push([path, quality, wanted]);
      // Numbered by all calls so far, moves included. The encodings come first, so the numbers
      // match `results`.
      const result = `encoded ${calls.length}`;
      sizes.set(result, results[calls.length - 1] ?? 0);
      // The same width and height each time, whatever was asked for.
      return { path: result, width: 3000, height: 4000 };
    },
    async move(path, to) {
      calls.push([path, to]);
      return to;
    },
  };
  return { processor: new ImageProcessor(tools), calls };
}

describe('a photo to be sent', () => {
  // Each case lists the photo's size, then the size after the first encoding. The last one goes
  // from 2000 KiB to a limit of 500 KiB, a quarter, so each side is halved.
  it.each([
    ['small already', [500 * kib], []],
    [
      'small once encoded again',
      [501 * kib, 400 * kib],
      [
        ['photo.jpg', 0.8, undefined],
        ['encoded 1', 'photo.jpg'],
      ],
    ],
    [
      'still four times too large',
      [9000 * kib, 2000 * kib],
      [
        ['photo.jpg', 0.8, undefined],
        ['photo.jpg', 0.8, { width: 1500, height: 2000 }],
        ['encoded 2', 'photo.jpg'],
      ],
    ],
  ] as const)('is scaled down only as needed: %s', async (_, [size, ...results], expected) => {
    const { processor, calls } = setUp(size, ...results);
    expect(await processor.resizeImage('photo.jpg')).toBe('photo.jpg');
    expect(calls).toEqual(expected);
  });

  // The sizes lie just below the lower limit, exactly on the upper one and above it.
  it.each([
    [99_999, 'photo.jpg', undefined],
    [500_000, 'photo_out.jpg', 0.8],
    [600_000, 'photo_out.jpg', 0.7],
  ])('of %i bytes is compressed to %s', async (size, path, quality) => {
    const { processor, calls } = setUp(size);
    expect(await processor.compressImage('photo.jpg')).toBe(path);
    // For the small photo both sides are undefined, as nothing was encoded.
    expect(calls[0]).toEqual(quality && ['photo.jpg', quality, undefined]);
  });
});

it("an image's address follows the flag that moves the images", async () => {
  const { repository, change } = testFlags();
  const images = new ImageServiceProd(repository, 'https://files/image');
  expect([images.getUrlFromId('abc'), images.getUrlFromId(null)]).toEqual(['https://files/image/abc/', null]);
  // The flag first moves the images, then loses its value, which brings the default back.
  for (const [flag, url] of [
    ['https://other', 'https://other/abc/'],
    [undefined, 'https://files/image/abc/'],
  ] as const) {
    change({ us_81908_image_base_url: flag });
    // The new value is looked up asynchronously, so the address doesn't change at once.
    await settled();
    expect(images.getUrlFromId('abc')).toBe(url);
  }
});
