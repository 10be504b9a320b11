/*
 * Asks the phone's system for permissions and reduces its answers to one set of statuses. Location
 * goes to expo-location on both systems; the rest goes to React Native's own permissions on
 * Android and to the Expo modules on iOS. Android also turns to the notifications module for the
 * status where no such permission exists. The Expo modules are loaded when first asked, and
 * failures pass to the caller.
 */
import { PermissionsAndroid, Platform } from 'react-native';
import type { Permission, PermissionStatus } from './IPermissionsService.ts';
import { type ISystemPermissions, isLocation } from './ISystemPermissions.ts';

/**
 * Taken from check itself, so the table below accepts only names that it knows.
 */
type AndroidPermission = Parameters<typeof PermissionsAndroid.check>[0];

const { PERMISSIONS } = PermissionsAndroid;
/** From Android 13 on, notifications need a permission. */
const isAndroid13 = Platform.OS === 'android' && Number(Platform.Version) >= 33;

/** One that is not listed is not asked for on this system. The store allows lenders neither contacts nor photos. */
const androidPermissions: Partial<Record<Permission, AndroidPermission>> = {
  calendar: PERMISSIONS.WRITE_CALENDAR,
  camera: PERMISSIONS.CAMERA,
  microphone: PERMISSIONS.RECORD_AUDIO,
  phone: PERMISSIONS.READ_PHONE_STATE,
  sms: PERMISSIONS.READ_SMS,
  ...(isAndroid13 && { notification: PERMISSIONS.POST_NOTIFICATIONS }),
};

type Permissions = Omit<ISystemPermissions, 'isBesideApp'>;

const android: Permissions = {
  async getStatus(permission) {
    // Older versions ask for none, but customers can switch notifications off there too.
    if (permission === 'notification' && !isAndroid13) return askModule(permission, 'get');
    const name = androidPermissions[permission];
    // The || binds before the ?, so a permission that is not listed is 'granted' without a check.
    // The check says only yes or no, so this line can't tell 'permanentlyDenied' from 'denied'.
    return name === undefined || (await PermissionsAndroid.check(name)) ? 'granted' : 'denied';
  },
  async request(permission) {
    const name = androidPermissions[permission];
    if (name === undefined) return 'granted';
    const answer = await PermissionsAndroid.request(name);
    // The other two answers, 'granted' and 'denied', are statuses already.
    return answer === 'never_ask_again' ? 'permanentlyDenied' : answer;
  },
};

type Step = 'get' | 'request';

interface ModuleAnswer {
  readonly granted: boolean;
  readonly canAskAgain: boolean;
}

const statusOf = ({ granted, canAskAgain }: ModuleAnswer): PermissionStatus => {
  // This comes first, so canAskAgain matters just for a permission that is not granted.
  if (granted) return 'granted';
  return canAskAgain ? 'denied' : 'permanentlyDenied';
};

/** Each permission comes with the module that uses it. */
const modulePermissions: Partial<Record<Permission, (step: Step) => Promise<ModuleAnswer>>> = {
  // The step completes the function's name: 'get' calls getCameraPermissionsAsync and 'request'
  // calls requestCameraPermissionsAsync.
  camera: async (step) => (await import('expo-camera')).Camera[`${step}CameraPermissionsAsync`](),
  notification: async (step) => (await import('expo-notifications'))[`${step}PermissionsAsync`](),
};

async function askModule(permission: Permission, step: Step): Promise<PermissionStatus> {
  // A permission with no module listed gives 'denied' without a question, whereas Android's table
  // counts an unlisted one as granted.
  const answer = await modulePermissions[permission]?.(step);
  return answer ? statusOf(answer) : 'denied';
}

const ios: Permissions = {
  getStatus: (permission) => askModule(permission, 'get'),
  request: (permission) => askModule(permission, 'request'),
};

/**
 * A system other than Android takes the iOS way.
 */
const others = Platform.OS === 'android' ? android : ios;

async function askForLocation(permission: Permission, step: Step): Promise<PermissionStatus> {
  const location = await import('expo-location');
  // For example, 'locationAlways' with 'request' calls requestBackgroundPermissionsAsync; the
  // other two location permissions share the Foreground functions.
  const reach = permission === 'locationAlways' ? 'Background' : 'Foreground';
  return statusOf(await location[`${step}${reach}PermissionsAsync`]());
}

export const systemPermissions: ISystemPermissions = {
  isBesideApp: false,
  // Location is sorted out first, so neither the Android nor the iOS part has to know it.
  getStatus: (permission) =>
    isLocation(permission) ? askForLocation(permission, 'get') : others.getStatus(permission),
  request: (permission) =>
    isLocation(permission) ? askForLocation(permission, 'request') : others.request(permission),
};
