import type { NavigatorEntry, PackageScreen, SarvoNavigator } from 'sarvo_core';
import { type LockStatus, SharedScreens } from 'sarvo_shared';
import { AuthScreens } from 'tiro_auth';
import { endsWhileLocked, openWhileLocked } from '../domain/openWhileLocked.ts';
import type { LockStatusBloc } from './LockStatusBloc.ts';

const lockScreen = AuthScreens.LockScreen;

const routeOf = ({ content }: NavigatorEntry) => content.routeArguments?.route;
const isLockScreen = (entry: NavigatorEntry) => routeOf(entry)?.type === lockScreen.screen;
const isAmong = (screens: readonly PackageScreen[], entry: NavigatorEntry) => {
  const route = routeOf(entry);
  if (route === undefined) return false;
  const packageName = route.packageName ?? route.module;
  return screens.some((it) => it.screen === route.type && packageName.startsWith(it.package));
};
/** Shows nothing of the customer, and leads nowhere but to the store. */
const isUpdateScreen = (entry: NavigatorEntry) =>
  routeOf(entry)?.type === SharedScreens.AppForceUpdateScreen.screen;

/**
 * While the app is locked, no other page is on top, however it came there: by Back, a button that leads home,
 * a link, a message, or a journey that ends late. Nor is a dialog that opens late. What was opened meanwhile
 * waits below. Above it stands only what it has led to itself: the same page, or a code's, may also belong to
 * something that the customer began before, and that the lender was slow to answer.
 */
export function keepLockScreenOnTop(navigator: SarvoNavigator, status: LockStatusBloc): void {
  const { stack } = navigator;
  let openedBefore: readonly NavigatorEntry[] = [];
  /** The lock screen, and what was opened from there. */
  const allowed = new Set<NavigatorEntry>();

  const isAllowed = (entry: NavigatorEntry) => {
    if (allowed.has(entry)) return true;
    if (openedBefore.includes(entry)) return false;
    const { opener, isPage } = entry;
    const comesByItself = isLockScreen(entry) || isAmong(endsWhileLocked, entry);
    const isFromThere = opener !== undefined && allowed.has(opener);
    if (comesByItself || (isFromThere && (!isPage || isAmong(openWhileLocked, entry)))) allowed.add(entry);
    return allowed.has(entry);
  };

  const cover = () => {
    if (!status.state.locked || stack.top === undefined) return;
    const inSight = stack.entries.slice(stack.entries.findLastIndex(({ isPage }) => isPage));
    if (inSight.every(isAllowed)) return;
    const hidden = stack.entries.filter(isLockScreen);
    void navigator.pushTyped(lockScreen);
    for (const entry of hidden) stack.pop(entry);
  };

  const onLocked = ({ replaceCurrentScreen }: LockStatus) => {
    openedBefore = stack.entries.filter((entry) => !isUpdateScreen(entry));
    // The splash makes room, but not what has taken its place meanwhile.
    if (replaceCurrentScreen && openedBefore.at(-1) === stack.top)
      void navigator.pushReplacementTyped(lockScreen);
    cover();
  };

  const onUnlocked = () => {
    allowed.clear();
    const pages = stack.entries.filter(({ isPage }) => isPage);
    // After a start nothing lies below it yet.
    if (pages.every(isLockScreen)) void navigator.toMainScreen();
    for (const entry of stack.entries.filter(isLockScreen)) stack.pop(entry);
  };

  status.transitions.subscribe(({ previous, next }) => {
    if (previous.locked === next.locked) return;
    if (next.locked) onLocked(next);
    else onUnlocked();
  });
  stack.changes.subscribe(cover);
}
