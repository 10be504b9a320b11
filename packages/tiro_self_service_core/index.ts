export { TiroSelfServiceCore } from './TiroSelfServiceCore.ts';
