/*
 * Runs the home bloc with a real HomeEvents and mocked services, on a fake clock. Tests push
 * users, openings, returns and spots into the subjects, let pending work finish with settle, and
 * then look at the bloc's state or count the requests. Replies that come late are promises which a
 * test resolves by hand, after the customer, the language or the clock has moved on. The expected
 * times are exact to the millisecond, so they change with the constants of HomeBloc.
 */
import { err, ok } from 'neverthrow';
import { BehaviorSubject, Subject } from 'rxjs';
import { Messages } from 'sarvo_l10n';
import { CurrentUser, Failure, type SignOnStatus } from 'sarvo_shared_core';
import { beforeEach, expect, test, vi } from 'vitest';
import type { ContentBanner } from '../../domain/ContentBanner.ts';
import { defaultWidgets } from '../../domain/dashboardIds.ts';
import { HomeEvents } from '../../domain/HomeEvents.ts';
import type { ContentBannerRepository } from '../../infrastructure/contentBannerRepository.ts';
import type { UserWidgetsRepository } from '../../infrastructure/userWidgetsRepository.ts';
import { HomeBloc } from './HomeBloc.ts';
import { HomeEvent } from './HomeState.ts';

beforeEach(() => void vi.useFakeTimers());
/**
 * Lets promises and timers that are already due run, without moving the clock forward.
 */
const settle = () => vi.advanceTimersByTimeAsync(0);

const user = (id: string, signOnState: SignOnStatus) => CurrentUser({ id, signOnState });
const banner = (id: string): ContentBanner => ({ id, image: { id }, ctaType: 'homepageMain' });
const widgets = (...ids: string[]) => ok({ widgets: ids.map((id) => ({ id })) });

/**
 * The consent may be given as a promise, which keeps the check open until the test resolves it.
 */
function openHome(isConsentDue: boolean | Promise<boolean> = false) {
  // Replays its current value to a new subscriber, so the bloc starts with the guest and loads
  // that dashboard first.
  const users = new BehaviorSubject<CurrentUser | undefined>(user('guest', 'anonymous'));
  const events = new HomeEvents(users);
  // The default reply uses the sign-on status as the widget's id, so shown() tells for which kind
  // of customer the list was fetched.
  const getUserWidgets = vi.fn<UserWidgetsRepository['getUserWidgets']>(async (status) => widgets(status));
  const getContentBanners = vi.fn<ContentBannerRepository['getContentBanners']>(async () =>
    ok([banner('a')]),
  );
  // Looked up at each call, so a test can switch a flag on after the bloc was made.
  const flags = new Set<string>();
  const spots = new Subject<Record<string, string>>();
  const trackHomeDashboardEvent = vi.fn();
  const bloc = new HomeBloc({
    events,
    widgets: { getUserWidgets },
    banners: { getContentBanners },
    flags: { isEnabledCached: (flag) => flags.has(flag) },
    tracking: { trackViewEvent: vi.fn(), trackHomeDashboardEvent },
    spots: { spotEvents: spots },
    consent: { isDue: async () => isConsentDue },
  });
  const shown = () => bloc.state.widgets.map(({ id }) => id);
  return {
    bloc,
    users,
    events,
    getUserWidgets,
    getContentBanners,
    flags,
    spots,
    trackHomeDashboardEvent,
    shown,
  };
}

test('whoever signs in gets a dashboard of their own, and no late reply for the guest before', async () => {
  const { users, getUserWidgets, shown } = openHome();
  const late = Promise.withResolvers<ReturnType<typeof widgets>>();
  // The first request goes out only when the test settles, so a reply set after openHome still
  // reaches it.
  getUserWidgets.mockReturnValueOnce(late.promise);
  await settle();
  users.next(user('Lan', 'client'));
  await settle();
  // The guest's reply comes when Lan is already signed in, and must be dropped.
  late.resolve(widgets('anonymous'));
  await settle();
  expect(shown()).toEqual(['client']);

  // The same customer with a new e-mail address, then with a first product less.
  users.next(CurrentUser({ id: 'Lan', signOnState: 'client', email: 'lan@example.com' }));
  await settle();
  // The two calls are those for the guest and for Lan. A new e-mail address causes no third, but
  // the change of sign-on state below does load anew.
  expect(getUserWidgets).toHaveBeenCalledTimes(2);
  users.next(user('Lan', 'registered'));
  await settle();
  expect(shown()).toEqual(['registered']);
});

