/*
 * Drives the bloc with events as a screen would, and checks the state and what reached the
 * identity service. The service is a set of mocks whose standard replies a test replaces where it
 * needs others.
 */
import { err, ok } from 'neverthrow';
import { type IIdentityRepository, VindarIdentifierPairingFailure } from 'sarvo_auth';
import { settled } from 'sarvo_shared_core/testing';
import { expect, test, vi } from 'vitest';
import {
  SecondIdVindarPairingEvent as Event,
  isPairingValid,
  SecondIdVindarPairingBloc,
} from './SecondIdVindarPairingBloc.ts';

const session = { sessionId: 'session', vindar2ndIdentifiers: ['dateOfBirth', 'loanAccountNumber'] } as const;

/**
 * By default the back-end wants one more identifier, and the cuid is the same before and after a
 * submission, so nothing looks newly paired.
 */
function open() {
  const identity = {
    vindarPairingSessionVerify: vi.fn<IIdentityRepository['vindarPairingSessionVerify']>(async () =>
      ok({ result: 'moreIdentifiersNeeded', remainingVindarIdentifiers: ['idNumber'] }),
    ),
    refreshToken: vi.fn(async () => ok(undefined)),
    userCuid: vi.fn<IIdentityRepository['userCuid']>(async () => '90000101'),
  };
  const trackingProperties: { cuid?: string | undefined } = {};
  const bloc = new SecondIdVindarPairingBloc(
    { ...session, vindar2ndIdentifiers: [...session.vindar2ndIdentifiers] },
    { identity, trackingProperties },
  );
  // The events are added in one go, without waiting in between, and only then is everything left
  // to settle.
  const settle = async (...events: Parameters<typeof bloc.add>[0][]) => {
    for (const event of events) bloc.add(event);
    await settled();
  };
  return { bloc, identity, trackingProperties, settle };
}

test('where one answer is not enough, the next question takes its place', async () => {
  const { bloc, identity, trackingProperties, settle } = open();
  await settle(Event.select('dateOfBirth'), Event.changeValue('1991-08-14 00:00:00.000'), Event.submit());
  expect(identity.vindarPairingSessionVerify.mock.calls).toEqual([
    ['session', '1991-08-14 00:00:00.000', 'dateOfBirth'],
  ]);
  expect(identity.refreshToken).toHaveBeenCalledWith({ updateClaims: true });
  expect(trackingProperties.cuid).toBe('90000101');
  // The only kind that remains is selected by itself, and the answer to the previous question is
  // gone.
  expect(bloc.state).toMatchObject({ allowedIds: ['idNumber'], selectedId: 'idNumber', idValue: '' });
});

test('who has paired the contracts, though the reply got lost, goes on with them', async () => {
  const { bloc, identity, settle } = open();
  identity.vindarPairingSessionVerify.mockResolvedValue(err(VindarIdentifierPairingFailure.unexpected()));
  // Only the first reading finds no cuid. The one after the refresh gets `90000101`, and this
  // difference proves the pairing although the reply was an error.
  identity.userCuid.mockResolvedValueOnce(undefined);
  await settle(Event.select('loanAccountNumber'), Event.changeValue('1234567890'), Event.submit());
  expect(bloc.state.failureOrSuccess).toEqual(ok({ result: 'successfullyPaired' }));
  // Kind and value are still in the state, so the same submission goes out again. Now the cuid is
  // `90000101` both before and after, which proves nothing, and the error stands.
  await settle(Event.submit());
  expect(bloc.state.failureOrSuccess?.isErr(), 'a customer already').toBe(true);
});

test('half a contract number is not sent, nor one typed for another kind', async () => {
  const { bloc, identity, settle } = open();
  await settle(Event.select('loanAccountNumber'), Event.changeValue('123456789'), Event.submit());
  expect(isPairingValid(bloc.state)).toBe(false);
  // Choosing another kind empties the value, so the ten digits are gone by the time of `submit`,
  // and an empty date is not valid.
  await settle(Event.changeValue('1234567890'), Event.select('dateOfBirth'), Event.submit());
  expect(identity.vindarPairingSessionVerify).not.toHaveBeenCalled();
});
