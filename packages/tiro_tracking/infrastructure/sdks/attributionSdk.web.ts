import type { IAttributionSdk } from './IAttributionSdk.ts';

/** A page is not installed. */
export const attributionSdk: IAttributionSdk | null = null;
