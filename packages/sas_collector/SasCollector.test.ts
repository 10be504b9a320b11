/*
 * Each test gets a fresh collector over a fake SDK in which one mock plays five SDK methods. That
 * mock's standing answer comes from setUp, and a test changes a single call by queueing a one-off
 * answer just before it. Checks read the collector's own replies and its isTenantSet, so they
 * cover how it turns true, false, null and a rejection into its state.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { SasCollector, type SasCollectorSdk } from './SasCollector.ts';

// Puts back console.warn, which the last test replaces with a silent spy.
afterEach(() => void vi.restoreAllMocks());

/**
 * A queued answer goes to whichever of the five methods is called next, so the order of calls
 * matters. The double cast is needed because the object lacks the SDK's other methods.
 */
function setUp(answer: boolean | null) {
  const ask = vi.fn<SasCollectorSdk['attachIdentity']>(async () => answer);
  const sdk = {
    attachIdentity: ask,
    detachIdentity: ask,
    setTenant: ask,
    shutdown: ask,
    addScreenEvent: ask,
  };
  return { ask, collector: new SasCollector(sdk as unknown as SasCollectorSdk) };
}

// The standing null counts as consent: attaching fails only on false. The queued false then keeps
// the identity attached, and the next null lets it go.
test('an identity is detached only where one is attached, and stays when the platform says no', async () => {
  const { ask, collector } = setUp(null);
  expect(await collector.detachIdentity()).toBe(true);
  expect(ask).not.toHaveBeenCalled();
  expect(await collector.attachIdentity('1')).toBe(true);
  ask.mockResolvedValueOnce(false);
  expect(await collector.detachIdentity()).toBe(false);
  expect(await collector.detachIdentity()).toBe(true);
});

// Here null counts as no, unlike for identities. The false queued for shutdown shows that the flag
// drops whatever the SDK answers.
test('only a clear yes sets a tenant, and every shutdown ends it', async () => {
  const tenant = { tagServer: '', appId: '', tenantId: '' };
  expect(await setUp(null).collector.setTenant(tenant)).toBe(false);
  const { ask, collector } = setUp(true);
  expect(await collector.setTenant(tenant)).toBe(true);
  ask.mockResolvedValueOnce(false);
  await collector.shutdown();
  expect(collector.isTenantSet).toBe(false);
});

// The rejection is caught inside the collector and logged with console.warn, so the spy keeps the
// test's output quiet.
test('what fails in the SDK is answered with no', async () => {
  vi.spyOn(console, 'warn').mockReturnValue();
  const { ask, collector } = setUp(true);
  ask.mockRejectedValueOnce(new Error('not ready'));
  expect(await collector.addScreenEvent('home')).toBe(false);
});
