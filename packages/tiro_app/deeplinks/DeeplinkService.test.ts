/*
 * Exercises the link service against a stubbed platform and sorts what it does into two lists:
 * `queued` for links handed to the app's own queue, and `opened` for screens pushed on the
 * navigator. A test builds its service with `setUp`, follows a link and then compares these lists
 * or the calls to `launchUrl`. An empty list matters as much as a filled one, since a link should
 * take one way and not both.
 */
import { KubPlatform } from 'kub_platform';
import { SarvoNavigator, sarvoRoute } from 'sarvo_core';
import { beforeEach, expect, test, vi } from 'vitest';
import { linkCore } from '../testing/linkCore.ts';
import { DeeplinkService } from './DeeplinkService.ts';
import { readDynamicLink } from './dynamicLinks.ts';

// The rest of the module stays real. With `os` at "android" the service takes neither the
// browser's way nor the iOS way for camera pages, so `launchUrl` hears of calls and mails alone.
vi.mock('kub_platform', async (original) => ({
  ...(await original<object>()),
  KubPlatform: { os: 'android', launchUrl: vi.fn() },
}));
vi.mock('./askForCamera.ts', () => ({ askForCamera: async () => {} }));
beforeEach(() => void vi.restoreAllMocks());

/**
 * A navigator passed in replaces the recording one, so `opened` stays empty for that test.
 */
function setUp(dynamicLinkPrefix = 'https://link.example/', navigator?: SarvoNavigator) {
  const { core, opened } = linkCore();
  const queued: string[] = [];
  const service = new DeeplinkService({
    links: { add: ({ link }) => void queued.push(link) },
    navigator: navigator ?? core.navigator,
    permissions: { request: async () => 'granted' } as never,
    platform: { getPackageInfo: async () => ({ packageName: 'app.tiro' }) } as never,
    storeAppId: '1000000084',
    webBaseUrl: 'https://app.example/',
    dynamicLinkPrefix,
    cameraPages: ['https://www.example/register'],
  });
  return { service, queued, opened };
}

test("the app's own links open as such, other pages open in the app", async () => {
  const { service, queued, opened } = setUp();
  await service.deeplinkOrLaunch(' https://app.example/blogs ');
  expect(queued).toEqual(['https://app.example/blogs']);
  // The base address ends in "/", so a longer host that begins the same way doesn't match it and
  // opens as an ordinary page.
  await service.deeplinkOrLaunch('https://app.example.evil.test/', 'News');
  await service.deeplinkOrLaunch('https://www.example/register');
  expect(opened).toEqual([
    [
      'TiroContent/WebViewScreen',
      expect.objectContaining({ title: 'News', url: 'https://app.example.evil.test/' }),
    ],
    ['TiroContent/WebViewScreen', expect.objectContaining({ url: 'https://www.example/register' })],
  ]);
});

test('a locked-out customer may follow the links of a document that the lock screen leads to', async () => {
  const page = (type: string) =>
    sarvoRoute({ module: 'TiroContent', type, routeName: type, child: () => null });
  const navigator = new SarvoNavigator(['FixedDocumentScreen', 'WebViewScreen'].map(page));
  void navigator.pushTyped({ package: 'TiroContent', screen: 'FixedDocumentScreen' });
  // Not awaited: for a plain page on Android the service awaits nothing before its push, so the
  // stack can be read on the next line.
  void setUp(undefined, navigator).service.deeplinkOrLaunch('https://www.example/terms');
  const [document, linked] = navigator.stack.entries;
  expect(linked?.opener).toBe(document);
});

test('numbers and mail addresses go to their apps, and what is no page opens nothing', async () => {
  const { service, opened, queued } = setUp();
  // "x" doesn't parse without a base address; "javascript:" and "bank:" parse, but match none of
  // the schemes that the service handles.
  for (const link of ['tel:19001234', 'mailto:help@example.test', 'javascript:alert(1)', 'bank://pay', 'x']) {
    await service.deeplinkOrLaunch(link);
  }
  expect(vi.mocked(KubPlatform.launchUrl).mock.calls).toEqual([
    ['tel:19001234'],
    ['mailto:help@example.test'],
  ]);
  expect([...opened, ...queued]).toEqual([]);
});

test('a shared link holds what it was made for', async () => {
  const shared = await setUp().service.createDynamicLink('blog/42?utm_source=friend');
  expect(shared.startsWith('https://link.example/?')).toBe(true);
  expect(readDynamicLink(shared)).toBe('https://app.example/blog/42?utm_source=friend');
});

test('where the lender has no such links, those of others are not taken for them', async () => {
  // Every string starts with an empty one, so without the service's check for an empty prefix this
  // link would land in the queue.
  const { service, queued } = setUp('');
  await service.deeplinkOrLaunch('https://other.example/');
  expect(queued).toEqual([]);
  expect(await service.createDynamicLink('blogs')).toBe('https://app.example/blogs');
});
