/*
 * Supplies null, with which RemoteConfigRepository skips fetching and reads 0 for each key.
 */
import type { RemoteConfigClient } from './RemoteConfigRepository.ts';

export const remoteConfigClient: RemoteConfigClient | null = null;
