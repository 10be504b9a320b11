/*
 * Checks how permission requests queue and when the location dialog is left out. The fake system
 * opens a dialog for each request it gets and keeps it open until the test answers it by index, so
 * the list of dialogs shows what reached the system and in which order. Storage is in memory and
 * belongs to one setup.
 */
import { ReactiveInMemoryStorageProvider } from 'kub_storage';
import { recordingLogger, settled } from 'sarvo_shared_core/testing';
import { describe, expect, it } from 'vitest';
import type { Permission, PermissionStatus } from './IPermissionsService.ts';
import { PermissionVnService } from './PermissionVnService.ts';
import { permissionsRepository } from './permissionsRepository.ts';

/** A system whose dialogs stay until they are answered. */
function setUp({ isBesideApp = false } = {}) {
  const dialogs: { permission: Permission; answer: (status: PermissionStatus | Error) => void }[] = [];
  const storage = new ReactiveInMemoryStorageProvider(recordingLogger());
  const service = new PermissionVnService(permissionsRepository(storage), {
    isBesideApp,
    // Differs from the 'granted' that the first location dialog gets, so a 'denied' shows that the
    // status was read and no dialog used.
    getStatus: async () => 'denied',
    request: (permission) =>
      new Promise((resolve, reject) => {
        // An Error as the answer makes the request fail instead of giving a status.
        const answer = (status: PermissionStatus | Error) =>
          status instanceof Error ? reject(status) : resolve(status);
        dialogs.push({ permission, answer });
      }),
  });
  const shown = async () => {
    // Lets pending promise steps finish first, so a request that is not in the list is held back
    // and not merely late.
    await settled();
    return dialogs.map(({ permission }) => permission);
  };
  return { service, storage, dialogs, shown };
}

describe('permission requests', () => {
  it('show one dialog at a time, also after one that failed', async () => {
    const { service, dialogs, shown } = setUp();
    const [camera, location] = [service.request('camera'), service.request('location')];
    expect(await shown()).toEqual(['camera']);
    // The failure reaches its own caller, yet the turn still passes to the next request.
    dialogs[0]?.answer(new Error('The activity is gone'));
    await expect(camera).rejects.toThrow('The activity is gone');
    expect(await shown()).toEqual(['camera', 'location']);
    dialogs[1]?.answer('granted');
    expect(await location).toBe('granted');
  });

  it('in browsers wait for no question that stays open', async () => {
    const { service, shown } = setUp({ isBesideApp: true });
    void service.request('location');
    void service.request('notification');
    void service.request('camera');
    // Sorted, since the location request goes through storage before its dialog and the order of
    // opening is not what is checked.
    expect((await shown()).toSorted()).toEqual(['camera', 'location', 'notification']);
  });

  it('show the location dialog once, until it is allowed again', async () => {
    const { service, storage, dialogs, shown } = setUp();
    const first = service.request('locationWhenInUse');
    await shown();
    dialogs[0]?.answer('granted');
    await first;
    expect(await storage.getMap('requestPermissions')).toEqual({ requestLocation: false });
    // This is another location permission than the first, but they share one flag.
    expect(await service.request('location')).toBe('denied');
    await service.clearLocationPermissions();
    void service.request('location');
    expect(await shown()).toEqual(['locationWhenInUse', 'location']);
  });
});
