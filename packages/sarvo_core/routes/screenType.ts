import type { ScreenArguments } from './SarvoRoute.ts';

export interface PackageScreen {
  /** The package's name, or the beginning of it: "SarvoShared" finds "SarvoSharedProd". */
  readonly package: string;
  readonly screen: string;
}

/**
 * Names a screen together with the type of its arguments and of its result:
 * `const OtpScreenType = screenType<OtpScreenArguments, string>('SarvoOtp', 'OtpScreen')`.
 */
export interface ScreenType<A extends ScreenArguments | undefined, R> extends PackageScreen {
  readonly types?: (screenArguments: A) => R;
}

export function screenType<A extends ScreenArguments | undefined = undefined, R = void>(
  packageName: string,
  screen: string,
): ScreenType<A, R> {
  return { package: packageName, screen };
}

/**
 * Names the screens of one package: `const screen = screensOf('TiroAuth')`,
 * then `screen<PinScreenArguments>('LoginPinScreen')`.
 */
export const screensOf =
  (packageName: string) =>
  <A extends ScreenArguments | undefined = undefined, R = void>(screen: string): ScreenType<A, R> =>
    screenType(packageName, screen);

interface UnknownScreenArguments extends ScreenArguments {
  /** The browser can't have the screen: whether phones do. */
  readonly isOnPhones?: boolean;
}

/** Opens where no package has the screen that is asked for. An app brings its own by a route of this name. */
export const UnknownScreenType = screenType<UnknownScreenArguments | undefined>('SarvoCore', 'UnknownScreen');
