import type { SarvoNavigator } from 'sarvo_core';
import { Screens } from 'tiro_domain';

/** Closes all that was opened from the customer's cards. */
export function backToCardsManagement(navigator: SarvoNavigator): void {
  if (navigator.isOpen(Screens.CardsManagementScreen)) {
    navigator.popUntilFromPackage(Screens.CardsManagementScreen);
  } else {
    void navigator.toMainScreen();
  }
}
