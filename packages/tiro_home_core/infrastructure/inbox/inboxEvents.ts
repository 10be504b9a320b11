/*
 * Lists the inbox's tracking events, grouped by category. An entry is either a label alone or a
 * pair of action and label, and names in braces, such as `{position}` and `{message}`, are filled
 * in for each event.
 */
import { eventTable } from 'tiro_tracking';

export const inboxEvents = eventTable(
  {
    screen_view: {
      inboxMessageScreenView: ['view', 'message_detail_{message}'],
    },
    inbox_screen: {
      inboxScreenGoBackClick: 'inbox_screen_go_back',
      inboxScreenMenuItemClick: 'inbox_menu_{category}',
      inboxScreenMessageClick: 'inbox_{position}_{message}',
      inboxScreenDeleteSwipe: ['swipe', 'inbox_delete_{position}_{message}'],
      inboxScreenUndeleteClick: 'undo_deletion_{position}_{message}',
      inboxScreenUnreadSwipe: ['swipe', 'inbox_unread_{position}_{message}'],
      inboxMessageScreenLinkClick: 'link_clicked_{message}_{link}',
      inboxMessageScreenDeleteClick: 'message_deletion_{message}',
    },
  },
  { tells: ['cd_signon_status'] },
);
