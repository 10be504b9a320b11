/*
 * Gives browsers a scoring device that asks for no permissions, makes a plain record of the order
 * and uploads it directly.
 */
import type { IScoringDevice } from '../../domain/IScoringDevice.ts';
import { uploadNow } from '../uploads/uploadNow.ts';
import { plainRecord } from './plainRecord.ts';

/** A browser has no collector. */
export const scoringDevice: IScoringDevice = {
  getRequiredPermissions: async () => [],
  askForPermissions: async () => {},
  collect: async (order) => plainRecord(order),
  send: uploadNow,
};
