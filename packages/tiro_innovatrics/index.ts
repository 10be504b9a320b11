export { TiroInnovatrics } from './TiroInnovatrics.ts';
