import type { Observable } from 'rxjs';
import { token } from 'sarvo_core';
import type { Position } from './Position.ts';

export interface PermissionDialogChoice {
  /** Whether the customer may be asked for the permission; true when left out. */
  readonly showPermissionDialog?: boolean;
}

export interface ILocationService {
  /** None without the permission, or with the device's location switched off. */
  getPosition(choice?: PermissionDialogChoice): Promise<Position | null>;
  getLastKnownPosition(): Promise<Position | null>;
  /** A fixed point in the market, for maps that have nothing better. */
  getDefaultPosition(): Position;
  hasPermission(choice?: PermissionDialogChoice): Promise<boolean>;
  hasAppPermission(choice?: PermissionDialogChoice): Promise<boolean>;
  /** Whether the device's location is switched on. */
  hasDevicePermission(): Promise<boolean>;
  readonly deviceLocationEnabledStream: Observable<boolean>;
}
export const ILocationService = token<ILocationService>('ILocationService');

export interface IDefaultPositionProvider {
  getDefaultPosition(): Position;
}
export const IDefaultPositionProvider = token<IDefaultPositionProvider>('IDefaultPositionProvider');
