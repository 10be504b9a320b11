/*
 * Builds the table of tracking events for the signed paper form: clicks and views, all with the
 * same string in last place.
 */
import { eventTable } from 'tiro_tracking';

const event = 'directDebitEvents';

export const paperEvents = eventTable(
  {
    ddm_scan_and_upload: {
      paperClicked: ['click', '{button}', event],
      paperOverlaySeen: ['view', '{overlay}', event],
    },
    ddm_physical_mandate_form: {
      formClicked: ['click', '{button}', event],
    },
    screen_view: {
      paperScreenSeen: ['view', '{screen}', event],
    },
  },
  { tells: ['Prop_user_type'] },
);
