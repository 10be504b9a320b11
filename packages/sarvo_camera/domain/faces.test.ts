/*
 * Runs faceProblemOf over a table of faces in a picture of 400 by 500 pixels and compares each
 * verdict; undefined stands for a portrait.
 */
import { expect, test } from 'vitest';
import { type Face, faceProblemOf } from './faces.ts';

const face: Face = { left: 100, top: 100, right: 300, bottom: 400, hasNose: true };
const seen = (...faces: Face[]) => faceProblemOf({ width: 400, height: 500, faces });

// The limit itself still passes: left -50 and right 450 are fine, while bottom 551 is one pixel
// past 500 + 50.
test.each([
  ['one whole face', [face], undefined],
  ['a face that reaches a little beyond the picture', [{ ...face, left: -50, right: 450 }], undefined],
  ['half a face', [{ ...face, left: -60 }], 'partOfFace'],
  ['a face cut off below', [{ ...face, bottom: 551 }], 'partOfFace'],
  ['two faces', [face, face], 'severalFaces'],
  ['nobody', [], 'noFace'],
  ['a face turned away', [{ ...face, hasNose: false }], 'partOfFace'],
])('%s', (_, faces, problem) => {
  expect(seen(...faces)).toBe(problem);
});
