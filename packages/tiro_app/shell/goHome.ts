import type { SarvoNavigator } from 'sarvo_core';
import { type MainScreenArguments, Screens } from 'tiro_domain';

/** The main screen becomes the only one. */
export function goHome(navigator: SarvoNavigator, screenArguments?: MainScreenArguments): void {
  void navigator.toMainScreen({ arguments: screenArguments });
}

/** Whether that would end an application or a signature. */
export const isInJourney = (navigator: SarvoNavigator): boolean =>
  navigator.isOpen(Screens.GetLoanWizard) || navigator.isOpen(Screens.LoanSignatureScreen);
