/*
 * Names the events tracked while a customer looks for a branch. Parts in braces, such as {level},
 * stand for what differs from one event to the next.
 */
import { eventTable } from 'tiro_tracking';

const event = 'directDebitEvents';

export const finderEvents = eventTable(
  {
    find_ifsc_code: {
      ofBankClicked: ['click', '{level}', event],
    },
    user_action_ifsc_code: {
      ofAnyBankSelected: ['select', '{level}', event],
      ofAnyBankClicked: ['click', 'confirm', event],
    },
    'select_{level}': {
      entrySelected: ['select', '{level}', event],
      entrySearched: ['search', 'search_text_{text}', event],
      entryNotFound: ['search', 'no_result_{text}', event],
    },
    back_button_clicked: {
      finderLeft: ['click', '{screen}', event],
    },
  },
  { tells: ['Prop_user_type'] },
);
