/*
 * Tests when the belt asks the back-end again and what it shows meanwhile. The bloc runs on a real
 * `HomeEvents` fed by a subject of users, while the repository is mocked. Its replies echo the
 * status or the language of the query, so the state itself shows what was asked for.
 */
import { err, ok } from 'neverthrow';
import { BehaviorSubject, ReplaySubject } from 'rxjs';
import { LocaleInfo } from 'sarvo_localizations';
import { CurrentUser, Failure } from 'sarvo_shared_core';
import { settled } from 'sarvo_shared_core/testing';
import { expect, test, vi } from 'vitest';
import { HomeEvents } from '../../domain/HomeEvents.ts';
import type { ActionBeltRepository } from '../../infrastructure/actionBeltRepository.ts';
import { ActionBeltBloc, isBeltMissing } from './ActionBeltBloc.ts';

const dynamic = 'us_58939_action_belt_dynamic';

/**
 * `on` names the flags that are on; with none, the belt uses identifiers from `getWidgets`, and
 * with `dynamic` it uses the complete items.
 */
function openBelt(...on: string[]) {
  const users = new BehaviorSubject<CurrentUser | undefined>(undefined);
  const events = new HomeEvents(users);
  // Replays the last language to a late subscriber, as the bloc expects of `languages`.
  const languages = new ReplaySubject<LocaleInfo>(1);
  languages.next(new LocaleInfo('vi'));
  const repository = {
    getWidgets: vi.fn<ActionBeltRepository['getWidgets']>(async ({ status }) => ok([status])),
    getActionBeltItems: vi.fn<ActionBeltRepository['getActionBeltItems']>(async (title) => ok([{ title }])),
  };
  const bloc = new ActionBeltBloc({
    repository,
    events,
    languages,
    flags: { isEnabledCached: (flag) => on.includes(flag) },
  });
  return { bloc, users, events, languages, repository };
}

test('the belt follows the customer and their status, and a failed refresh leaves it as it is', async () => {
  const { bloc, users, events, repository } = openBelt();
  await settled();
  expect(bloc.state.widgets).toEqual(['anonymous']);
  // 'client' comes twice on purpose: the same customer with the same status must not cause another
  // request.
  for (const signOnState of ['registered', 'client', 'client'] as const) {
    users.next(CurrentUser({ id: 'Lan', signOnState }));
    await settled();
    expect(bloc.state).toMatchObject({ widgets: [signOnState], isLoading: false });
  }
  // One request each for 'anonymous', 'registered' and the first 'client'.
  expect(repository.getWidgets).toHaveBeenCalledTimes(3);

  repository.getWidgets.mockResolvedValueOnce(err(Failure('unexpected')));
  events.refreshed.next();
  await settled();
  // The refresh did ask again, so the unchanged belt comes from surviving the error, not from a
  // skipped request.
  expect(repository.getWidgets).toHaveBeenLastCalledWith({ status: 'client', onlyEnabled: true });
  expect(bloc.state.widgets).toEqual(['client']);
});

test.each([
  ["the app's own actions", []],
  ['complete actions', [dynamic]],
])(
  'a belt of %s that could not be had is no empty one, and comes when the customer returns',
  async (_, on) => {
    const { bloc, events, repository } = openBelt(...on);
    const { getWidgets, getActionBeltItems } = repository;
    // Set before `settled`, because the first request goes out during that wait. A case uses just
    // one of the two mocks, depending on its flag.
    getWidgets.mockResolvedValueOnce(err(Failure('unexpected')));
    getActionBeltItems.mockResolvedValueOnce(err(Failure('unexpected')));
    await settled();
    expect(isBeltMissing(bloc.state)).toBe(true);
    // The first return finds the belt missing and fetches it; the second finds it there and does
    // nothing.
    for (const _ of ['fetches it', 'has it']) {
      events.returned.next();
      await settled();
    }
    expect(isBeltMissing(bloc.state)).toBe(false);
    // The failed call and the one that made up for it; a third would mean that the second return
    // had fetched again.
    expect([...getWidgets.mock.calls, ...getActionBeltItems.mock.calls]).toHaveLength(2);
  },
);

test('complete actions come in the language of the app, also when that changes', async () => {
  const { bloc, users, languages } = openBelt(dynamic);
  users.next(CurrentUser({ id: 'Lan', signOnState: 'client' }));
  await settled();
  expect(bloc.state.actionBeltWidgets).toEqual([{ title: 'vi' }]);
  // No user event and no refresh here: the new language alone must bring the new titles.
  languages.next(new LocaleInfo('en'));
  await settled();
  expect(bloc.state.actionBeltWidgets).toEqual([{ title: 'en' }]);
});
