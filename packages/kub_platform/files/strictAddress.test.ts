/*
 * Checks that an address is encoded exactly once.
 */
import { expect, test } from 'vitest';
import { strictAddress } from './strictAddress.ts';

// A lone "%" becomes "%25", while "%2541" first turns into "%252541" and is then set back.
test.each([
  ['https://qr.vn/a.png?info=An tra|no&sum=5', 'https://qr.vn/a.png?info=An%20tra%7Cno&sum=5'],
  ['https://qr.vn/a.png?info=An%20tr%E1%BA%A3', 'https://qr.vn/a.png?info=An%20tr%E1%BA%A3'],
  ['https://qr.vn/a.png?info=trả 5%+{1}', 'https://qr.vn/a.png?info=tr%E1%BA%A3%205%25+%7B1%7D'],
  ['https://qr.vn/a.png?info=5%2541', 'https://qr.vn/a.png?info=5%2541'],
])('%s is downloaded as %s', (url, strict) => expect(strictAddress(url)).toBe(strict));
