/*
 * Finds the point at which a map of shops is centred and publishes it as state. Each signal about
 * the device's location starts a new search, and a search overtaken by a later one publishes
 * nothing.
 */
import type { ILocationService } from 'kub_platform';
import type { Subscription } from 'rxjs';
import { Cubit, onlyLatest } from 'sarvo_bloc';
import type { Pos } from '../../domain/pos/Pos.ts';

type Place = NonNullable<Pos['position']>;

/** Nothing until it is known. */
interface MapCentreState {
  readonly centre: Place | undefined;
}

type Location = Pick<ILocationService, 'getPosition' | 'getDefaultPosition' | 'deviceLocationEnabledStream'>;

/** Where a map of shops opens: at the customer's position, or at the first shop. */
export class MapCentreCubit extends Cubit<MapCentreState> {
  readonly #location: Location;
  readonly #posList: readonly Pos[];
  readonly #isNearby: boolean;
  readonly #begin = onlyLatest();
  readonly #deviceLocation: Subscription;

  constructor(location: Location, posList: readonly Pos[], isNearby: boolean) {
    super({ centre: undefined });
    this.#location = location;
    this.#posList = posList;
    this.#isNearby = isNearby;
    // Kept so that `close` can end it; otherwise signals would go on starting searches.
    this.#deviceLocation = location.deviceLocationEnabledStream.subscribe(() => void this.find());
  }

  async find(): Promise<void> {
    const isLatest = this.#begin();
    this.emit({ centre: undefined });
    // The customer's position is asked for only when shops nearby are wanted.
    const own = this.#isNearby ? await this.#location.getPosition() : null;
    if (!isLatest()) return;
    // Shops without a position are skipped, so this need not be the first in the list.
    const shop = this.#posList.find(({ position }) => position)?.position;
    // Own position first, then the shop's, then the default.
    const { latitude, longitude } = own ?? shop ?? this.#location.getDefaultPosition();
    this.emit({ centre: { latitude, longitude } });
  }

  override close(): void {
    this.#deviceLocation.unsubscribe();
    super.close();
  }
}
