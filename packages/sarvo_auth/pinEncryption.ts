export type { IPinEncryption } from './infrastructure/pinEncryption/IPinEncryption.ts';
export { pinEncryption } from './infrastructure/pinEncryption/pinEncryption';
