import type { SarvoNavigator, ScreenArguments, ScreenType } from 'sarvo_core';

/** Opens a screen from which no Back leads into the journey that ends with it. */
export function openAlone<A extends ScreenArguments>(
  navigator: SarvoNavigator,
  screen: ScreenType<A, void>,
  screenArguments: A,
): void {
  void navigator.pushNamedAndRemoveUntilFromPackage({
    ...screen,
    untilPackage: screen.package,
    untilScreen: screen.screen,
    arguments: screenArguments,
  });
}
