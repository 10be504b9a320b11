export { TiroDatascore } from './TiroDatascore.ts';
