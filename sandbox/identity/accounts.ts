import type { World } from '../World.ts';
import type { Account } from './IdentityState.ts';

/** Customers may type either in the same field. */
export const findAccount = (world: World, usernameOrPhone: string): Account | undefined =>
  world.identity.accounts.find((it) => [it.username, it.phoneNumber].includes(usernameOrPhone));

/** Whether the customer must read a code before the password is asked for. */
export const needsCode = (account: Account, deviceId: string): boolean =>
  !!account.codeOnNewDevice && !account.devices.has(deviceId);
