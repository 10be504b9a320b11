import { token } from 'sarvo_core';

export type Permission =
  | 'calendar'
  | 'camera'
  | 'contacts'
  | 'location'
  | 'locationAlways'
  | 'locationWhenInUse'
  | 'microphone'
  | 'notification'
  | 'phone'
  | 'photos'
  | 'sms'
  | 'storage';

/** `denied` may be asked again; after `permanentlyDenied` only the system's settings help. */
export type PermissionStatus = 'granted' | 'limited' | 'denied' | 'restricted' | 'permanentlyDenied';

export interface IPermissionsService {
  /** Never shows a dialog. */
  getStatus(permission: Permission): Promise<PermissionStatus>;
  /** On phones, waits until earlier requests are answered. The location dialog is shown once. */
  request(permission: Permission): Promise<PermissionStatus>;
  /** Lets the next location request show its dialog again. */
  clearLocationPermissions(): Promise<void>;
  getCommunicationsPermissions(): readonly Permission[];
  getConsentPermissions(): readonly Permission[];
}
export const IPermissionsService = token<IPermissionsService>('IPermissionsService');
