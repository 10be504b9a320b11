// What loads with the one-time-code screen, for journeys that draw something on it, have codes of their own
// or end in one of its dialogs.
export { OtpBloc, type OtpServices } from './application/OtpBloc.ts';
export { OtpEvent } from './application/OtpEvent.ts';
export { otpServices } from './infrastructure/otpServices.ts';
export { L10nSarvoOtp } from './l10n/L10nSarvoOtp.ts';
export { maskRecipient } from './presentation/maskRecipient.ts';
export { OtpScreen } from './presentation/OtpScreen.tsx';
export { showOtpDialog } from './presentation/otpDialogs.ts';
