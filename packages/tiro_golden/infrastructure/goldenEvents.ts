/*
 * Gives the sample's two tracked clicks their names under `golden_package`.
 */
import { eventTable } from 'tiro_tracking';

export const goldenEvents = eventTable({
  golden_package: {
    goldenFooEditClick: 'action_edit_on_view_screen',
    goldenFooPhoneNumberInfoClick: 'phone_number_info',
  },
});
