// What the lock screen and the settings have in common with the screens that sign customers in.
export { timeToBlock } from './domain/timeToBlock.ts';
export { authEvents } from './infrastructure/authEvents.ts';
export {
  type ChangePhoneRepository,
  changePhoneRepository,
} from './infrastructure/recovery/changePhoneRepository.ts';
export { L10nTiroAuth } from './l10n/L10nTiroAuth.ts';
export { showAuthFailure } from './presentation/dialogs/showAuthFailure.ts';
export { withPhoneChange } from './presentation/phoneChange/withPhoneChange.tsx';
export { offerBiometricUnlock } from './presentation/registration/offerBiometricUnlock.tsx';
export { askForDeviceEmail } from './presentation/secondId/askForDeviceEmail.tsx';
export { LoginOrCountdown } from './presentation/widgets/LoginOrCountdown.tsx';
export { MascotSmile, MascotWave } from './presentation/widgets/Mascot.tsx';
