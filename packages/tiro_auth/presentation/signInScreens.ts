export { CrossroadsScreen } from './crossroads/CrossroadsScreen.tsx';
export { AuthLandingScreen } from './landing/AuthLandingScreen.tsx';
export { LogoutIndicationScreen } from './logout/LogoutIndicationScreen.tsx';
export { LogoutScreen } from './logout/LogoutScreen.tsx';
export { LoginPinScreen } from './password/LoginPinScreen.tsx';
export { AuthenticationInitialScreen } from './phone/AuthenticationInitialScreen.tsx';
export { PhoneIdentificationScreen } from './registration/PhoneIdentificationScreen.tsx';
