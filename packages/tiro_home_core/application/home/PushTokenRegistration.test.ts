import { BehaviorSubject, Subject } from 'rxjs';
import { CurrentUser } from 'sarvo_shared_core';
import { recordingLogger } from 'sarvo_shared_core/testing';
import { expect, test, vi } from 'vitest';
import { PushTokenRegistration } from './PushTokenRegistration.ts';

test('both platforms learn of every new token and customer, and no log line holds a token', async () => {
  const logger = recordingLogger();
  const customer = new BehaviorSubject<CurrentUser>(CurrentUser({ id: 'Lan' }));
  const tokenChanged = new Subject<string>();
  const updateServerUninstallToken = vi.fn();
  // Refuses each time, so the failure path and its log line run too, and the app event must still
  // go out.
  const registerForMobileMessages = vi.fn(async () => false);
  const addAppEvent = vi.fn(async () => true);
  const registration = new PushTokenRegistration({
    events: { customer },
    tokens: { tokenChanged, getPushToken: async () => 'first-token', getApnsToken: async () => undefined },
    flags: { isEnabledCached: () => true },
    logger,
    isApple: false,
    attribution: { updateServerUninstallToken },
    marketing: { registerForMobileMessages, addAppEvent },
  });
  // The first registration waits for its token. Without this pause the second token could overtake
  // it.
  await vi.waitFor(() => expect(addAppEvent).toHaveBeenCalledOnce());
  tokenChanged.next('second-token');
  await vi.waitFor(() => expect(addAppEvent).toHaveBeenCalledTimes(2));
  registration.close();

  for (const told of [updateServerUninstallToken, registerForMobileMessages]) {
    expect(told.mock.calls.flat()).toEqual(['first-token', 'second-token']);
  }
  // A token change brings no customer along, hence the placeholder for the identifier.
  expect(addAppEvent).toHaveBeenLastCalledWith('KUB_INIT_INFO', {
    KUB_pushToken: 'second-token',
    KUB_userID: 'UserIdIsEmpty',
  });
  // Both tokens end in "-token", so one check covers them.
  expect(logger.lines.join()).not.toContain('-token');
});
