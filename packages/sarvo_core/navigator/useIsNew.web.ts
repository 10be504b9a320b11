import { useRenewal } from './useRenewal.ts';

/** In browsers, the screen's frame keeps the second tap of a double one out of what has come, and no other tap. */
export function useIsNew(shown: unknown): boolean {
  useRenewal(shown);
  return false;
}
