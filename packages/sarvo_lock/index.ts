export { SarvoLock } from './SarvoLock.ts';
