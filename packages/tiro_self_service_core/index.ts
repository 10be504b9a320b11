export { type ProductChanges, ProductChangesToken } from './domain/ProductChanges.ts';
export { TiroSelfServiceCore } from './TiroSelfServiceCore.ts';
