export type { SarvoLockSettings } from './domain/SarvoLockSettings.ts';
export { SarvoLock } from './SarvoLock.ts';
