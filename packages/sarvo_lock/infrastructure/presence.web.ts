import type { Presence } from '../domain/Presence.ts';

/** All tabs in front hold it together. The browser takes it from one that crashes. */
const inFront = 'sarvo_lock_in_front';
/** When a tab was last in front before another one. */
const leftAt = 'tiro.lockLeftAt';

async function countInFront(): Promise<number> {
  const { held = [] } = await navigator.locks.query();
  return held.filter(({ name }) => name === inFront).length;
}

export function watchPresence(): Presence {
  let leave: (() => void) | undefined;
  const follow = () => {
    if (leave) localStorage.setItem(leftAt, String(Date.now()));
    leave?.();
    leave = undefined;
    if (document.visibilityState !== 'visible') return;
    const left = new Promise<void>((resolve) => {
      leave = resolve;
    });
    void navigator.locks.request(inFront, { mode: 'shared' }, () => left);
  };
  follow();
  document.addEventListener('visibilitychange', follow);
  return {
    isInFrontElsewhere: async () => document.visibilityState !== 'visible' && (await countInFront()) > 0,
    // The tab before may not know yet that it has left.
    wasInFrontElsewhere: async () =>
      (await countInFront()) > 1 || Date.now() - Number(localStorage.getItem(leftAt)) < 1000,
  };
}
