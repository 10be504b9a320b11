import type { Permission, PermissionStatus } from './IPermissionsService.ts';
import type { ISystemPermissions } from './ISystemPermissions.ts';

interface BrowserPermission {
  readonly name: PermissionName;
  /** Makes the browser ask, and says whether it was surely granted. */
  readonly ask: () => Promise<boolean>;
}

const location: BrowserPermission = {
  name: 'geolocation',
  ask: () =>
    new Promise((resolve) => {
      // The answer counts, not the position: no time is left to look for one.
      const options = { maximumAge: Number.POSITIVE_INFINITY, timeout: 0 };
      navigator.geolocation.getCurrentPosition(
        () => resolve(true),
        (error) => resolve(error.code !== error.PERMISSION_DENIED),
        options,
      );
    }),
};

async function openBriefly(constraints: MediaStreamConstraints): Promise<boolean> {
  const stream = await navigator.mediaDevices.getUserMedia(constraints);
  for (const track of stream.getTracks()) track.stop();
  return true;
}

const permissions: Partial<Record<Permission, BrowserPermission>> = {
  camera: { name: 'camera', ask: () => openBriefly({ video: true }) },
  location,
  locationAlways: location,
  locationWhenInUse: location,
  microphone: { name: 'microphone', ask: () => openBriefly({ audio: true }) },
  notification: {
    name: 'notifications',
    ask: async () => (await Notification.requestPermission()) === 'granted',
  },
};

/** The customer picks files one by one instead. */
const neverAsked: readonly Permission[] = ['photos', 'storage'];

const statuses = { granted: 'granted', prompt: 'denied', denied: 'permanentlyDenied' } as const;

/** Where it is noted that one was granted. */
const noteOf = ({ name }: BrowserPermission) => `tiro.permission.${name}`;

async function getStatus(permission: Permission): Promise<PermissionStatus> {
  const browserPermission = permissions[permission];
  if (browserPermission === undefined) return neverAsked.includes(permission) ? 'granted' : 'denied';
  try {
    return statuses[(await navigator.permissions.query({ name: browserPermission.name })).state];
  } catch {
    // Not every browser tells, or knows every name.
    return localStorage.getItem(noteOf(browserPermission)) === 'granted' ? 'granted' : 'denied';
  }
}

export const systemPermissions: ISystemPermissions = {
  getStatus,
  async request(permission) {
    const earlier = await getStatus(permission);
    if (earlier !== 'denied') return earlier;
    const browserPermission = permissions[permission];
    try {
      if (browserPermission && (await browserPermission.ask())) {
        localStorage.setItem(noteOf(browserPermission), 'granted');
        return 'granted';
      }
    } catch {
      // Refused, or there is no such device: the status says which.
    }
    return getStatus(permission);
  },
};
