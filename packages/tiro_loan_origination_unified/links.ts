export { DeeplinkCoordsStorage } from './infrastructure/DeeplinkCoordsStorage.ts';
