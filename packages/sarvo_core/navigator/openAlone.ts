import type { ScreenArguments } from '../routes/SarvoRoute.ts';
import type { ScreenType } from '../routes/screenType.ts';
import type { SarvoNavigator, TypedOptions } from './SarvoNavigator.ts';

/** Opens a screen from which no Back leads to those before it. */
export function openAlone<A extends ScreenArguments | undefined, R>(
  navigator: SarvoNavigator,
  type: ScreenType<A, R>,
  ...[options]: TypedOptions<A>
): void {
  const { package: untilPackage, screen: untilScreen } = type;
  void navigator.pushNamedAndRemoveUntilFromPackage({ ...type, untilPackage, untilScreen, ...options });
}
