import { expect, test, vi } from 'vitest';
import { getFormattedAnalyticsText } from './getFormattedAnalyticsText.ts';
import { SarvoTrackingService } from './SarvoTrackingService.ts';

test('an event is named by its category, and its own dimensions replace the default ones', () => {
  const events = {
    trackEvent: vi.fn(),
    trackScreenEvent: vi.fn(),
    setUser: vi.fn(),
    trackInstallReferrer: vi.fn(),
    trackCampaignFromUrl: vi.fn(),
  };
  const tracking = new SarvoTrackingService(events, { Prop_journey_type: 'TIRO', Prop_userid: '' });
  const userPropertyMap = { Prop_userid: '7' };
  tracking.trackClickEvent({
    category: 'faq',
    label: 'faq_1',
    event: 'homeAccountFaqClick',
    userPropertyMap,
  });
  tracking.trackScreenEvent('faq_screen');

  const userProperty = { Prop_journey_type: 'TIRO', Prop_userid: '7' };
  expect(events.trackEvent.mock.calls).toEqual([
    [
      'faq',
      { category: 'faq', action: 'click', label1: 'faq_1' },
      { event: 'homeAccountFaqClick', userProperty },
    ],
  ]);
  expect(events.trackScreenEvent.mock.calls).toEqual([
    ['faq_screen', { Prop_journey_type: 'TIRO', Prop_userid: '' }],
  ]);
});

test.each([
  ['  Pay now! ', 'pay_now'],
  ['A  B', 'a__b'],
  ['Thẻ tín dụng', 'th__t_n_d_ng'],
  ['?!', ''],
])('the text %j becomes the label %j', (text, label) => {
  expect(getFormattedAnalyticsText(text)).toBe(label);
});
