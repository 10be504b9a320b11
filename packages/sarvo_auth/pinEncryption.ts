export type { EncryptionResponse, IPinEncryption } from './infrastructure/pinEncryption/IPinEncryption.ts';
export { pinEncryption } from './infrastructure/pinEncryption/pinEncryption';
