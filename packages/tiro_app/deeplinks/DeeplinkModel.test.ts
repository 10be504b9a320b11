/*
 * Checks how DeeplinkModel reads campaign parameters from a link as received, and when two links
 * count as equal.
 */
import { isEqual } from 'sarvo_bloc';
import { expect, test } from 'vitest';
import { DeeplinkModel } from './DeeplinkModel.ts';

// In the third row the last utm_source wins, and "=b" has an empty key that matches nothing. In
// the fourth "+" becomes a space, while "%20" and the fragment stay as written.
test.each([
  ['https://a.example/x?utm_source=fb&utm_medium=cpc', true, 'fb', 'cpc', ''],
  ['https://a.example/x', false, '', '', ''],
  ['https://a.example/x?utm_source=a&=b&utm_source=b', true, 'b', '', ''],
  ['https://a.example/x?utm_campaign=spring+sale%20now#top', true, '', '', 'spring sale%20now#top'],
  ['https://a.example/khuyến-mãi?utm_source=Tết', true, 'Tết', '', ''],
])('%s', (link, hasUtmParams, utmSource, utmMedium, utmCampaign) => {
  const deeplink = new DeeplinkModel(link);
  expect(deeplink.hasUtmParams).toBe(hasUtmParams);
  expect(deeplink.utmLinkRequest).toMatchObject({ utmSource, utmMedium, utmCampaign, utmTerm: '' });
});

test('the push message that brought a link makes no other link of it', () => {
  const link = (message: unknown) => new DeeplinkModel('https://a.example', { messageId: '1', message });
  // Link and messageId agree, and the message isn't compared; below, '1' against undefined makes
  // the difference.
  expect(isEqual(link({ id: 1 }), link({ id: 2 }))).toBe(true);
  expect(isEqual(link({ id: 1 }), new DeeplinkModel('https://a.example'))).toBe(false);
});