// Both replies end in the built-in dashboard by different ways: a failure falls back to the
// widgets in the state, which are still empty, and an empty list is replaced directly.
test.each([
  ['failed', async () => err(Failure('unexpected'))],
  ['empty', async () => widgets()],
])(
  'a list that is %s gives the built-in dashboard, and home asks again when it next opens',
  async (_, reply) => {
    const { bloc, events, getUserWidgets, shown } = openHome();
    getUserWidgets.mockImplementationOnce(reply);
    await settle();
    expect(bloc.state.widgets).toEqual(defaultWidgets);
    events.opened.next();
    await settle();
    expect(shown()).toEqual(['anonymous']);
  },
);

test('nobody waits long for their dashboard: the built-in one comes, and theirs as home next opens or is returned to', async () => {
  for (const event of ['opened', 'returned'] as const) {
    const { bloc, events, getUserWidgets, shown } = openHome();
    const late = Promise.withResolvers<ReturnType<typeof widgets>>();
    // Later requests never answer, so the 'late' widgets at the end can only come from the list
    // that the bloc put aside.
    getUserWidgets.mockReturnValueOnce(late.promise).mockReturnValue(new Promise(() => {}));
    // One millisecond before the limit of 3,000 the page is still empty, and at the limit the
    // built-in dashboard comes.
    await vi.advanceTimersByTimeAsync(2999);
    expect(shown()).toEqual([]);
    await vi.advanceTimersByTimeAsync(1);
    expect(bloc.state.widgets).toEqual(defaultWidgets);
    late.resolve(widgets('late'));
    await settle();
    // The reply is there, but the dashboard must not change while the customer is looking at it.
    expect(bloc.state.widgets).toEqual(defaultWidgets);
    events[event].next();
    await settle();
    expect(shown()).toEqual(['late']);
  }
});

test('a dashboard stays when it can not be had anew, and each refresh asks again', async () => {
  const { bloc, getUserWidgets, shown } = openHome();
  await settle();
  // The failed reply falls back to the widgets in the state, so the same list is shown again and
  // not the built-in one.
  getUserWidgets.mockResolvedValueOnce(err(Failure('unexpected')));
  bloc.add(HomeEvent.refresh());
  await settle();
  expect(shown()).toEqual(['anonymous']);
  getUserWidgets.mockResolvedValueOnce(widgets('new'));
  bloc.add(HomeEvent.refresh());
  await settle();
  expect(shown()).toEqual(['new']);
});

test('a refresh tells the other blocks, and keeps the banners until there are new ones', async () => {
  const { bloc, events, getContentBanners } = openHome();
  const refreshed = vi.fn();
  events.refreshed.subscribe(refreshed);
  // Opening home, even twice, must not tell the other blocks: the single call expected below
  // belongs to the refresh.
  events.opened.next();
  events.opened.next();
  await settle();
  expect(bloc.state.contentBanners).toEqual([banner('a')]);

  getContentBanners.mockResolvedValueOnce(err(Failure('unexpected')));
  bloc.add(HomeEvent.refresh());
  await settle();
  expect(refreshed).toHaveBeenCalledOnce();
  expect(bloc.state).toMatchObject({ contentBanners: [banner('a')], isRefreshing: false });

  // Banners that never arrive leave only the time limit to end the refresh: it still runs at 4,999
  // ms and is over at 5,000.
  getContentBanners.mockReturnValueOnce(new Promise(() => {}));
  bloc.add(HomeEvent.refresh());
  await vi.advanceTimersByTimeAsync(4999);
  expect(bloc.state).toMatchObject({ contentBanners: [banner('a')], isRefreshing: true });
  await vi.advanceTimersByTimeAsync(1);
  expect(bloc.state.isRefreshing).toBe(false);
});

test('what could not be had is asked for again when the customer returns, and what is there is not', async () => {
  const { bloc, events, getUserWidgets, getContentBanners, shown } = openHome();
  getUserWidgets.mockResolvedValueOnce(err(Failure('unexpected')));
  getContentBanners.mockResolvedValueOnce(err(Failure('unexpected')));
  // Home is not opened in this test, so the first load of the banners is asked for by hand.
  bloc.add(HomeEvent.loadBanners());
  await settle();
  expect(bloc.state).toMatchObject({ widgets: defaultWidgets, contentBanners: [] });
  // The first return repeats both failed requests, the second finds nothing missing. That makes
  // two calls each: the failure and one repetition.
  for (const _ of ['fetches them', 'has them']) {
    events.returned.next();
    await settle();
  }
  expect([shown(), bloc.state.contentBanners]).toEqual([['anonymous'], [banner('a')]]);
  expect([getUserWidgets.mock.calls.length, getContentBanners.mock.calls.length]).toEqual([2, 2]);
});

