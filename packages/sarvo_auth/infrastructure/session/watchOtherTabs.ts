import type { IdentityStorage } from './IdentityStorage.ts';

/** There are none. */
export const watchOtherTabs: (storage: IdentityStorage) => void = () => {};
