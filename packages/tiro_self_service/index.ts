export { TiroSelfServiceProd } from './TiroSelfServiceProd.ts';
