import { testRequest } from 'sarvo_http/testing';
import { testFlags } from 'sarvo_shared_core/testing';
import { expect, test } from 'vitest';
import { BaseUrlInterceptor } from './BaseUrlInterceptor.ts';

test('requests go where the flag says, as long as it is on', async () => {
  const flags = testFlags();
  const interceptor = new BaseUrlInterceptor('us_81908_api_base_url', flags.repository);
  const baseUrl = async () => (await interceptor.onRequest(testRequest())).baseUrl;
  expect(await baseUrl()).toBe('https://api.test');
  flags.change({ us_81908_api_base_url: 'https://other.test/' });
  expect(await baseUrl()).toBe('https://other.test/');
  // The address found before must be dropped here, or requests would go on to the other host after
  // the flag is off.
  flags.change({});
  expect(await baseUrl()).toBe('https://api.test');
});

// In turn: plain HTTP to a foreign host, a scheme other than HTTPS, a user name in the address,
// and no URL at all.
test.each(['http://other.test/', 'javascript:alert(1)', 'https://user@other.test/', 'nowhere'])(
  "a flag can't send the customer's token to %s",
  async (value) => {
    const flags = testFlags();
    const interceptor = new BaseUrlInterceptor('us_81908_api_base_url', flags.repository);
    flags.change({ us_81908_api_base_url: value });
    expect((await interceptor.onRequest(testRequest())).baseUrl).toBe('https://api.test');
  },
);
