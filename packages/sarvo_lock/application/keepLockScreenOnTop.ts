import type { NavigatorEntry, SarvoNavigator } from 'sarvo_core';
import type { LockStatusBloc, LockStatusState } from './LockStatusBloc.ts';

const lockScreen = { package: 'TiroAuth', screen: 'LockScreen' };

/** Whose screens a locked-out customer may open: the ways back into the account, or out of it, and help. */
const openPackages = ['TiroAuth', 'SarvoOtp', 'TiroContent'];
const openScreens = ['AppForceUpdateScreen'];

const routeOf = ({ content }: NavigatorEntry) => content.routeArguments?.route;
const isLockScreen = (entry: NavigatorEntry) => routeOf(entry)?.type === lockScreen.screen;

/**
 * While the app is locked, no other page is on top, however it came there: by Back, a button that leads home,
 * a link, a message, or a journey that ends late. What was opened meanwhile waits below.
 */
export function keepLockScreenOnTop(navigator: SarvoNavigator, status: LockStatusBloc): void {
  const { stack } = navigator;
  let openedBefore: readonly NavigatorEntry[] = [];

  const isAllowed = (page: NavigatorEntry) => {
    const route = routeOf(page);
    if (isLockScreen(page)) return true;
    if (route === undefined || openedBefore.includes(page)) return false;
    return openPackages.includes(route.packageName ?? route.module) || openScreens.includes(route.type);
  };

  const cover = () => {
    const top = stack.entries.findLast(({ isPage }) => isPage);
    if (!status.state.locked || top === undefined || isAllowed(top)) return;
    const hidden = stack.entries.filter(isLockScreen);
    void navigator.pushFromPackage(lockScreen);
    for (const entry of hidden) stack.pop(entry);
  };

  const onLocked = ({ replaceCurrentScreen }: LockStatusState) => {
    openedBefore = stack.entries;
    if (replaceCurrentScreen) void navigator.pushReplacementFromPackage(lockScreen);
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
