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
  const update = vi.fn<ProfilePropertiesRepository['updatePreferredCommunication']>(async (groups) => {
    profile = {
      preferredCommunicationCustomerService:
        groups.customerService ?? profile.preferredCommunicationCustomerService,
      preferredCommunicationPromotions: groups.promotions ?? profile.preferredCommunicationPromotions,
    };
    return ok(profile);
  });
  const onLastKept = vi.fn();
  const bloc = new PreferredCommunicationBloc(
    { getPersonalInfo: async () => ok(profile) },
    { updatePreferredCommunication: update },
    onLastKept,
  );
  bloc.add(initialize());
  await settled();
  return { bloc, update, onLastKept };
}

test('customer service keeps its last channel and says so, and promotions may lose theirs', async () => {
  const { bloc, update, onLastKept } = await setUp({ call: true, sms: false }, { sms: true });
  bloc.add(toggle('customerService', 'call'));
  bloc.add(toggle('customerService', 'email'));
  bloc.add(toggle('promotions', 'sms'));
  await settled();
  expect(update.mock.calls).toEqual([[{ promotions: { sms: false } }]]);
  expect(onLastKept).toHaveBeenCalledOnce();
  expect(bloc.state).toMatchObject({ customerService: { call: true }, promotions: { sms: false } });
});

test('each of two quick taps counts', async () => {
  const { bloc, update } = await setUp({ call: true, sms: false }, {});
  bloc.add(toggle('customerService', 'sms'));
  bloc.add(toggle('customerService', 'call'));
  await settled();
  expect(update).toHaveBeenLastCalledWith({ customerService: { call: false, sms: true } });
});

test('a switch that was not saved goes back, and the customer can load again', async () => {
  const { bloc, update } = await setUp({}, { call: true });
  update.mockResolvedValueOnce(err(PersonalInfoFailure.unexpected()));
  bloc.add(toggle('promotions', 'call'));
  await settled();
  expect(bloc.state).toMatchObject({ loadingState: 'isUnexpectedError', promotions: { call: true } });
  bloc.add(initialize());
  await settled();
  expect(bloc.state.loadingState).toBe('isCompleted');
});
