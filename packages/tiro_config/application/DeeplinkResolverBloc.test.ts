/*
 * Checks when DeeplinkResolverBloc lets a link open, which links it drops, which web pages it
 * allows and what it reads from a QR code. Each test builds a bloc on fake sources through setUp,
 * feeds it events or links, and moves a fake clock. What was opened is read from the bloc's state
 * transitions, collected in order.
 */
import { err, ok } from 'neverthrow';
import { Subject } from 'rxjs';
import {
  EnumerationsFailure,
  type ICurrentUserRepository,
  type IEnumerationsRepository,
  type PendingActionModel,
} from 'sarvo_shared_core';
import { DeeplinkModel, type IDeeplinkService } from 'tiro_domain';
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { DeeplinkResolverBloc } from './DeeplinkResolverBloc.ts';
import { DeeplinkResolverEvent } from './DeeplinkResolverState.ts';

// The bloc waits 400 ms before a link from the service and 1000 ms after each opening; the fake
// clock makes both exact and instant.
beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

const link = (path: string) => new DeeplinkModel(`https://app.example/${path}`);
const { init, isListening, proceed } = DeeplinkResolverEvent;

/**
 * The domains become the keys of the back-end's whitelist; tests that don't ask about pages leave
 * it empty.
 */
function setUp(domains: readonly (string | undefined)[] = []) {
  const onDeeplink = new Subject<DeeplinkModel>();
  const onError = new Subject<string | undefined>();
  const opening = new Subject<PendingActionModel>();
  const utmLinkRequest = vi.fn(async () => {});
  const whitelist = vi.fn(async () =>
    ok({ page: 1, pageSize: 0, totalCount: 0, items: domains.map((key) => ({ key })) }),
  );
  const qrCodes = {
    deeplinkQrExpandV1: vi.fn(async () => ok('https://shop.example/?a=1&code=m=1')),
    deeplinkQrDecodeV1: vi.fn(async () => ok()),
  };
  const bloc = new DeeplinkResolverBloc({
    links: { onDeeplink, onError } as Partial<IDeeplinkService> as IDeeplinkService,
    campaigns: { utmLinkRequest },
    currentUser: {} as ICurrentUserRepository,
    enumerations: { getDeeplinkDomainsWhitelist: whitelist } as unknown as IEnumerationsRepository,
    qrCodes,
    pendingActions: { opening, load: vi.fn(), open: vi.fn() },
    webBaseUrl: 'https://app.example/',
    testLinkPrefix: 'https://test.example/',
  });
  const opened: string[] = [];
  const errors: boolean[] = [];
  bloc.transitions.subscribe(({ previous, next }) => {
    // Clearing the link after its second is a transition too, but adds nothing here. The base
    // address is cut off, so tests compare only paths.
    if (next.deeplink) opened.push(next.deeplink.link.slice('https://app.example/'.length));
    if (next.isError !== previous.isError) errors.push(next.isError);
  });
  return { bloc, onDeeplink, onError, opening, opened, errors, utmLinkRequest, whitelist, qrCodes };
}

// Links are forgotten by object, not by address, so the test keeps the very instances it sent. One
// is already pending, the other still in its 400 ms; 3000 ms would be enough for both to open.
test('a link for a customer who leaves opens nothing, whether it waits behind the lock or is on its way', async () => {
  const { bloc, opened } = setUp();
  const [waiting, coming] = [link('a'), link('b')];
  bloc.add(proceed(waiting));
  bloc.add(DeeplinkResolverEvent.openDeeplink(coming));
  bloc.forget(waiting);
  bloc.forget(coming);
  bloc.add(isListening(true));
  await vi.advanceTimersByTimeAsync(3000);
  expect(opened).toEqual([]);
});

test('the last link that came too early opens once the app listens', async () => {
  const { bloc, onDeeplink, opened, utmLinkRequest } = setUp();
  bloc.add(init());
  // Lets the bloc subscribe first: a plain Subject doesn't repeat what it sent earlier.
  await vi.advanceTimersByTimeAsync(0);
  onDeeplink.next(link('a'));
  onDeeplink.next(link('b?utm_source=fb'));
  // Longer than two waits of 400 ms in a row, so both links have reached the lock and the second
  // has replaced the first.
  await vi.advanceTimersByTimeAsync(1000);
  expect([opened, bloc.pendingDeeplink?.link]).toEqual([[], 'https://app.example/b?utm_source=fb']);

  bloc.add(isListening(true));
  // No time passes, as a pending link skips the 400 ms. The campaign is reported only now, with
  // the opening.
  await vi.advanceTimersByTimeAsync(0);
  expect([opened, bloc.pendingDeeplink]).toEqual([['b?utm_source=fb'], undefined]);
  expect(utmLinkRequest).toHaveBeenCalledWith(expect.objectContaining({ utmSource: 'fb' }));
});

