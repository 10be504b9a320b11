export { contactUsScreen } from './ContactUsScreen.tsx';
export { grievanceOfficerScreen } from './GrievanceOfficerScreen.tsx';
export { obsoleteContactUsScreen } from './ObsoleteContactUsScreen.tsx';
