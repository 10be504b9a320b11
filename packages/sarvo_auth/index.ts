export { L10nSarvoAuth } from './l10n/L10nSarvoAuth.ts';
