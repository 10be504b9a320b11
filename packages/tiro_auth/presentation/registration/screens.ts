export {
  ChangeSecondIdNonVindarScreen,
  RegistrationSecondIdNonVindarScreen,
} from '../secondId/secondIdSetScreens.tsx';
export { PinPassSetSuccessScreen } from '../setPassword/PinPassSetSuccessScreen.tsx';
export { RegistrationSetPasswordScreen } from './RegistrationSetPasswordScreen.tsx';
export { RegistrationUsernameGeneratorScreen } from './RegistrationUsernameGeneratorScreen.tsx';
