export { L10nSarvoCamera } from './l10n/L10nSarvoCamera.ts';
