import { err, ok } from 'neverthrow';
import { BehaviorSubject, NEVER } from 'rxjs';
import {
  CurrentUser,
  type INewPendingActionsRepository,
  type PendingActionModel,
  PendingActionsFailure,
} from 'sarvo_shared_core';
import { beforeEach, expect, test, vi } from 'vitest';
import { PendingActionsBloc } from './PendingActionsBloc.ts';
import { PendingActionsEvent } from './PendingActionsState.ts';

const action = (id: string): PendingActionModel => ({ id, type: 'takeSelfie' });

beforeEach(() => void vi.useFakeTimers());

const lan = CurrentUser({ id: 'Lan', signOnState: 'client' });

function openBloc(user: CurrentUser | undefined = lan) {
  const load = vi.fn<INewPendingActionsRepository['load']>(async () => ok([action('1')]));
  const open = vi.fn();
  const users = new BehaviorSubject(user);
  const bloc = new PendingActionsBloc({ repository: { load, open, opening: NEVER }, users });
  const send = async (event: PendingActionsEvent) => {
    bloc.add(event);
    await vi.advanceTimersByTimeAsync(0);
    return [bloc.state.status, ...bloc.state.items.map(({ id }) => id)];
  };
  return { bloc, load, open, users, send };
}

test('given actions are shown at once; otherwise they are loaded for whoever has an account', async () => {
  const { send, load, users } = openBloc(CurrentUser({ signOnState: 'anonymous' }));
  expect(await send(PendingActionsEvent.init([action('given')]))).toEqual(['isCompleted', 'given']);
  await send(PendingActionsEvent.load());
  expect(load).not.toHaveBeenCalled();

  users.next(lan);
  expect(await send(PendingActionsEvent.init())).toEqual(['isCompleted', '1']);
  expect(load).toHaveBeenCalledOnce();
  await vi.advanceTimersByTimeAsync(60_000);
  await send(PendingActionsEvent.init());
  expect(load).toHaveBeenCalledTimes(2);
});

test('what could not be loaded anew stays, and is asked for again as soon as home opens', async () => {
  const { send, load } = openBloc();
  await vi.advanceTimersByTimeAsync(60_000);
  load.mockResolvedValueOnce(err(PendingActionsFailure.unexpected()));
  expect(await send(PendingActionsEvent.load())).toEqual(['isUnexpectedError', '1']);
  load.mockResolvedValueOnce(ok([]));
  expect(await send(PendingActionsEvent.init())).toEqual(['isCompleted']);
});

test('a change told while the list loads is not missed', async () => {
  const { send, load } = openBloc();
  const early = Promise.withResolvers<Awaited<ReturnType<typeof load>>>();
  load.mockReturnValueOnce(early.promise);
  await send(PendingActionsEvent.load());
  load.mockResolvedValueOnce(ok([action('new')]));
  expect(await send(PendingActionsEvent.load())).toEqual(['isCompleted', 'new']);
  early.resolve(ok([action('old')]));
  expect(await send(PendingActionsEvent.init([]))).toEqual(['isCompleted', 'new']);
});

test('given actions stay, whatever was being loaded before, until home opens with all', async () => {
  const { send, load } = openBloc();
  const late = Promise.withResolvers<Awaited<ReturnType<typeof load>>>();
  load.mockReturnValueOnce(late.promise);
  await send(PendingActionsEvent.load());
  await send(PendingActionsEvent.init([action('given')]));
  late.resolve(ok([action('1'), action('2')]));
  expect(await send(PendingActionsEvent.open(action('given')))).toEqual(['isCompleted', 'given']);
  expect(await send(PendingActionsEvent.init())).toEqual(['isCompleted', '1']);
});

test('for a second after a tap no other opens anything', async () => {
  const { send, open } = openBloc();
  await send(PendingActionsEvent.open(action('1')));
  await vi.advanceTimersByTimeAsync(500);
  await send(PendingActionsEvent.open(action('2')));
  await vi.advanceTimersByTimeAsync(500);
  await send(PendingActionsEvent.open(action('3')));
  expect(open.mock.calls.map(([{ id }]) => id)).toEqual(['1', '3']);
});

test('one customer never sees what another has to do', async () => {
  const { bloc, load, users, send } = openBloc();
  const late = Promise.withResolvers<Awaited<ReturnType<typeof load>>>();
  load.mockReturnValueOnce(late.promise);
  await send(PendingActionsEvent.load());
  load.mockResolvedValueOnce(ok([action("Nam's")]));
  users.next(CurrentUser({ id: 'Nam', signOnState: 'client' }));
  expect(bloc.state.items).toEqual([]);
  const seen = vi.fn();
  bloc.transitions.subscribe(({ next }) => seen(next.items.map(({ id }) => id)));
  late.resolve(ok([action("Lan's")]));
  await vi.advanceTimersByTimeAsync(0);
  expect(seen.mock.calls).toEqual([[["Nam's"]]]);
});
