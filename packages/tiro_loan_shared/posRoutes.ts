import { type SarvoRoute, screenRoute } from 'sarvo_core';
import { Screens } from 'tiro_domain';
import { PosScreens } from './domain/pos/PosScreens.ts';

// Each `import()` costs the start the addresses of its files: one for all.
const screens = () => import('./posScreens.ts');

/** From the list of shops to the appointment. */
export const posRoutes: readonly SarvoRoute[] = [
  screenRoute(
    Screens.PosSelectionScreen,
    { routeName: 'pos_selection' },
    async () => (await screens()).PosSelectionScreen,
  ),
  screenRoute(
    PosScreens.MapPosSelection,
    { routeName: 'map_pos_selection' },
    async () => (await screens()).MapPosSelectionScreen,
  ),
  screenRoute(
    PosScreens.FilterPos,
    { routeName: 'filter_pos' },
    async () => (await screens()).FilterPosScreen,
  ),
  screenRoute(
    PosScreens.BookAppointmentScreen,
    { routeName: 'book_appointment' },
    async () => (await screens()).BookAppointmentScreen,
  ),
  screenRoute(
    PosScreens.AppointmentConfirmationScreen,
    { routeName: 'appointment_confirmation' },
    async () => (await screens()).AppointmentConfirmationScreen,
  ),
  screenRoute(Screens.GotRequest, { routeName: 'got_request' }, async () => (await screens()).GotRequest),
];
