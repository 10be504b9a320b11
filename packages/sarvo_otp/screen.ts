// What loads with the one-time-code screen, for those who draw something on it.
export { L10nSarvoOtp } from './l10n/L10nSarvoOtp.ts';
