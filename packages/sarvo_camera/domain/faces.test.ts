import { expect, test } from 'vitest';
import { type Face, isPortrait } from './faces.ts';

const face: Face = { left: 100, top: 100, right: 300, bottom: 400, hasNose: true };
const seen = (...faces: Face[]) => isPortrait({ width: 400, height: 500, faces });

test.each([
  ['one whole face', [face], true],
  ['a face that reaches a little beyond the picture', [{ ...face, left: -50, right: 450 }], true],
  ['half a face', [{ ...face, left: -60 }], false],
  ['a face cut off below', [{ ...face, bottom: 551 }], false],
  ['two faces', [face, face], false],
  ['nobody', [], false],
  ['a face turned away', [{ ...face, hasNose: false }], false],
])('%s', (_, faces, isAccepted) => {
  expect(seen(...faces)).toBe(isAccepted);
});
