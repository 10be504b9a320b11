/*
 * Runs OfferBannerBloc on a fake clock against a stubbed back-end, and checks which offers are
 * shown, when they are asked for again and what analytics are to hear. `open` builds the bloc for
 * one user, lets the first load finish and hands back the levers: `users` changes who is signed
 * in, `events` asks for a refresh, `answer` sets later replies and `wait` moves the clock. The
 * waits match the bloc's pauses of 2, 5 and 60 seconds, so the two must change together.
 */
import { err, ok } from 'neverthrow';
import { BehaviorSubject } from 'rxjs';
import { Messages } from 'sarvo_l10n';
import { CurrentUser } from 'sarvo_shared_core';
import { testFlags } from 'sarvo_shared_core/testing';
import type { LoanOfferModel } from 'tiro_domain';
import { HomeEvents } from 'tiro_home_core';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { OfferBannerFailure } from '../domain/banners/OfferBannerData.ts';
import type { OfferBannerRepository } from '../infrastructure/offerBannerRepository.ts';
import { OfferBannerBloc } from './OfferBannerBloc.ts';

beforeEach(() => vi.useFakeTimers());
afterEach(() => vi.useRealTimers());

const offer = (offerId: string, journeyStartPoint = 'EXIST_SCORING', amount = 1) =>
  ({ offerId, journeyStartPoint, amount }) as LoanOfferModel;

const guest = CurrentUser({ id: 'guest', signOnState: 'anonymous' });
const lan = CurrentUser({ id: 'Lan', signOnState: 'registered' });

async function open(user: CurrentUser, ...first: readonly LoanOfferModel[]) {
  // Read anew at each call of the mock, so `answer` shows in the state after the next load.
  let offers = first;
  const users = new BehaviorSubject<CurrentUser>(user);
  const events = new HomeEvents(users);
  const getOfferBanners = vi.fn<OfferBannerRepository['getOfferBanners']>(async () =>
    ok({ incomeOffer: undefined, loanOffers: offers }),
  );
  const refreshClaims = vi.fn(async () => {});
  const { repository: flags } = testFlags({ f_62872_offer_banner: undefined });
  const bloc = new OfferBannerBloc({ events, flags, offers: { getOfferBanners }, refreshClaims });
  const wait = (seconds: number) => vi.advanceTimersByTimeAsync(seconds * 1000);
  await wait(0);
  const answer = (...next: readonly LoanOfferModel[]) => {
    offers = next;
  };
  return { bloc, users, events, getOfferBanners, refreshClaims, wait, answer };
}

test('offers that have changed are shown anew, and only others than before are told to analytics', async () => {
  const { bloc, events, wait, answer, getOfferBanners } = await open(lan, offer('a'));
  bloc.tracked('tracksOffers');
  answer(offer('a', 'EXIST_SCORING', 2));
  events.refreshed.next();
  // No time has passed since the first load, so this refresh falls within the two seconds and is
  // dropped, not put off.
  expect(getOfferBanners).toHaveBeenCalledTimes(1);
  await wait(2);
  events.refreshed.next();
  await wait(0);
  expect(bloc.state).toMatchObject({
    loanOffers: [{ amount: 2 }],
    tracksOffers: false,
    tracksIncomeOffer: true,
  });
  // The first round adds b, so the ids differ; the second has the same ids in another order, and
  // they are sorted before they are compared. `tracked` ends each round, or the second would find
  // the flag still true.
  for (const [offers, tracksOffers] of [
    [[offer('a'), offer('b')], true],
    [[offer('b'), offer('a')], false],
  ] as const) {
    answer(...offers);
    await wait(2);
    events.refreshed.next();
    await wait(0);
    expect(bloc.state).toMatchObject({ loanOffers: offers, tracksOffers });
    bloc.tracked('tracksOffers');
  }
});

