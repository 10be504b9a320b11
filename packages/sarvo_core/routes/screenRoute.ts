import type { ReactNode } from 'react';
import { type LoadRegistration, lazyScreen } from './lazyScreen.tsx';
import { type SarvoRoute, type ScreenArguments, sarvoRoute } from './SarvoRoute.ts';
import type { ScreenType } from './screenType.ts';

/** A component that gets what its screen was opened with as properties. */
export type Screen<A extends ScreenArguments | undefined = undefined> = (
  properties: [A] extends [undefined] ? object : undefined extends A ? Partial<NonNullable<A>> : A,
) => ReactNode;

type RouteOptions = Pick<SarvoRoute, 'routeName'> &
  Partial<Omit<SarvoRoute, 'type' | 'child' | 'prepare'>> & {
    /** What must be registered before the screen is drawn: `async () => (await import('./registerCards.ts')).registerCards`. */
    readonly register?: LoadRegistration;
  };

/**
 * The route of a screen. `load` brings the screen, with all that only it uses, when it is first opened:
 * `async () => (await import('./presentation/OtpScreen.tsx')).OtpScreen`.
 */
export function screenRoute<A extends ScreenArguments | undefined, R>(
  { package: module, screen: type }: ScreenType<A, R>,
  { register, ...options }: RouteOptions,
  load: () => Promise<Screen<NoInfer<A>>>,
): SarvoRoute {
  return sarvoRoute({ module, type, ...options, ...lazyScreen(load, register) });
}

/** `screenRoute` for screens that have `shared` in common, such as what they register. */
export const screenRoutesWith =
  (shared: Partial<RouteOptions>): typeof screenRoute =>
  (screen, options, load) =>
    screenRoute(screen, { ...shared, ...options }, load);
