import type { SarvoNavigator } from 'sarvo_core';
import type { MainScreenArguments } from 'tiro_domain';

/** The main screen becomes the only one. */
export function goHome(navigator: SarvoNavigator, screenArguments?: MainScreenArguments): void {
  void navigator.toMainScreen({ arguments: screenArguments });
}