test('offers come anew in the language that the customer chooses, however soon', async () => {
  const { wait, getOfferBanners } = await open(lan, offer('a'));
  await Messages.setLocale('en_VN');
  // The clock stands still since the first load: a change of language skips the pause that holds
  // back a refresh.
  await wait(0);
  expect(getOfferBanners).toHaveBeenCalledTimes(2);
  await Messages.setLocale('vi_VN');
});

test('whoever signs in sees no offer to sign up, however long the back-end takes them for a guest', async () => {
  const { bloc, users, wait, answer, refreshClaims } = await open(guest, offer('a', 'REG_DEDUP_BLOCK'));
  expect(bloc.state.loanOffers).toHaveLength(1);
  users.next(lan);
  await wait(0);
  expect(bloc.state).toMatchObject({ loanOffers: [], isLoading: true });
  await wait(12);
  // Refreshes come 5 and 10 seconds after the sign-in, then at 15, 20 and 25. The reply after the
  // fifth finds the limit used up, so loading ends in an error instead of going on.
  expect(refreshClaims).toHaveBeenCalledTimes(2);
  await wait(13);
  expect(refreshClaims).toHaveBeenCalledTimes(5);
  expect(bloc.state).toMatchObject({ loanOffers: [], isLoading: false, isError: true });
  // The count went back to zero along with the error, so the retry may refresh again, and does so
  // 5 seconds on.
  bloc.retry();
  await wait(0);
  answer(offer('a'));
  await wait(5);
  expect(bloc.state).toMatchObject({ loanOffers: [offer('a')], isLoading: false, isError: false });
});

test('offers for the customer are there at once, also where the back-end has one for guests beside them', async () => {
  const { bloc, wait, refreshClaims } = await open(lan, offer('a', 'REG_DEDUP_BLOCK'), offer('b'));
  expect(bloc.state).toMatchObject({ loanOffers: [offer('b')], isLoading: false });
  await wait(5);
  expect(refreshClaims).toHaveBeenCalledTimes(1);
});

test('the offers of a customer who has left reach nobody else', async () => {
  const { bloc, users, wait, events, getOfferBanners } = await open(lan, offer('a'));
  await wait(2);
  let replyLate = () => {};
  getOfferBanners.mockImplementationOnce(
    () =>
      new Promise(
        (done) => (replyLate = () => done(ok({ incomeOffer: undefined, loanOffers: [offer('late')] }))),
      ),
  );
  events.refreshed.next();
  await wait(0);
  users.next(guest);
  await wait(0);
  replyLate();
  await wait(0);
  // Offer a is the guest's own reply; the late one belongs to a request that the bloc forgot when
  // the user changed.
  expect(bloc.state.loanOffers).toEqual([offer('a')]);
});

test.each([
  [OfferBannerFailure.rtdm(), 2],
  [OfferBannerFailure.unexpected(), 1],
])('after %s, the offers stay and are asked for %i times within a minute', async (failure, calls) => {
  const { bloc, wait, events, getOfferBanners } = await open(lan, offer('a'));
  await wait(2);
  // Takes the first load out of the count but keeps the stubbed reply. The refresh then counts as
  // one call, and after rtdm a second follows once 60 seconds are over.
  getOfferBanners.mockClear();
  getOfferBanners.mockResolvedValueOnce(err(failure));
  events.refreshed.next();
  await wait(60);
  expect(bloc.state.loanOffers).toEqual([offer('a')]);
  expect(getOfferBanners).toHaveBeenCalledTimes(calls);
});

test('offers that could not be had are not told as none, and come when the customer tries again', async () => {
  const { bloc, users, wait, getOfferBanners } = await open(guest, offer('a'));
  getOfferBanners.mockResolvedValueOnce(err(OfferBannerFailure.unexpected()));
  users.next(lan);
  await wait(0);
  expect(bloc.state).toMatchObject({ loanOffers: [], isError: true });
  bloc.retry();
  await wait(0);
  expect(bloc.state).toMatchObject({ loanOffers: [offer('a')], isError: false });
});
