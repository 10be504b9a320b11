export { L10nTiroDatascore } from './l10n/L10nTiroDatascore.ts';