test('a burst of links opens one a second, in order', async () => {
  const { bloc, opened } = setUp();
  bloc.add(isListening(true));
  for (const path of ['a', 'b', 'ưu-đãi']) bloc.add(proceed(link(path)));
  // The links open at 0, 1000 and 2000 ms, so at 999 there is still one, and 1001 ms later all
  // three.
  await vi.advanceTimersByTimeAsync(999);
  expect(opened).toEqual(['a']);
  await vi.advanceTimersByTimeAsync(1001);
  expect(opened).toEqual(['a', 'b', 'ưu-đãi']);
});

test('a pending action that was tapped opens at once, and behind the lock once that is gone', async () => {
  const { bloc, opening, opened } = setUp();
  bloc.add(init());
  await vi.advanceTimersByTimeAsync(0);
  opening.next({ id: '1', type: 'takeSelfie' });
  await vi.advanceTimersByTimeAsync(0);
  expect(opened).toEqual([]);
  bloc.add(isListening(true));
  await vi.advanceTimersByTimeAsync(0);
  expect(opened).toEqual(['takeSelfie']);
  // Lets the first action's second run out; otherwise the next one would have to queue.
  await vi.advanceTimersByTimeAsync(1000);
  opening.next({ id: '2', type: 'loanApplication' });
  await vi.advanceTimersByTimeAsync(0);
  expect(opened).toEqual(['takeSelfie', 'loanApplication']);
});

test('links come from the service and from pending actions, each once', async () => {
  const { bloc, onDeeplink, opening, opened } = setUp();
  bloc.add(init());
  // A second init replaces the subscriptions; if it added to them, each link would arrive twice.
  bloc.add(init());
  bloc.add(isListening(true));
  await vi.advanceTimersByTimeAsync(0);
  onDeeplink.next(link('a'));
  // The first link opens at 400 ms and stays in the state until 1400, so its twin at 500 is
  // dropped. The test link is recognised only once decoded.
  await vi.advanceTimersByTimeAsync(500);
  onDeeplink.next(link('a'));
  onDeeplink.next(new DeeplinkModel('https%3A%2F%2Ftest.example%2Fcampaign'));
  opening.next({ id: '1', type: 'takeSelfie' });
  await vi.advanceTimersByTimeAsync(5000);
  expect(opened).toEqual(['a', 'takeSelfie']);
});

test('an unreadable link is told once', async () => {
  const { bloc, onError, errors } = setUp();
  bloc.add(init());
  await vi.advanceTimersByTimeAsync(0);
  onError.next('unreadable');
  await vi.advanceTimersByTimeAsync(0);
  // The flag goes up and straight down again, so a later error can raise it anew.
  expect(errors).toEqual([true, false]);
});

describe('pages that a link may open in the app', () => {
  test.each([
    ['https://shop.example/a', true],
    ['https://www.SHOP.example/a', true],
    ['https://myshop.example/', false],
    ['https://shop.example.evil.example/', false],
    ['https://shop.example:8443/', false],
    ['https://port.example:8443/', true],
    ['https://shop.example@evil.example/', false],
    ['https://evil.example@shop.example/', false],
    ['http://shop.example/', false],
    ['javascript:alert(1)', false],
    ['data:text/html,hello', false],
  ])('%s: %s', async (url, isAllowed) => {
    // Case is ignored, and a port counts only if listed with its host. A subdomain needs the dot
    // before the listed name, which rules out myshop.example. Entries without a key match nothing.
    const { bloc } = setUp(['Shop.example', 'port.example:8443', undefined, '']);
    expect(await bloc.isInAllowedDomain(new URL(url))).toBe(isAllowed);
  });

  test('none without the list', async () => {
    const { bloc, whitelist } = setUp(['shop.example']);
    // A failed request counts as an empty list, so even a host that would be listed is refused.
    whitelist.mockResolvedValue(err(EnumerationsFailure.unexpected()) as never);
    expect(await bloc.isInAllowedDomain(new URL('https://shop.example/'))).toBe(false);
  });
});

test('the message of a QR code is all that follows "code="', async () => {
  const { bloc, qrCodes } = setUp();
  await bloc.sendQRCode('abc');
  // The expanded address ends in "code=m=1"; everything after the first "code=" is kept, including
  // the second equals sign.
  expect(qrCodes.deeplinkQrDecodeV1).toHaveBeenCalledWith('m=1');
});
