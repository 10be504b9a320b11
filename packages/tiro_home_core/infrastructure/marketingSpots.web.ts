/*
 * Browsers have no marketing spots, so callers must expect undefined.
 */
import type { IMarketingSpots } from '../domain/IMarketingSpots.ts';

export const marketingSpots: IMarketingSpots | undefined = undefined;
