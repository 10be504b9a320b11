import { KubPlatform } from 'kub_platform';
import { Subject } from 'rxjs';
import { recordingLogger } from 'sarvo_shared_core/testing';
import { beforeEach, expect, test, vi } from 'vitest';
import { linkCore } from '../testing/linkCore.ts';
import { DeeplinkService } from './DeeplinkService.ts';
import { readDynamicLink } from './dynamicLinks.ts';

vi.mock('kub_platform', async (original) => ({
  ...(await original<object>()),
  KubPlatform: { os: 'android', launchUrl: vi.fn() },
}));
vi.mock('./askForCamera.ts', () => ({ askForCamera: async () => {} }));
beforeEach(() => void vi.restoreAllMocks());

function setUp(
  getInitialLink: () => Promise<string | undefined> = async () => undefined,
  dynamicLinkPrefix = 'https://link.example/',
) {
  const { core, opened } = linkCore();
  const links = { getInitialLink, received: new Subject<string>() };
  const campaigns: string[] = [];
  const proceeded: string[] = [];
  const service = new DeeplinkService({
    links,
    attribution: undefined,
    analytics: { trackCampaignFromUrl: (url: string) => void campaigns.push(url) } as never,
    resolver: () => ({ add: (event: object) => proceeded.push(String(event)) }) as never,
    navigator: core.navigator,
    permissions: { request: async () => 'granted' } as never,
    platform: { getPackageInfo: async () => ({ packageName: 'app.tiro' }) } as never,
    logger: recordingLogger(),
    storeAppId: '1000000084',
    webBaseUrl: 'https://app.example/',
    dynamicLinkPrefix,
    cameraPages: ['https://www.example/register'],
  });
  const hear = vi.fn();
  service.onDeeplink.subscribe(({ link, messageId }) => hear(link, messageId));
  return { service, links, campaigns, proceeded, opened, received: hear.mock.calls };
}

test("the app's own links go to the resolver, other pages open in the app", async () => {
  const { service, proceeded, opened } = setUp();
  await service.deeplinkOrLaunch(' https://app.example/blogs ');
  expect([proceeded.length, proceeded[0]]).toEqual([
    1,
    expect.stringContaining('link: https://app.example/blogs,'),
  ]);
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

test('numbers and mail addresses go to their apps, and what is no page opens nothing', async () => {
  const { service, opened, proceeded } = setUp();
  for (const link of ['tel:19001234', 'mailto:help@example.test', 'javascript:alert(1)', 'bank://pay', 'x']) {
    await service.deeplinkOrLaunch(link);
  }
  expect(vi.mocked(KubPlatform.launchUrl).mock.calls).toEqual([
    ['tel:19001234'],
    ['mailto:help@example.test'],
  ]);
  expect([...opened, ...proceeded]).toEqual([]);
});

test('a shared link opens what it was made for, and tells of its campaign', async () => {
  const { service, links, campaigns, received } = setUp();
  const shared = await service.createDynamicLink('blog/42?utm_source=friend');
  await service.init();
  links.received.next(shared);
  links.received.next('https://app.example/not-dynamic');
  expect(shared.startsWith('https://link.example/?')).toBe(true);
  expect(received).toEqual([['https://app.example/blog/42?utm_source=friend', undefined]]);
  expect(campaigns).toEqual([readDynamicLink(shared)]);
});

test('where the lender has no such links, those of others are not taken for them', async () => {
  const { service, links, proceeded, received } = setUp(undefined, '');
  await service.init();
  links.received.next('https://app.example/blogs');
  await service.deeplinkOrLaunch('https://other.example/');
  expect([...received, ...proceeded]).toEqual([]);
  expect(await service.createDynamicLink('blogs')).toBe('https://app.example/blogs');
});

test('the app starts without a link that cannot be read', async () => {
  const { service, links, received } = setUp(() => Promise.reject(new Error('no service')));
  const problems: unknown[] = [];
  service.onError.subscribe((problem) => problems.push(problem));
  await service.init();
  links.received.next('https://link.example/short');
  expect([received, problems]).toEqual([[], ['https://link.example/short']]);
});
