/*
 * Runs the cubit against mocked services to check how it orders shops, handles overlapping
 * searches, repeats a failed one and reacts to the location switch. Each test calls `open` for a
 * cubit of its own, so no state passes between tests. The `Subject` lets a test play the device's
 * location setting, and `names` reads the list from the current state at each call.
 */
import { type ILocationService, positionAt } from 'kub_platform';
import { err, ok } from 'neverthrow';
import { Subject } from 'rxjs';
import { settled } from 'sarvo_shared_core/testing';
import { CodeValueModel } from 'tiro_domain';
import { expect, test, vi } from 'vitest';
import type { Pos } from '../../domain/pos/Pos.ts';
import { PosAppointmentFailure } from '../../domain/pos/PosAppointmentFailure.ts';
import type { PosAppointmentRepository } from '../../infrastructure/posAppointmentRepository.ts';
import { PosSelectionCubit } from './PosSelectionCubit.ts';

const shop = (shopName: string, distance?: number): Pos => ({
  shopCode: shopName,
  shopName,
  shopAddress: '',
  position: undefined,
  distance,
});

const daNang = { region: new CodeValueModel('48', 'Đà Nẵng') };

function open() {
  const deviceLocation = new Subject<boolean>();
  const getPosition = vi.fn<ILocationService['getPosition']>(async () => positionAt(10, 106));
  // The default reply is in order neither by distance nor by name, and 'an' has no distance, so
  // the sorting has to show.
  const findPoses = vi.fn<PosAppointmentRepository['findPoses']>(async () =>
    ok([shop('Bao', 500), shop('an'), shop('Anh', 100)]),
  );
  const location = {
    getPosition,
    deviceLocationEnabledStream: deviceLocation,
  };
  const shops = new PosSelectionCubit({ appointments: { findPoses }, location }, 'basic');
  const names = () => shops.state.posList.map(({ shopName }) => shopName);
  return { shops, names, findPoses, getPosition, deviceLocation };
}

test('the nearest shop comes first, and names in the order of their letters', async () => {
  const { shops, names } = open();
  await shops.findNearby();
  expect(names()).toEqual(['an', 'Anh', 'Bao']);
  shops.setSortBy('nameZa');
  // Descending here follows character codes, in which small letters come after capitals: 'an',
  // then 'Bao', then 'Anh'.
  expect(names()).toEqual(['an', 'Bao', 'Anh']);
});

test('an area that was chosen while the phone looked for its position stays', async () => {
  const { shops, names, findPoses } = open();
  // Left without `await`, so the position is still pending when the area is chosen. The one-time
  // reply below therefore goes to `filterBy`, which calls `findPoses` at once.
  const nearby = shops.findNearby();
  findPoses.mockResolvedValueOnce(ok([shop('Sơn Trà')]));
  await shops.filterBy(daNang);
  await nearby;
  expect(names()).toEqual(['Sơn Trà']);
  expect(shops.state).toMatchObject({ sortType: 'nameAz', isLoadingPoses: false });
});

test('trying again repeats the search that failed', async () => {
  const { shops, findPoses } = open();
  findPoses.mockResolvedValueOnce(err(PosAppointmentFailure.unexpected()));
  await shops.filterBy(daNang);
  expect(shops.state.isError).toBe(true);
  await shops.retry();
  expect(findPoses).toHaveBeenLastCalledWith(daNang, 'basic');
  expect(shops.state.isError).toBe(false);
});

test('shops are looked for once the location is switched on', async () => {
  const { shops, findPoses, getPosition, deviceLocation } = open();
  getPosition.mockResolvedValueOnce(null);
  await shops.findNearby();
  expect(shops.state).toMatchObject({ isLocated: false, isInitializing: false });
  // `isLocated` is already false, so another false changes nothing, and only the true below starts
  // a search.
  deviceLocation.next(false);
  expect(findPoses).not.toHaveBeenCalled();
  deviceLocation.next(true);
  // Nobody holds the promise of a search that the stream starts, so the test waits for pending
  // work.
  await settled();
  expect(findPoses).toHaveBeenCalledOnce();
});
