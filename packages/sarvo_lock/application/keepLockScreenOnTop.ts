import type { NavigatorEntry, PackageScreen, SarvoNavigator } from 'sarvo_core';
import { type LockStatus, SharedScreens } from 'sarvo_shared';
import { AuthScreens, authDialogName } from 'tiro_auth';
import { laterSteps, openWhileLocked } from '../domain/openWhileLocked.ts';
import type { LockStatusBloc } from './LockStatusBloc.ts';

const lockScreen = AuthScreens.LockScreen;

const routeOf = ({ content }: NavigatorEntry) => content.routeArguments?.route;
const isLockScreen = (entry: NavigatorEntry) => routeOf(entry)?.type === lockScreen.screen;
/** Shows nothing of the customer, and leads nowhere but to the store. */
const isUpdateScreen = (entry: NavigatorEntry) =>
  routeOf(entry)?.type === SharedScreens.AppForceUpdateScreen.screen;

/**
 * While the app is locked, no other page is on top, however it came there: by Back, a button that leads home,
 * a link, a message, or a journey that ends late. Nor is a dialog that opens late. What was opened meanwhile
 * waits below.
 */
export function keepLockScreenOnTop(navigator: SarvoNavigator, status: LockStatusBloc): void {
  const { stack } = navigator;
  let openedBefore: readonly NavigatorEntry[] = [];

  const isAllowed = (page: NavigatorEntry) => {
    const route = routeOf(page);
    if (route === undefined || openedBefore.includes(page)) return false;
    const packageName = route.packageName ?? route.module;
    const isAmong = (screens: readonly PackageScreen[]) =>
      screens.some((it) => it.screen === route.type && packageName.startsWith(it.package));
    const below = stack.entries.filter(({ isPage }) => isPage).at(-2);
    const isRightAbove = below !== undefined && isLockScreen(below);
    return isAmong(openWhileLocked) && !(isRightAbove && isAmong(laterSteps));
  };

  const cover = () => {
    const index = stack.entries.findLastIndex(({ isPage }) => isPage);
    const top = stack.entries[index];
    if (!status.state.locked || top === undefined) return;
    const dialogs = stack.entries.slice(index + 1);
    const isOnTop = isLockScreen(top)
      ? dialogs.every(({ content }) => content.name === authDialogName)
      : isAllowed(top);
    if (isOnTop) return;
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
