export { testServices } from './testServices.ts';
