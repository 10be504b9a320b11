export { TiroPersonalDetails } from './TiroPersonalDetails.ts';
