export { type ProductChanges, ProductChangesToken } from './products/ProductChanges.ts';
export { TiroSelfServiceCore } from './TiroSelfServiceCore.ts';
