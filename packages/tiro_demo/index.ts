export { TiroDemo } from './TiroDemo.ts';
