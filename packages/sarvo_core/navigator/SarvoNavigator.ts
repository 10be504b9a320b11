import type { ReactNode } from 'react';
import { isEqual } from 'sarvo_bloc';
import type { Routes } from '../routes/PackageRoutes.ts';
import {
  fullPath,
  type SarvoNavigatorTransition,
  type SarvoRoute,
  type ScreenArguments,
  sarvoRoute,
} from '../routes/SarvoRoute.ts';
import { type PackageScreen, type ScreenType, UnknownScreenType } from '../routes/screenType.ts';
import type { EntryContent, NavigatorEntry } from './NavigatorEntry.ts';
import { NavigatorStack } from './NavigatorStack.ts';
import { unknownScreen } from './UnknownScreen.tsx';

interface PushOptions {
  readonly arguments?: ScreenArguments | undefined;
  /** The route's own transition when left out. */
  readonly transition?: SarvoNavigatorTransition | undefined;
}

interface ReplaceOptions extends PushOptions {
  /** The entry to replace: a screen gives its own. The top one when left out. */
  readonly entry?: NavigatorEntry | undefined;
  /** Whoever waits for the replaced screen gets what the new one closes with. */
  readonly isContinuation?: boolean;
}

/** Asked for only where the screen needs something to open with. */
export type TypedOptions<A, O = unknown> = undefined extends A
  ? [options?: { arguments?: A } & O]
  : [options: { arguments: A } & O];

interface DialogOptions {
  readonly kind?: 'dialog' | 'sheet';
  readonly name?: string;
}

/**
 * Opens and closes the app's screens, found by package and screen name.
 * A push gives what the screen was closed with, or nothing when the customer left it.
 */
export class SarvoNavigator {
  readonly stack = new NavigatorStack();
  readonly #routes: Routes;

  constructor(routes: Routes | readonly SarvoRoute[]) {
    this.#routes = 'under' in routes ? routes : { under: () => routes };
  }

  pushTyped<A extends ScreenArguments | undefined, R>(
    type: ScreenType<A, R>,
    ...[options]: TypedOptions<A>
  ): Promise<R | undefined> {
    return this.#push(this.#findByName(type), options);
  }

  pushReplacementTyped<A extends ScreenArguments | undefined, R>(
    type: ScreenType<A, R>,
    ...[options = {}]: TypedOptions<A, ReplaceOptions>
  ): Promise<R | undefined> {
    const route = this.#findByName(type);
    const replaced = options.entry ?? this.stack.top;
    if (replaced === undefined) return this.#push(route, options);
    return this.stack.replace(replaced, pageOf(route, options), options.isContinuation).result as Promise<
      R | undefined
    >;
  }

  /** Opens a screen from which no Back leads to those before it. */
  pushAlone<A extends ScreenArguments | undefined, R>(
    type: ScreenType<A, R>,
    ...[options]: TypedOptions<A>
  ): Promise<R | undefined> {
    return this.stack.pushAlone(pageOf(this.#findByName(type), options)).result as Promise<R | undefined>;
  }

  /** Whether any package has the screen, for entries that only some builds offer. */
  hasScreen(screen: PackageScreen): boolean {
    return this.#find(screen) !== undefined;
  }

  /** Whether the screen is open, perhaps below others. */
  isOpen(screen: PackageScreen): boolean {
    return this.stack.entries.some(({ content }) => {
      const route = content.routeArguments?.route;
      return route !== undefined && matches(route, screen);
    });
  }

  /** Whether the customer looks at this very screen, opened with the same. */
  isOnTop(screen: PackageScreen, screenArguments: ScreenArguments = {}): boolean {
    const { route, arguments: opened = {} } = this.stack.top?.content.routeArguments ?? {};
    return route !== undefined && matches(route, screen) && isEqual(opened, screenArguments);
  }

  /** Loads what a screen needs while the customer is still busy with another. Failing, it loads when it opens. */
  async prepare(...screens: readonly PackageScreen[]): Promise<void> {
    await Promise.allSettled(screens.map((screen) => this.#findByName(screen).prepare?.()));
  }

  /** Draws a screen inside another, as one of its tabs. */
  drawTyped<A extends ScreenArguments | undefined, R>(
    type: ScreenType<A, R>,
    ...[options]: TypedOptions<A>
  ): ReactNode {
    return this.#findByName(type).child(options?.arguments);
  }

  /** Closes entries until the screen is on top. Does nothing when it is not open. */
  popUntilFromPackage(target: PackageScreen): void {
    const { routeName } = this.#findByName(target);
    const { entries } = this.stack;
    const index = entries.findLastIndex((entry) => entry.content.name === routeName);
    if (index >= 0) for (const entry of entries.slice(index + 1).toReversed()) this.stack.pop(entry);
  }

  /** Closes the top entry. A screen closes its own instead: `useEntry().close(result)`. */
  pop(result?: unknown): void {
    if (this.stack.top) this.stack.pop(this.stack.top, result);
  }

  /** The customer's own Back: closes the top entry unless it refuses or is the last one. */
  maybePop(): boolean {
    const { top } = this.stack;
    return top?.mayLeave() === true && this.stack.pop(top);
  }

  canPop(): boolean {
    return this.stack.entries.length > 1;
  }

  /** Goes home: the main screen becomes the only one. */
  toMainScreen(options?: PushOptions): Promise<unknown> {
    return this.pushAlone({ package: 'TiroHome', screen: 'MainScreen' }, options);
  }

  /** Shows a dialog or sheet over the current screen; gives what it was closed with. */
  showDialog<R>(draw: () => ReactNode, options: DialogOptions = {}): Promise<R | undefined> {
    const { kind = 'dialog', name = kind } = options;
    const content = { kind, name, isFullscreenDialog: false, transition: 'standard', draw } as const;
    return this.stack.push(content).result as Promise<R | undefined>;
  }

  /** Opens the first screen. */
  start(path: string): void {
    if (this.stack.entries.length === 0) void this.#push(this.#findByPath(path));
  }

  #push<R>(route: SarvoRoute, options?: PushOptions): Promise<R | undefined> {
    return this.stack.push(pageOf(route, options)).result as Promise<R | undefined>;
  }

  #findByPath(path: string): SarvoRoute {
    for (const route of this.#routes.under('')) if (fullPath(route) === path) return route;
    return this.#unknownRoute(path);
  }

  #findByName(screen: PackageScreen): SarvoRoute {
    return this.#find(screen) ?? this.#unknownRoute(screen.screen);
  }

  #find(screen: PackageScreen): SarvoRoute | undefined {
    for (const route of this.#routes.under(screen.package)) if (matches(route, screen)) return route;
    return undefined;
  }

  #unknownRoute(name: string): SarvoRoute {
    if (__DEV__) console.warn(`No package has the screen ${name}`);
    const { package: module, screen: type } = UnknownScreenType;
    return (
      this.#find(UnknownScreenType) ??
      sarvoRoute({
        module,
        type,
        routeName: '/unknown',
        isFullscreenDialog: true,
        child: () => unknownScreen(name),
      })
    );
  }
}

const matches = (route: SarvoRoute, { package: packageName, screen }: PackageScreen) =>
  (route.screenName ?? route.type) === screen && (route.packageName ?? route.module).startsWith(packageName);

function pageOf(route: SarvoRoute, options: PushOptions = {}): EntryContent {
  return {
    kind: 'page',
    name: route.routeName,
    routeArguments: { route, ...(options.arguments && { arguments: options.arguments }) },
    isFullscreenDialog: route.isFullscreenDialog,
    transition: options.transition ?? route.transition,
    draw: () => route.child(options.arguments),
  };
}
