export { pinEncryption } from './infrastructure/pinEncryption/pinEncryption';
