/*
 * Follows a click and a screen event through `SarvoTrackingService` into a recorder, then checks
 * how labels are made from texts.
 */
import { expect, test } from 'vitest';
import { recordingEvents } from '../../testing/recordingEvents.ts';
import { getFormattedAnalyticsText } from './getFormattedAnalyticsText.ts';
import { SarvoTrackingService } from './SarvoTrackingService.ts';

test('an event is named by its category, and its own dimensions replace the default ones', () => {
  const { events, sent } = recordingEvents();
  const tracking = new SarvoTrackingService(events, { Prop_journey_type: 'TIRO', Prop_userid: '' });
  // Replaces the default for this click alone: the screen event after it has the empty
  // `Prop_userid` again.
  const userPropertyMap = { Prop_userid: '7' };
  tracking.trackClickEvent({
    category: 'faq',
    label: 'faq_1',
    event: 'homeAccountFaqClick',
    userPropertyMap,
  });
  tracking.trackScreenEvent('faq_screen');
  expect(sent).toEqual([
    {
      name: 'faq',
      properties: { category: 'faq', action: 'click', label1: 'faq_1' },
      event: 'homeAccountFaqClick',
      userProperty: { Prop_journey_type: 'TIRO', Prop_userid: '7' },
    },
    {
      name: 'screen_view',
      properties: { screenName: 'faq_screen' },
      userProperty: { Prop_journey_type: 'TIRO', Prop_userid: '' },
    },
  ]);
});

// Each character that is replaced gives its own "_": in "Thẻ tín" the "ẻ" and the blank after it
// make two. "?!" turns into blanks, which the second trim removes.
test.each([
  ['  Pay now! ', 'pay_now'],
  ['A  B', 'a__b'],
  ['Thẻ tín dụng', 'th__t_n_d_ng'],
  ['?!', ''],
])('the text %j becomes the label %j', (text, label) => {
  expect(getFormattedAnalyticsText(text)).toBe(label);
});
