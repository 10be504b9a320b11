/** All tabs in front hold it together. The browser takes it from one that crashes. */
const inFront = 'sarvo_lock_in_front';

/** Tells from now on whether the customer uses the app in another tab. */
export function watchPresence(): () => Promise<boolean> {
  let leave = () => {};
  const follow = () => {
    leave();
    if (document.visibilityState !== 'visible') return;
    const left = new Promise<void>((resolve) => {
      leave = resolve;
    });
    void navigator.locks.request(inFront, { mode: 'shared' }, () => left);
  };
  follow();
  document.addEventListener('visibilitychange', follow);
  return async () => {
    const { held = [] } = await navigator.locks.query();
    return document.visibilityState !== 'visible' && held.some(({ name }) => name === inFront);
  };
}
