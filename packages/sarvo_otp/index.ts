export { L10nSarvoOtp } from './l10n/L10nSarvoOtp.ts';
