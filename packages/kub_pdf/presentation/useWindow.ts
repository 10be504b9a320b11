import { useSyncExternalStore } from 'react';

const onResize = (listener: () => void) => {
  window.addEventListener('resize', listener);
  return () => window.removeEventListener('resize', listener);
};

/** What is read of the window, also once it has another size. */
export const useWindow = <T extends boolean | number>(read: () => T): T =>
  useSyncExternalStore(onResize, read);
