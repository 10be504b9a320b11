import type { World } from '../World.ts';
import { type Caller, customer } from './Caller.ts';

/** What each customer has of something, until the back-end is reset. It begins as `start` says. */
export function perCustomer<T>(start: (caller: Caller) => T): (caller: Caller) => T {
  const worlds = new WeakMap<World, Map<string, T>>();
  return (caller) => {
    const { id } = customer(caller);
    const all = worlds.get(caller.world) ?? new Map<string, T>();
    const own = all.get(id) ?? start(caller);
    worlds.set(caller.world, all.set(id, own));
    return own;
  };
}
