export { PreferredCommunicationScreen } from './presentation/communication/PreferredCommunicationScreen.tsx';
export { DisableUserScreen } from './presentation/disableUser/DisableUserScreen.tsx';
export { DisableUserSuccessScreen } from './presentation/disableUser/DisableUserSuccessScreen.tsx';
export { EmailAddressEditScreen } from './presentation/edit/EmailAddressEditScreen.tsx';
export { FullNameEditScreen } from './presentation/edit/FullNameEditScreen.tsx';
export { GenderEditScreen } from './presentation/edit/GenderEditScreen.tsx';
export { ChangeLanguageScreen } from './presentation/language/ChangeLanguageScreen.tsx';
export { LangaugeSelectionScreen } from './presentation/language/LangaugeSelectionScreen.tsx';
