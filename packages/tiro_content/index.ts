export { TiroContent } from './TiroContent.ts';
