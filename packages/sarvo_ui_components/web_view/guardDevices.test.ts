/*
 * Runs the generated script with a made-up `location` and `navigator`, once for a subdomain of an
 * own host and once for another host.
 */
import { expect, test } from 'vitest';
import { guardDevices } from './guardDevices.ts';

test.each([
  ['cam.tiro.example', 'camera'],
  ['evil.example', 'NotAllowedError'],
])('a page of %s that asks for the camera gets %s, however it asks', async (hostname, expected) => {
  class Devices {
    async getUserMedia(): Promise<string> {
      return 'camera';
    }
  }
  const mediaDevices = new Devices();
  new Function('location', 'navigator', guardDevices(['tiro.example']))({ hostname }, { mediaDevices });
  // The second call takes the method from the prototype, where an override on the object alone
  // would not reach.
  const asked = [mediaDevices.getUserMedia(), Devices.prototype.getUserMedia.call(mediaDevices)];
  const answers = asked.map((answer) => answer.catch((error: Error) => error.name));
  expect(await Promise.all(answers)).toEqual([expected, expected]);
});
