export { GoldenScreens } from './domain/screens.ts';
export { TiroGolden } from './TiroGolden.ts';