test('promotions come anew in the language that the customer chooses, or whose choice is read late', async () => {
  const { events, getContentBanners } = openHome();
  events.opened.next();
  await settle();
  // A return alone loads no banners when the last load succeeded, so the second call below is due
  // to the language.
  events.returned.next();
  await settle();
  expect(getContentBanners).toHaveBeenCalledTimes(1);
  await Messages.setLocale('en_VN');
  await settle();
  expect(getContentBanners).toHaveBeenCalledTimes(2);
  // The locale is shared by the tests of this file, so it is put back for those that follow.
  await Messages.setLocale('vi_VN');
});

test('promotions in the language of before, which come late, do not take the place of the new ones', async () => {
  const { bloc, events, getContentBanners } = openHome();
  const late = Promise.withResolvers<Awaited<ReturnType<typeof getContentBanners>>>();
  getContentBanners.mockReturnValueOnce(late.promise);
  events.opened.next();
  await settle();
  await Messages.setLocale('en_VN');
  await settle();
  // This reply belongs to the first request, and a second has begun since, so the banner 'old'
  // must not show.
  late.resolve(ok([banner('old')]));
  await settle();
  expect(bloc.state.contentBanners).toEqual([banner('a')]);
  await Messages.setLocale('vi_VN');
});

test.each([true, false])('customers, not guests, are asked for their consent when due: %s', async (isDue) => {
  const { bloc, events, users, flags } = openHome(isDue);
  flags.add('us_44941_homescreen_legal_check');
  events.opened.next();
  await settle();
  // A guest is not asked even where the check would say true. The same opening after the sign-in
  // then follows isDue.
  expect(bloc.state.showRegularLegalConsentCheck).toBe(false);
  users.next(user('Lan', 'client'));
  events.opened.next();
  await settle();
  expect(bloc.state.showRegularLegalConsentCheck).toBe(isDue);
});

test('home does not wait for the check of the consent, and nobody is asked for who was there before', async () => {
  const check = Promise.withResolvers<boolean>();
  const { bloc, events, users, flags } = openHome(check.promise);
  flags.add('us_44941_homescreen_legal_check');
  users.next(user('Lan', 'client'));
  events.opened.next();
  await settle();
  // The check is still open here, so the banners show that the rest of home has loaded without it.
  expect(bloc.state.contentBanners).toEqual([banner('a')]);
  // The customer changes before the answer comes. The answer carries Lan's id, which no longer
  // matches the user in the state.
  users.next(user('guest', 'anonymous'));
  check.resolve(true);
  await settle();
  expect(bloc.state.showRegularLegalConsentCheck).toBe(false);
});

test('spots of the marketing platform show while they are filled, and are filled anew every three minutes', async () => {
  const { bloc, spots, flags, trackHomeDashboardEvent, getContentBanners, events } = openHome();
  flags.add('f_54181_sas_hero_banner');
  events.opened.next();
  spots.next({ spot_loaded: 'SPOT_HERO_02' });
  // An unknown spot must leave no trace: the tracked actions below are only the view and the
  // click.
  spots.next({ spot_loaded: 'unknown' });
  await settle();
  // With a url the event stands for a tap: it is tracked as a click and sets bannerUrl, while the
  // spot stays visible.
  spots.next({ spot_loaded: 'SPOT_HERO_02', url: 'tiro://deals', spot_id: 'SPOT_HERO_02' });
  await settle();
  expect(trackHomeDashboardEvent.mock.calls.map(([{ action }]) => action)).toEqual(['view', 'click']);
  expect(bloc.state).toMatchObject({ bannerUrl: 'tiro://deals', bannerState: { SPOT_HERO_02: true } });
  // With the flag on, the spots take the place of the banners, which are not requested at all.
  expect(getContentBanners).not.toHaveBeenCalled();
  // The period runs from the creation of the bloc, and settling has not moved the clock, so it
  // ends exactly here.
  await vi.advanceTimersByTimeAsync(180_000);
  expect(Object.values(bloc.state.bannerState)).not.toContain(true);
});

test('a pull is seen to do something where spots are filled by themselves, and a new customer has seen none', async () => {
  const { bloc, spots, flags, users } = openHome();
  flags.add('f_54181_sas_hero_banner');
  spots.next({ spot_loaded: 'SPOT_HERO_02' });
  bloc.add(HomeEvent.refresh());
  // No banners are requested here, so a timer ends the refresh: it still runs at 999 ms and is
  // over at 1,000. The spot stays visible throughout.
  await vi.advanceTimersByTimeAsync(999);
  expect(bloc.state).toMatchObject({ isRefreshing: true, bannerState: { SPOT_HERO_02: true } });
  await vi.advanceTimersByTimeAsync(1);
  expect(bloc.state.isRefreshing).toBe(false);
  users.next(user('Lan', 'client'));
  await settle();
  expect(bloc.state.bannerState).toMatchObject({ SPOT_HERO_02: false });
});
