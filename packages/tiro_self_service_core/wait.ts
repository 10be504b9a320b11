// For packages whose screens open for a contract that was only just signed.
export { ContractWait } from './page/ContractWait.tsx';
export { registerProducts } from './registerProducts.ts';
