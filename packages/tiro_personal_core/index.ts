export { IProfileRepository } from './domain/IProfileRepository.ts';
export { type Name, PersonalScreens } from './domain/screens.ts';
export type {
  PersonalInfoUpdatedResponse,
  PreferredCommunication,
  UserPersonalInfo,
  UserProfileGender,
} from './domain/UserPersonalInfo.ts';
export { TiroPersonalCoreProd } from './TiroPersonalCoreProd.ts';
