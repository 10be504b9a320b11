/*
 * Checks which links yield a video id: known hosts with a known path do, while other hosts,
 * playlists, malformed ids and a bare id give `undefined`.
 */
import { expect, test } from 'vitest';
import { parseVideoId } from './parseVideoId.ts';

/**
 * Eleven characters, with a hyphen and an underscore among them, as the pattern allows both.
 */
const id = 'a-B_c123456';

test.each([
  [`https://www.youtube.com/watch?v=${id}&t=10`, id],
  [`https://youtu.be/${id}?si=x`, id],
  [` http://m.youtube.com/embed/${id} `, id],
  [`https://youtube.com/shorts/${id}/`, id],
  ['https://www.youtube.com/watch?v=../../evil', undefined],
  [`https://evil.example/watch?v=${id}`, undefined],
  [`https://youtube.com.evil.example/embed/${id}`, undefined],
  [`https://www.youtube.com/playlist?list=${id}`, undefined],
  [id, undefined],
])('%s', (link, expected) => {
  expect(parseVideoId(link)).toBe(expected);
});
