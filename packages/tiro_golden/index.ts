export { L10nTiroGolden } from './l10n/L10nTiroGolden.ts';
