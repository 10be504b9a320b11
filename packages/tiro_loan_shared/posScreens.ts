export { AppointmentConfirmationScreen } from './presentation/pos/AppointmentConfirmationScreen.tsx';
export { BookAppointmentScreen } from './presentation/pos/BookAppointmentScreen.tsx';
export { FilterPosScreen } from './presentation/pos/FilterPosScreen.tsx';
export { GotRequest } from './presentation/pos/GotRequest.tsx';
export { MapPosSelectionScreen } from './presentation/pos/MapPosSelectionScreen.tsx';
export { PosSelectionScreen } from './presentation/pos/PosSelectionScreen.tsx';
