import type { EventTrackingService } from 'sarvo_shared_core';
import { expect, test, vi } from 'vitest';
import { TiroAuthTrackingService } from './TiroAuthTrackingService.ts';

test('each event tells its screen, what was done there and by which second identifier', () => {
  const trackEvent = vi.fn<EventTrackingService['trackEvent']>();
  const tracking = new TiroAuthTrackingService({ trackEvent } as Partial<EventTrackingService> as never);
  tracking.track('authAccountLoginScreenOnLoginClick');
  tracking.track('login2ndIdSecondIdEnter', 'loanAccount');
  tracking.track('accountCreationSecondIdentifierOverlay2ndIdContactTarvelClick', 'idCard');
  tracking.trackOnNoAccessToPhoneClick('account_creation_otp');
  expect(
    trackEvent.mock.calls.map(([name, { action, label1 }, { event }]) => [name, action, label1, event]),
  ).toEqual([
    ['account_login', 'click', 'login', 'authAccountLoginScreenOnLoginClick'],
    ['login_2nd_id', 'enter', 'loan_contract_number', 'login2ndIdSecondIdEnter'],
    [
      'account_creation_second_identifier',
      'click',
      'overlay_id_card_contact_tarvel',
      'accountCreationSecondIdentifierOverlay2ndIdContactTarvelClick',
    ],
    ['account_creation_otp', 'click', 'no_access_to_phone', 'authOnNoAccessToPhoneClick'],
  ]);
});
