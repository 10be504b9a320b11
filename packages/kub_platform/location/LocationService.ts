/*
 * Decides which position the app gets. A request for the current one first passes the app's
 * permission and then the device's location switch; after that the stored developer choice leads
 * to the device or to a made-up point. Failures of the device and of the permission check are
 * logged and become null or false in one shared helper, while reading the stored choice and point
 * stands outside it.
 */
import type { Observable } from 'rxjs';
import { waitAtMost } from 'sarvo_bloc';
import type { Logger } from 'sarvo_shared_core';
import type { IPermissionsService } from '../permissions/IPermissionsService.ts';
import { geolocation } from './geolocation';
import { GeolocationError, type IGeolocation } from './IGeolocation.ts';
import type { ILocationRepository } from './ILocationRepository.ts';
import type {
  IDefaultPositionProvider,
  ILocationService,
  PermissionDialogChoice,
} from './ILocationService.ts';
import { type Position, positionAt } from './Position.ts';

/**
 * In milliseconds, for one reading of the current position.
 */
const maxWait = 15_000;

export class LocationService implements ILocationService {
  readonly #logger: Logger;
  readonly #permissions: IPermissionsService;
  readonly #defaultPosition: IDefaultPositionProvider;
  readonly #repository: ILocationRepository;
  readonly #geolocation: IGeolocation;

  constructor(
    logger: Logger,
    permissions: IPermissionsService,
    defaultPosition: IDefaultPositionProvider,
    repository: ILocationRepository,
    platform: IGeolocation = geolocation,
  ) {
    this.#logger = logger;
    this.#permissions = permissions;
    this.#defaultPosition = defaultPosition;
    this.#repository = repository;
    this.#geolocation = platform;
  }

  get deviceLocationEnabledStream(): Observable<boolean> {
    return this.#geolocation.serviceChanges;
  }

  async getPosition(choice?: PermissionDialogChoice): Promise<Position | null> {
    // Made-up positions need the permission too, and this step may open the system's dialog.
    if (!(await this.hasPermission(choice))) return null;
    if (await this.#repository.loadUseRealLocation()) return this.#getCurrentPosition();
    const fake = await this.#repository.getLastFakeLocation();
    // With the real position off and no point stored, the default point stands in.
    return fake === null ? this.getDefaultPosition() : positionAt(fake.lat, fake.lng);
  }

  getLastKnownPosition(): Promise<Position | null> {
    return this.#orElse(null, '[LocationService]', () => this.#geolocation.getLastKnown());
  }

  getDefaultPosition(): Position {
    return this.#defaultPosition.getDefaultPosition();
  }

  async hasPermission(choice?: PermissionDialogChoice): Promise<boolean> {
    // Without the app's permission the device's switch is not looked up, so a refusal logs nothing
    // about the device.
    return (await this.hasAppPermission(choice)) && (await this.hasDevicePermission());
  }

  hasAppPermission({ showPermissionDialog = true }: PermissionDialogChoice = {}): Promise<boolean> {
    return this.#orElse(false, 'App Permission for location not granted', async () => {
      // Leaving out the dialog means reading the status instead of requesting. Only 'granted'
      // counts, so 'limited' gives false.
      const status = showPermissionDialog
        ? await this.#permissions.request('locationWhenInUse')
        : await this.#permissions.getStatus('locationWhenInUse');
      return status === 'granted';
    });
  }

  hasDevicePermission(): Promise<boolean> {
    return this.#orElse(false, 'Device Permission for location not granted', () =>
      this.#geolocation.isServiceEnabled(),
    );
  }

  #getCurrentPosition(): Promise<Position | null> {
    return this.#orElse(null, 'Permission for location not granted', async () => {
      // When the time runs out there is no position and the default is given below; a rejection
      // goes to #orElse and gives null instead.
      const position = await waitAtMost(maxWait, this.#geolocation.getCurrent());
      if (position) return position;
      this.#logger.e('Permission not returned in time, probably an android emulator');
      return this.getDefaultPosition();
    });
  }

  /** Whatever fails on the device is logged and gives `fallback`. */
  async #orElse<T>(fallback: T, sentence: string, use: () => Promise<T>): Promise<T> {
    try {
      // Without the await, a rejected promise would leave this method without reaching the catch.
      return await use();
    } catch (error) {
      // Only a GeolocationError can count as a denial; the log line then starts with the service's
      // name instead of the caller's sentence.
      const isDenied = error instanceof GeolocationError && error.isPermissionDenied;
      const message = error instanceof Error ? error.message : String(error);
      this.#logger.w(`${isDenied ? '[LocationService]' : sentence}: ${message}`);
      return fallback;
    }
  }
}
