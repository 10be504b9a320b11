export { L10nSarvoShared } from './l10n/L10nSarvoShared.ts';
