export { CurrentContactUsScreen } from './ContactUsScreen.tsx';
export { GrievanceOfficerScreen } from './GrievanceOfficerScreen.tsx';
export { ObsoleteContactUsScreen } from './ObsoleteContactUsScreen.tsx';
