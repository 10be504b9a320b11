export { L10nTiroDemo } from './l10n/L10nTiroDemo.ts';
