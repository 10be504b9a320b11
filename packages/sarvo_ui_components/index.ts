export { L10nSarvoUiComponents } from './l10n/L10nSarvoUiComponents.ts';
