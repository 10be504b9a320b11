/*
 * Tests the signature pad with simple functions for taking and confirming the picture, and then
 * the outline of a stroke by the arc radii in its path data.
 */
import { expect, test, vi } from 'vitest';
import { strokeShape } from '../../domain/consent/strokeShape.ts';
import { HandSignatureCubit } from './HandSignatureCubit.ts';

function draw() {
  const pad = new HandSignatureCubit();
  pad.draw('M0 0');
  return pad;
}

test('a drawn signature is confirmed once, and stays as it was sent', async () => {
  const pad = draw();
  const confirm = vi.fn(async () => true);
  const outcomes = [pad.sign(async () => 'picture', confirm), pad.sign(async () => 'picture', confirm)];
  // Signing has been under way since the first call, so this stroke is ignored; after success the
  // pad stays locked.
  pad.draw('M1 1');
  expect(await Promise.all(outcomes)).toEqual(['signed', undefined]);
  expect(confirm).toHaveBeenCalledOnce();
  expect(pad.state.strokes).toEqual(['M0 0']);
});

test('who leaves the code draws anew; who only got no picture keeps what they drew', async () => {
  const pad = draw();
  // The rejection is caught inside sign and confirm is not called, so the strokes are kept for
  // another try.
  const noPicture = () => Promise.reject(new Error('no memory'));
  expect(await pad.sign(noPicture, async () => true)).toBe('noPicture');
  expect(pad.state).toMatchObject({ strokes: ['M0 0'], isSigning: false });
  expect(
    await pad.sign(
      async () => 'picture',
      async () => false,
    ),
  ).toBe('left');
  expect(pad.state).toMatchObject({ strokes: [], isSigning: false });
});

test('a line is thinner where the pen was fast, and a tap leaves a dot', () => {
  const widest = (shape: string) => Math.max(...[...shape.matchAll(/a([\d.]+) /g)].map(([, r]) => Number(r)));
  // Points lie 10 units apart: 100 ms between them is 0.1 units per ms, 1 ms is 10. Without the
  // first five of 20, the line starts at x = 50.
  const line = (milliseconds: number) =>
    strokeShape(Array.from({ length: 20 }, (_, i) => ({ x: i * 10, y: 0, time: i * milliseconds })).slice(5));
  expect(widest(line(100))).toBeGreaterThan(4);
  expect(widest(line(1))).toBeLessThan(3);
  expect(widest(strokeShape([{ x: 1, y: 1, time: 0 }]))).toBeGreaterThan(1);
});
