export { L10nTiroSelfService } from './l10n/L10nTiroSelfService.ts';
