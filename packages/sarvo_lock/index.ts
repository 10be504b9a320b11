export { findDeletion } from './application/noteDeletion.ts';
export { SarvoLock } from './SarvoLock.ts';
