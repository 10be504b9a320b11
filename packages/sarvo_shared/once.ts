export { once } from './presentation/begun/once.ts';
