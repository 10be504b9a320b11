/*
 * Keeps the shops on offer, their order, the chosen shop and the chosen area, and fills the list
 * by position or by area. `findNearby` gets the position first, and both ways meet in `#find`,
 * which asks the repository and patches the outcome in one go. Both methods take a check from the
 * shared `#begin` and ask it after waiting, so that an overtaken search leaves the state alone. A
 * subscription to the location setting can start a search by itself, until `close` ends it.
 */
import type { ILocationService } from 'kub_platform';
import type { Subscription } from 'rxjs';
import { Cubit, onlyLatest, record } from 'sarvo_bloc';
import type { AddressModel } from 'tiro_domain';
import type { Pos, PosAppointmentType, PosSearch } from '../../domain/pos/Pos.ts';
import { type PosSortType, sortPoses } from '../../domain/pos/sortPoses.ts';
import type { PosAppointmentRepository } from '../../infrastructure/posAppointmentRepository.ts';

export interface PosSelectionState {
  readonly posList: readonly Pos[];
  readonly sortType: PosSortType;
  /**
   * Cleared when an area is set or the filters are reset. Sorting keeps it.
   */
  readonly selectedPos: Pos | undefined;
  /** Without one, the shops are those around the customer. */
  readonly address: AddressModel | undefined;
  /** Whether the customer's position could be had. Nothing before that, and while an area is chosen. */
  readonly isLocated: boolean | undefined;
  /** Nothing has been found yet, nor failed to be. */
  readonly isInitializing: boolean;
  readonly isLoadingPoses: boolean;
  readonly isError: boolean;
}

interface Services {
  readonly appointments: Pick<PosAppointmentRepository, 'findPoses'>;
  readonly location: Pick<ILocationService, 'getPosition' | 'deviceLocationEnabledStream'>;
}

const start: PosSelectionState = record('PosSelectionState', {
  posList: [],
  sortType: 'nameAz',
  selectedPos: undefined,
  address: undefined,
  isLocated: undefined,
  isInitializing: true,
  isLoadingPoses: false,
  isError: false,
});

/** Finds shops for the customer to choose from. Only the latest search counts. */
export class PosSelectionCubit extends Cubit<PosSelectionState> {
  readonly #services: Services;
  readonly #appointmentType: PosAppointmentType;
  readonly #begin = onlyLatest();
  readonly #deviceLocation: Subscription;

  constructor(services: Services, appointmentType: PosAppointmentType) {
    super(start);
    this.#services = services;
    this.#appointmentType = appointmentType;
    this.#deviceLocation = services.location.deviceLocationEnabledStream.subscribe((isEnabled) => {
      const { isLocated } = this.state;
      // With `isLocated` false, switching on searches again and a repeated false does nothing.
      // While it is undefined, changes of the setting are ignored.
      if (isLocated !== undefined && isLocated !== isEnabled) void this.findNearby();
    });
  }

  /** Asks for the permission to use the customer's position, where that is still open. */
  async findNearby(): Promise<void> {
    // Taken before the wait for the position, so that an area chosen meanwhile makes this search
    // outdated. Without the check below, the late position would start `#find` and replace the
    // area's shops.
    const isLatest = this.#begin();
    this.patch({ isLoadingPoses: true, isError: false });
    const position = await this.#services.location.getPosition();
    if (!isLatest()) return;
    if (position) await this.#find(position, 'nearest', true);
    else this.patch({ isLocated: false, isInitializing: false, isLoadingPoses: false });
  }

  filterBy(address: AddressModel): Promise<void> {
    const { sortType } = this.state;
    // The address is stored before the search, so `retry` can repeat it after a failure.
    this.patch({ address, selectedPos: undefined, isLoadingPoses: true, isError: false });
    // Shops of an area are not ordered by distance: 'nearest' becomes 'nameAz', while 'nameZa'
    // stays.
    return this.#find(address, sortType === 'nearest' ? 'nameAz' : sortType, undefined);
  }

  resetFilters(): Promise<void> {
    // `findNearby` leaves the address alone, so it has to go here, or a later `retry` would search
    // the old area.
    this.patch({ address: undefined, selectedPos: undefined });
    return this.findNearby();
  }

  /** Repeats what failed. */
  retry(): Promise<void> {
    const { address } = this.state;
    return address ? this.filterBy(address) : this.findNearby();
  }

  selectPos(selectedPos: Pos): void {
    this.patch({ selectedPos });
  }

  setSortBy(sortType: PosSortType): void {
    // Sorts the shops already in the state, without asking the repository.
    this.patch({ sortType, posList: sortPoses(this.state.posList, sortType) });
  }

  override close(): void {
    // Ended before the cubit closes, so that no change of the setting starts a search afterwards.
    this.#deviceLocation.unsubscribe();
    super.close();
  }

  async #find(search: PosSearch, sortType: PosSortType, isLocated: boolean | undefined): Promise<void> {
    const isLatest = this.#begin();
    const reply = await this.#services.appointments.findPoses(search, this.#appointmentType);
    if (!isLatest()) return;
    // After a failure `reply.isOk()` is false and spreading it adds nothing: the previous shops
    // and their order stay, next to `isError`.
    this.patch({
      isLocated,
      isInitializing: false,
      isLoadingPoses: false,
      isError: reply.isErr(),
      ...(reply.isOk() && { sortType, posList: sortPoses(reply.value, sortType) }),
    });
  }
}
