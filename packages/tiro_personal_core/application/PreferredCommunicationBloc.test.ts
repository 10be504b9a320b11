/*
 * Drives the switches of PreferredCommunicationBloc against a small in-memory back-end and checks
 * what is sent, what is shown and which callbacks fire. setUp loads the bloc before a test acts,
 * and slowly makes the next save hang so that another toggle can overlap it. Calls to settled let
 * pending work run as far as it can; an assertion placed before one looks at the state a toggle
 * set at once.
 */
import { err, ok } from 'neverthrow';
import { settled } from 'sarvo_shared_core/testing';
import { expect, test, vi } from 'vitest';
import { PersonalInfoFailure } from '../domain/profileChanges.ts';
import type { PreferredCommunication } from '../domain/UserPersonalInfo.ts';
import type { ProfilePropertiesRepository } from '../infrastructure/profilePropertiesRepository.ts';
import { PreferredCommunicationBloc, PreferredCommunicationEvent } from './PreferredCommunicationBloc.ts';

const { initialize, toggle } = PreferredCommunicationEvent;

/** A back-end that keeps what it is sent. */
async function setUp(customerService: PreferredCommunication, promotions: PreferredCommunication) {
  let profile = {
    preferredCommunicationCustomerService: customerService,
    preferredCommunicationPromotions: promotions,
  };
  // A group missing from the request keeps its stored value, and one that is sent replaces it
  // whole, so a channel left out of a sent group would be lost. The reply holds both groups, as
  // the bloc expects.
  const update = vi.fn<ProfilePropertiesRepository['updatePreferredCommunication']>(async (groups) => {
    profile = {
      preferredCommunicationCustomerService:
        groups.customerService ?? profile.preferredCommunicationCustomerService,
      preferredCommunicationPromotions: groups.promotions ?? profile.preferredCommunicationPromotions,
    };
    return ok(profile);
  });
  const [userId, onLastKept, onLost] = [vi.fn(async () => 'Lan'), vi.fn(), vi.fn()];
  const bloc = new PreferredCommunicationBloc({
    profile: { getPersonalInfo: async () => ok(profile) },
    properties: { updatePreferredCommunication: update },
    currentUser: { userId },
    onLastKept,
    onLost,
  });
  // The load has to finish before a test toggles, since the bloc ignores a toggle while its group
  // is undefined.
  bloc.add(initialize());
  await settled();
  return { bloc, update, userId, onLastKept, onLost };
}

test('customer service keeps its last channel and says so, and promotions may lose theirs', async () => {
  const { bloc, update, onLastKept } = await setUp({ call: true, sms: false }, { sms: true });
  // This would leave { call: false, sms: false }, with no channel on, so nothing is sent. The
  // email toggle is dropped because the group has no email key, which leaves the promotions change
  // as the one request.
  bloc.add(toggle('customerService', 'call'));
  bloc.add(toggle('customerService', 'email'));
  bloc.add(toggle('promotions', 'sms'));
  await settled();
  expect(update.mock.calls).toEqual([[{ promotions: { sms: false } }]]);
  expect(onLastKept).toHaveBeenCalledOnce();
  expect(bloc.state).toMatchObject({ customerService: { call: true }, promotions: { sms: false } });
});

/** A save that takes until it is told how it ends. */
function slowly({ update }: Pick<Awaited<ReturnType<typeof setUp>>, 'update'>) {
  const reply = Promise.withResolvers<Awaited<ReturnType<typeof update>>>();
  // Only the next call gets this promise; later ones fall back to the in-memory update, so fail()
  // ends just that one save.
  update.mockReturnValueOnce(reply.promise);
  return { fail: () => reply.resolve(err(PersonalInfoFailure.unexpected())) };
}

test('a switch moves at once while the one before is being saved, and is saved after it', async () => {
  const page = await setUp({ call: true, sms: false }, {});
  const first = slowly(page);
  const { bloc, update } = page;
  bloc.add(toggle('customerService', 'sms'));
  // Builds on what the first toggle left, { call: true, sms: true }, and so gives { call: false,
  // sms: true }.
  bloc.add(toggle('customerService', 'call'));
  expect(bloc.state.customerService).toEqual({ call: false, sms: true });
  await settled();
  expect(update).toHaveBeenCalledOnce();
  first.fail();
  await settled();
  // The whole group goes out, so this save also carries the sms change whose own save failed, and
  // the state may end in isCompleted.
  expect(update).toHaveBeenLastCalledWith({ customerService: { call: false, sms: true } });
  expect(bloc.state).toMatchObject({
    loadingState: 'isCompleted',
    customerService: { call: false, sms: true },
  });
});

test('advertising that was not turned off is told of, whatever is saved next and also on another page', async () => {
  for (const isLeft of [false, true]) {
    const page = await setUp({ call: true, sms: true }, { sms: true });
    const { bloc, onLost } = page;
    const first = slowly(page);
    bloc.add(toggle('promotions', 'sms'));
    // This save succeeds, yet promotions is still marked as unsaved, so the state ends in an error
    // with customerService at its new value and promotions back at { sms: true }.
    bloc.add(toggle('customerService', 'sms'));
    await settled();
    // Closing does not cancel the saves; it only decides whether onLost is called at the end.
    if (isLeft) bloc.close();
    first.fail();
    await settled();
    expect(bloc.state).toMatchObject({
      loadingState: 'isUnexpectedError',
      customerService: { sms: false },
      promotions: { sms: true },
    });
    expect(onLost).toHaveBeenCalledTimes(isLeft ? 1 : 0);
  }
});

test('a change that waits for the one before is not saved for the next customer, who hears nothing of it', async () => {
  const page = await setUp({}, { call: true, sms: true });
  const { bloc, update, userId, onLost } = page;
  const first = slowly(page);
  bloc.add(toggle('promotions', 'call'));
  bloc.add(toggle('promotions', 'sms'));
  // Lets the first save start while the user is still Lan. Its reply and the queued second save
  // then both meet Nam and are dropped.
  await settled();
  bloc.close();
  userId.mockResolvedValue('Nam');
  first.fail();
  await settled();
  expect(update).toHaveBeenCalledOnce();
  expect(onLost).not.toHaveBeenCalled();
});

test('a switch that was not saved goes back, and the customer can load again', async () => {
  const { bloc, update } = await setUp({}, { call: true });
  update.mockResolvedValueOnce(err(PersonalInfoFailure.unexpected()));
  bloc.add(toggle('promotions', 'call'));
  await settled();
  expect(bloc.state).toMatchObject({ loadingState: 'isUnexpectedError', promotions: { call: true } });
  // A load clears the mark on promotions; while it stood, no reply could bring the state back to
  // isCompleted.
  bloc.add(initialize());
  await settled();
  expect(bloc.state.loadingState).toBe('isCompleted');
});
