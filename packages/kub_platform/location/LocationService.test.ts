/*
 * Checks which position the location service gives: the real one, a made-up one, the default or
 * none. The service runs with its own permission service and repository over in-memory storage, so
 * just the platform's geolocation, its permission system and the default point are replaced.
 * Writes to the repository or straight to the storage therefore show in the next getPosition call.
 * Failures are checked by the exact line that the recording logger kept.
 */
import { ReactiveInMemoryStorageProvider } from 'kub_storage';
import { NEVER } from 'rxjs';
import { recordingLogger } from 'sarvo_shared_core/testing';
import { afterEach, describe, expect, it, vi } from 'vitest';
import type { PermissionStatus } from '../permissions/IPermissionsService.ts';
import { PermissionVnService } from '../permissions/PermissionVnService.ts';
import { permissionsRepository } from '../permissions/permissionsRepository.ts';
import { GeolocationError, type IGeolocation } from './IGeolocation.ts';
import { LocationService } from './LocationService.ts';
import { locationRepository } from './locationRepository.ts';
import { positionAt } from './Position.ts';

/**
 * By default the permission is granted and location is switched on, with the device at 1, 2; a
 * test overrides just what it needs.
 */
function setUp(platform: Partial<IGeolocation> = {}, status: PermissionStatus = 'granted') {
  const logger = recordingLogger();
  const storage = new ReactiveInMemoryStorageProvider(logger);
  // The request is a spy, so that a test can make it fail or see that it was not called. Only the
  // first location request of a setup reaches it; later ones are answered by getStatus, which
  // gives the same status.
  const system = { isBesideApp: false, getStatus: async () => status, request: vi.fn(async () => status) };
  const repository = locationRepository(storage);
  const geolocation: IGeolocation = {
    getCurrent: async () => positionAt(1, 2),
    getLastKnown: async () => null,
    isServiceEnabled: async () => true,
    serviceChanges: NEVER,
    ...platform,
  };
  const service = new LocationService(
    logger,
    new PermissionVnService(permissionsRepository(storage), system),
    { getDefaultPosition: () => positionAt(10.776889, 106.700806) },
    repository,
    geolocation,
  );
  return { service, repository, storage, logger, system };
}

/**
 * Leaves out the timestamp, which is read from the clock; null stays null.
 */
const placeOf = (position: { latitude: number; longitude: number } | null) =>
  position && [position.latitude, position.longitude];

afterEach(() => vi.useRealTimers());

describe('the position', () => {
  it('is the real one, until a developer makes one up', async () => {
    const { service, repository, storage } = setUp();
    expect(placeOf(await service.getPosition())).toEqual([1, 2]);
    await repository.saveUseRealLocation(false);
    // The real position is off but no point is stored yet, so the default is given.
    expect(placeOf(await service.getPosition())).toEqual([10.776889, 106.700806]);
    await repository.setFakeLocation(5, 6);
    expect(placeOf(await service.getPosition())).toEqual([5, 6]);
    // Written straight to the storage: the text '7.5' is read as 7.5, the missing lng as 0, and
    // zoom is ignored.
    await storage.insert('lastFakePosition', { lat: '7.5', zoom: 3 });
    expect(placeOf(await service.getPosition())).toEqual([7.5, 0]);
  });

  it.each([
    ['without the permission', {}, 'denied'],
    ['with location switched off', { isServiceEnabled: async () => false }, 'granted'],
  ] as const)('is none %s', async (_, platform, status) => {
    expect(await setUp(platform, status).service.getPosition()).toBeNull();
  });

  it('is none when the system fails to tell the permission', async () => {
    const { service, logger, system } = setUp();
    // A plain error is no GeolocationError, so the log line starts with the sentence for the app
    // permission.
    system.request.mockRejectedValueOnce(new Error('no plug-in'));
    expect(await service.getPosition()).toBeNull();
    expect(logger.lines).toEqual(['w: App Permission for location not granted: no plug-in']);
  });

  it('shows no dialog when it must not', async () => {
    const { service, system } = setUp();
    await service.getPosition({ showPermissionDialog: false });
    expect(system.request).not.toHaveBeenCalled();
  });

  it('is the default one after 15 seconds', async () => {
    vi.useFakeTimers();
    const { service, logger } = setUp({ getCurrent: () => new Promise(() => undefined) });
    const position = service.getPosition();
    // One millisecond short of the limit, the service is still waiting.
    await vi.advanceTimersByTimeAsync(14_999);
    expect(logger.lines).toEqual([]);
    await vi.advanceTimersByTimeAsync(1);
    expect(placeOf(await position)).toEqual([10.776889, 106.700806]);
  });

  it.each([
    [true, 'w: [LocationService]: no'],
    [false, 'w: Permission for location not granted: no'],
  ])('is none when the platform fails (denied: %s)', async (isDenied, line) => {
    const { service, logger } = setUp({
      // A denial is logged under the service's name, another failure under the sentence about the
      // permission.
      getCurrent: () => Promise.reject(new GeolocationError('no', isDenied)),
    });
    expect(await service.getPosition()).toBeNull();
    expect(logger.lines).toEqual([line]);
  });
});
