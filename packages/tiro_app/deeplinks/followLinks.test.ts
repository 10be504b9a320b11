/*
 * Plays links from the phone, from the attribution partner and from tapped pending actions into
 * `followLinks`, and checks what opens, waits, is reported or is stored. Each source is a subject
 * that a test pushes into, and `follow` wires them up before it starts the code and signals that
 * home has opened. Time is faked, so delays pass only when a test advances them. Opened links
 * appear in `opened` as "link …".
 */
import { Subject } from 'rxjs';
import { BegunStoreToken } from 'sarvo_shared';
import {
  EventTrackingService,
  IAppsflyerService,
  INewPendingActionsRepository,
  type PendingActionModel,
} from 'sarvo_shared_core';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { linkCore } from '../testing/linkCore.ts';
import { followLinks } from './followLinks.ts';
import { tellLinkProblem } from './tellLinkProblem.ts';

/**
 * Mock factories are moved above the imports, so what they use has to be hoisted as well.
 */
const platform = vi.hoisted(() => ({ subscribe: (_: (link: string) => void) => {} }));
vi.mock('./platformLinks', () => ({
  platformLinks: { subscribe: (hear: (link: string) => void) => platform.subscribe(hear) },
}));
vi.mock('./tellLinkProblem.ts', () => ({ tellLinkProblem: vi.fn() }));

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

function follow() {
  const app = linkCore();
  const { di } = app.core;
  const [fromPhone, fromPartner] = [new Subject<string>(), new Subject<string>()];
  platform.subscribe = (hear) => void fromPhone.subscribe(hear);
  const attribution = { setDeeplinkHandler: (hear: (link: string) => void) => fromPartner.subscribe(hear) };
  di.registerSingleton(IAppsflyerService, attribution as unknown as IAppsflyerService);
  const opening = new Subject<PendingActionModel>();
  di.registerSingleton(INewPendingActionsRepository, { opening } as unknown as INewPendingActionsRepository);
  const campaigns: string[] = [];
  di.registerSingleton(EventTrackingService, {
    trackCampaignFromUrl: (url: string) => void campaigns.push(url),
  } as unknown as EventTrackingService);
  followLinks(app.core);
  app.home.opened.next();
  return { ...app, fromPhone, fromPartner, opening, campaigns };
}

/**
 * Encoded, so that the "?" and "=" of the inner link stay part of the one `link` parameter.
 */
const shared = `https://link.tiro.example/?link=${encodeURIComponent('https://app.tiro.example/blog/42?utm_source=friend')}`;

test('a shared link opens what it holds, once, whoever tells of it, and analytics hear of its campaign', async () => {
  const { fromPhone, fromPartner, campaigns, opened } = follow();
  const link = 'https://app.tiro.example/blog/42?utm_source=friend';
  fromPhone.next(shared);
  await vi.advanceTimersByTimeAsync(500);
  // The partner reports the inner link half a second after the phone gave the wrapped one. Both
  // mean the same page, so one opening and one campaign are expected.
  fromPartner.next(link);
  await vi.advanceTimersByTimeAsync(5000);
  expect([opened, campaigns]).toEqual([[[`link ${link}`]], [link]]);
});

test('a shared link that holds nothing is told of', async () => {
  const { fromPhone, opened } = follow();
  // There is no `link` parameter to read here, so no address comes out and the customer is told.
  fromPhone.next('https://link.tiro.example/short');
  await vi.advanceTimersByTimeAsync(2000);
  expect(opened).toEqual([]);
  expect(tellLinkProblem).toHaveBeenCalledOnce();
});

test('a pending action that was tapped opens at once', async () => {
  const { opening, opened } = follow();
  opening.next({ id: '1', type: 'takeSelfie' });
  // Advancing by 0 runs what is already due, so any real delay before the opening would fail the
  // test.
  await vi.advanceTimersByTimeAsync(0);
  expect(opened).toEqual([['link https://app.tiro.example/takeSelfie']]);
});

test('a guest who goes on without signing in leaves the payment that they were to sign in for', async () => {
  const { fromPhone, setLock, callbacks, links } = follow();
  // The covering lock holds the link in the queue, which gives the guest's decision something to
  // remove.
  setLock({ isCovered: true });
  fromPhone.next('https://app.tiro.example/repayment/contract_selection');
  await vi.advanceTimersByTimeAsync(0);
  expect(links.waiting).toHaveLength(1);
  await callbacks.onContinueAsGuest?.();
  expect(links.waiting).toEqual([]);
});

test('who signs in later is not led to what somebody turned back from', () => {
  const { core, callbacks } = follow();
  const stand = (name: string) =>
    core.navigator.stack.push({
      kind: 'page',
      name,
      isFullscreenDialog: false,
      transition: 'instant',
      draw: () => null,
    });
  stand('home_screen');
  // Stands for the callback that a link leaves behind when it sends a guest to sign in.
  callbacks.onComplete = async () => {};
  const signIn = stand('auth-landing');
  const code = stand('otp');
  // Going back from the code to the landing page is still part of signing in, so the callback
  // stays. Closing the last sign-in page means giving up, and clears it.
  core.navigator.stack.pop(code);
  expect(callbacks.onComplete).toBeDefined();
  core.navigator.stack.pop(signIn);
  expect(callbacks.onComplete).toBeUndefined();
});

test.each([
  ['bills/result', '{"note":"/home"}'],
  ['gateway/result', 'Success'],
])('what %s says of a payment is kept although the app is locked and never opens', async (path, answer) => {
  const { core, fromPhone, setLock } = follow();
  const store = core.di.get(BegunStoreToken);
  const payment = await store.begin({
    kind: 'bill',
    name: 'Electricity',
    shownAt: 0,
    mayGoOn: async () => true,
  });
  setLock({ locked: true });
  // Finds the payment by the mark that `begin` gave it, and reads the answer saved with it.
  const kept = async () => (await store.find(({ mark }) => mark === payment?.mark))?.details.answer;
  // The first link carries a foreign mark and the second none. Neither may write its answer to
  // this payment.
  fromPhone.next(`https://app.tiro.example/${path}/somebody-else?answer=${answer}`);
  fromPhone.next(`https://app.tiro.example/${path}?answer=${answer}`);
  expect(await kept()).toBeUndefined();
  fromPhone.next(`https://app.tiro.example/${path}/${payment?.mark}?answer=${answer}`);
  // Storing takes a while after the link arrives, so the store is asked again until the answer is
  // there.
  await vi.waitFor(async () => expect(await kept()).toBe(answer));
});
