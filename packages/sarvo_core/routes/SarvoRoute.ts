import type { ReactNode } from 'react';
import { record } from 'sarvo_bloc';
import { normalizePath, toSnakeCase } from './routePath.ts';

/** What a screen is opened with. Screens extend it with fields of their own. */
export interface ScreenArguments {
  readonly map?: Readonly<Record<string, unknown>>;
  readonly value?: unknown;
  /** Reported to analytics in place of the route's business name. */
  readonly analyticsScreenName?: string;
}

export type SarvoNavigatorTransition = 'standard' | 'fade' | 'fadeScale' | 'instant';

/** Draws a screen from what it was opened with. */
type ScreenBuilder = (screenArguments?: ScreenArguments) => ReactNode;

interface RouteFields {
  /** Name of the package object that the route belongs to. */
  readonly module: string;
  /** Name of the screen. */
  readonly type: string;
  readonly routeName: string;
  readonly child: ScreenBuilder;
  /** Loads the screen's code and texts before it is opened. */
  readonly prepare?: () => Promise<unknown>;
  /** Stands in for `module` in look-ups and paths. */
  readonly packageName?: string;
  /** Stands in for `type` in look-ups. */
  readonly screenName?: string;
  /** The screen's name in analytics, in place of `routeName`. Empty: they hear nothing of it. */
  readonly bussinesRouteName?: string;
  /** Replaces the package part of the path; empty for a path that begins with "/". */
  readonly prefix?: string;
}

export interface SarvoRoute extends RouteFields {
  readonly isFullscreenDialog: boolean;
  readonly transition: SarvoNavigatorTransition;
}

type RouteOptions = RouteFields & Partial<SarvoRoute>;

export function sarvoRoute(options: RouteOptions): SarvoRoute {
  return record('SarvoRoute', { isFullscreenDialog: false, transition: 'standard', ...options });
}

/** The key that a route is found by: "tiro_repayment/repayment_contract_list_screen". */
export function fullPath(route: SarvoRoute): string {
  return normalizePath(route.routeName, route.prefix ?? toSnakeCase(route.packageName ?? route.module));
}
