import { screenType } from 'sarvo_core';

/** For developers. */
export const MessagingScreens = {
  SarvoMessagingDemoScreen: screenType('SarvoMessaging', 'SarvoMessagingDemoScreen'),
};
