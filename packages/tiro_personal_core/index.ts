export { IProfileRepository } from './domain/IProfileRepository.ts';
export { PersonalScreens } from './domain/screens.ts';
export type { PersonalInfoUpdatedResponse, UserPersonalInfo } from './domain/UserPersonalInfo.ts';
export { TiroPersonalCoreProd } from './TiroPersonalCoreProd.ts';
