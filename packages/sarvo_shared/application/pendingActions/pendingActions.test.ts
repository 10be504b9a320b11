import { err, ok } from 'neverthrow';
import { BehaviorSubject, NEVER } from 'rxjs';
import {
  CurrentUser,
  type INewPendingActionsRepository,
  type Logger,
  type PendingActionModel,
  PendingActionsFailure,
} from 'sarvo_shared_core';
import { beforeEach, expect, test, vi } from 'vitest';
import { PendingActionsBloc } from './PendingActionsBloc.ts';
import { PendingActionsEvent } from './PendingActionsState.ts';

const log = vi.fn();
const logger: Logger = { v: log, d: log, i: log, w: log, e: log, wtf: log };
const action = (id: string): PendingActionModel => ({ id, type: 'takeSelfie' });

beforeEach(() => void vi.useFakeTimers());

function openBloc() {
  const load = vi.fn<INewPendingActionsRepository['load']>(async () => ok([action('1')]));
  const open = vi.fn();
  const users = new BehaviorSubject<CurrentUser | undefined>(undefined);
  const bloc = new PendingActionsBloc({
    repository: { load, open, opening: NEVER },
    users: () => users,
    logger,
  });
  const send = async (event: PendingActionsEvent) => {
    bloc.add(event);
    await vi.advanceTimersByTimeAsync(0);
    return [bloc.state.status, ...bloc.state.items.map(({ id }) => id)];
  };
  return { bloc, load, open, users, send };
}

test('given actions are shown at once; otherwise they are loaded for whoever has an account', async () => {
  const { send, load, users } = openBloc();
  expect(await send(PendingActionsEvent.init([action('given')]))).toEqual(['isCompleted', 'given']);
  users.next(CurrentUser({ signOnState: 'anonymous' }));
  await send(PendingActionsEvent.init());
  expect(load).not.toHaveBeenCalled();

  users.next(CurrentUser({ signOnState: 'registered' }));
  expect(await send(PendingActionsEvent.init())).toEqual(['isCompleted', '1']);
  expect(load).toHaveBeenCalledOnce();
  await vi.advanceTimersByTimeAsync(60_000);
  await send(PendingActionsEvent.init());
  expect(load).toHaveBeenCalledTimes(2);
});

test('a list that cannot be loaded or read ends empty', async () => {
  const { send, load } = openBloc();
  await send(PendingActionsEvent.load());
  load.mockResolvedValueOnce(err(PendingActionsFailure.unauthorized()));
  expect(await send(PendingActionsEvent.load())).toEqual(['isCompleted']);
  await send(PendingActionsEvent.load());
  load.mockRejectedValueOnce(new TypeError('no such type'));
  expect(await send(PendingActionsEvent.load())).toEqual(['isCompleted']);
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
  users.next(CurrentUser({ id: 'Lan', signOnState: 'client' }));
  await send(PendingActionsEvent.init());
  expect(load).toHaveBeenCalledOnce();

  const late = Promise.withResolvers<Awaited<ReturnType<typeof load>>>();
  load.mockReturnValueOnce(late.promise);
  await send(PendingActionsEvent.load());
  users.next(CurrentUser({ id: 'Nam', signOnState: 'client' }));
  expect(bloc.state.items).toEqual([]);
  const seen = vi.fn();
  bloc.transitions.subscribe(({ next }) => seen(next.items.map(({ id }) => id)));
  load.mockResolvedValueOnce(ok([action("Nam's")]));
  late.resolve(ok([action("Lan's")]));
  await vi.advanceTimersByTimeAsync(0);
  expect(seen.mock.calls).toEqual([[["Nam's"]]]);
});
