import { waitAtMost } from 'sarvo_bloc';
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
      // The answer counts, not the position: hardly any time is left to look for one. With none at all, Safari
      // doesn't ask.
      const options = { maximumAge: Number.POSITIVE_INFINITY, timeout: 1 };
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

/** In milliseconds. Whoever hasn't answered by then sees the page without their location. */
const patience = 8000;

/** Browsers may go on saying that they would ask, though the customer has allowed it until the page is closed. */
const allowedHere = new Set<PermissionName>();

/** There is no such device. Nobody can allow it: what opens it says that it is missing. */
const missing = new Set<PermissionName>();

/** Where it is noted that one was granted. */
const noteOf = ({ name }: BrowserPermission) => `tiro.permission.${name}`;

async function getStatus(permission: Permission): Promise<PermissionStatus> {
  const asked = permissions[permission];
  if (asked === undefined) return neverAsked.includes(permission) ? 'granted' : 'denied';
  if (missing.has(asked.name)) return 'granted';
  try {
    const { state } = await navigator.permissions.query({ name: asked.name });
    return state === 'prompt' && allowedHere.has(asked.name) ? 'granted' : statuses[state];
  } catch {
    // Not every browser tells, or knows every name.
    return localStorage.getItem(noteOf(asked)) === 'granted' ? 'granted' : 'denied';
  }
}

/** The answer may come when nobody waits for it any more, and counts all the same. */
async function ask(asked: BrowserPermission): Promise<void> {
  try {
    if (!(await asked.ask())) return;
    allowedHere.add(asked.name);
    localStorage.setItem(noteOf(asked), 'granted');
  } catch (error) {
    // Otherwise refused, as the status says.
    if (error instanceof Error && error.name === 'NotFoundError') missing.add(asked.name);
  }
}

export const systemPermissions: ISystemPermissions = {
  isBesideApp: true,
  getStatus,
  async request(permission) {
    const earlier = await getStatus(permission);
    const asked = permissions[permission];
    if (earlier !== 'denied' || !asked) return earlier;
    const answered = ask(asked);
    await (asked === location ? waitAtMost(patience, answered) : answered);
    return getStatus(permission);
  },
};
