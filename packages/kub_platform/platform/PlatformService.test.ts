// @vitest-environment happy-dom
import { afterEach, describe, expect, it, vi } from 'vitest';
import { KubPlatform } from './KubPlatform.ts';
import { PlatformService } from './PlatformService.ts';
import { platformFacts } from './platformFacts';

// The tests share the clock, `window.open` and `platformFacts`, so a fake or spy left behind would
// reach into the next test.
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

describe('the platform', () => {
  it('names the app and the device in the user agent', async () => {
    const service = new PlatformService();
    // The device text is empty here, so nothing follows the last colon.
    expect(await service.getUserAgent()).toMatch(/^UA:Tiro\/[\d.]+:$/);
    vi.spyOn(platformFacts, 'getDeviceText').mockResolvedValue('Pixel;Google;Android 34 - 14;');
    expect(await service.getUserAgent()).toMatch(/:Pixel;Google;Android 34 - 14;$/);
  });

  // The rows are a value, null and a rejection. `deviceId` passes on the first and turns the other
  // two into different fixed texts.
  it.each([
    [async () => 'abc', 'abc'],
    [async () => null, 'unknown_platform_device_id'],
    [() => Promise.reject(new Error('no')), 'error_device_id'],
  ])('always has a device identifier', async (read, expected) => {
    vi.spyOn(platformFacts, 'getDeviceId').mockImplementation(read);
    expect(await new PlatformService().getDeviceId()).toBe(expected);
  });

  it('gives each browser an identifier of its own, which stays', async () => {
    const deviceId = await new PlatformService().getDeviceId();
    expect(await new PlatformService().getDeviceId()).toBe(deviceId);
    // The identifier is kept in `localStorage` only, so clearing it makes the next call create
    // another.
    localStorage.clear();
    expect(await new PlatformService().getDeviceId()).not.toBe(deviceId);
  });

  it('opens a page beside the app, once at a double tap, and nothing that is none', async () => {
    const page = { opener: window };
    const open = vi.spyOn(window, 'open').mockReturnValue(page as unknown as Window);
    expect(await KubPlatform.launchUrl('https://tiro.test/help')).toBe(true);
    expect(page.opener).toBeNull();
    // The same address again within `doubleTapMilliseconds` answers true without opening anything,
    // which is why `open` counts a single call at the end.
    expect(await KubPlatform.launchUrl('https://tiro.test/help')).toBe(true);
    expect(await KubPlatform.launchUrl('javascript:alert(1)')).toBe(false);
    expect(await KubPlatform.launchUrl('bankapp://pay')).toBe(false);
    // `new URL` throws inside an async method, so the caller gets a rejected promise.
    await expect(KubPlatform.launchUrl('no address')).rejects.toThrow(TypeError);
    expect(open).toHaveBeenCalledTimes(1);
  });

  it('opens a page that had to be loaded in a timer of the tap, as only then Safari lets it', async () => {
    vi.useFakeTimers();
    const open = vi.spyOn(window, 'open').mockReturnValue({} as Window);
    // The click marks the tap as fresh, so `afterTap` makes the launch wait for the next step of
    // its timer. The fake timers must be set before, or that step would run on the real clock.
    document.body.click();
    // A different address from the test before: the launcher remembers the last page it opened for
    // as long as its module lives.
    const launched = KubPlatform.launchUrl('https://tiro.test/provider');
    await Promise.resolve();
    expect(open).not.toHaveBeenCalled();
    // One step of `afterTap` is 50 milliseconds; its timer then lets the launch go on.
    await vi.advanceTimersByTimeAsync(50);
    expect(await launched).toBe(true);
    expect(open).toHaveBeenCalledTimes(1);
  });
});
