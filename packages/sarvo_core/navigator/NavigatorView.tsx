import {
  CommonActions,
  createNavigationContainerRef,
  NavigationContainer,
  type RouteProp,
} from '@react-navigation/native';
import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import { useEffect, useState } from 'react';
import { useLatest } from 'sarvo_bloc';
import { EntryPage } from './EntryPage.tsx';
import type { NavigatorEntry } from './NavigatorEntry.ts';
import type { NavigatorStack } from './NavigatorStack.ts';
import { followPlatformBack } from './platformBack';
import type { SarvoNavigator } from './SarvoNavigator.ts';

type Screens = { page: undefined };

const Stack = createNativeStackNavigator<Screens>();

/** Draws the navigator's stack with the platform's own, and tells it what the customer closed there. */
export function NavigatorView({ navigator }: { readonly navigator: SarvoNavigator }) {
  const entries = useLatest(navigator.stack.changes, () => navigator.stack.entries);
  const [binding] = useState(() => bindToPlatform(navigator.stack));

  useEffect(() => binding.show(entries), [binding, entries]);
  useEffect(() => followPlatformBack(navigator), [navigator]);
  // The platform takes a page off a moment later, and phones show it leaving: it must not be empty by then.
  const stackOf = ({ key }: RouteProp<Screens>) =>
    entries.some(({ id }) => id === key) ? entries : binding.shown;

  return (
    <NavigationContainer
      ref={binding.container}
      initialState={binding.initialState}
      onStateChange={binding.onShown}
    >
      <Stack.Navigator screenOptions={({ route }) => optionsOf(stackOf(route), route)}>
        <Stack.Screen name="page">
          {({ route }) => {
            const stack = stackOf(route);
            const entry = stack.find(({ id }) => id === route.key);
            const isCovered = entry !== stack.at(-1);
            return entry && <EntryPage navigator={navigator} entry={entry} isCovered={isCovered} />;
          }}
        </Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>
  );
}

function bindToPlatform(stack: NavigatorStack) {
  const container = createNavigationContainerRef<Screens>();
  const toRoutes = (entries: readonly NavigatorEntry[]) =>
    entries.map(({ id }) => ({ key: id, name: 'page' as const }));
  let shown = stack.entries;
  return {
    container,
    get shown() {
      return shown;
    },
    initialState: { routes: toRoutes(stack.entries) },
    show(entries: readonly NavigatorEntry[]) {
      if (isSameStack(entries, shown)) return;
      shown = entries;
      container.dispatch(CommonActions.reset({ index: entries.length - 1, routes: toRoutes(entries) }));
    },
    /** A swipe takes entries off the platform's stack: they leave ours as well. */
    onShown() {
      const left = new Set(container.getRootState()?.routes.map((route) => route.key));
      const closed = shown.filter(({ id }) => !left.has(id));
      shown = shown.filter(({ id }) => left.has(id));
      for (const entry of stack.entries.filter((it) => closed.includes(it))) {
        entry.backs.next();
        entry.turnedBack.next();
        stack.pop(entry);
      }
    },
  };
}

const isSameStack = (one: readonly NavigatorEntry[], other: readonly NavigatorEntry[]) =>
  one.length === other.length && one.every((entry, index) => entry === other[index]);

const animations = { standard: 'default', fade: 'fade', fadeScale: 'fade', instant: 'none' } as const;

function optionsOf(
  entries: readonly NavigatorEntry[],
  route: RouteProp<Screens>,
): NativeStackNavigationOptions {
  const index = entries.findIndex((entry) => entry.id === route.key);
  const entry = entries[index];
  if (entry === undefined) return { headerShown: false };
  if (!entry.isPage) {
    const animation = entry.content.kind === 'sheet' ? 'slide_from_bottom' : 'fade';
    return { headerShown: false, presentation: 'transparentModal', animation, gestureEnabled: false };
  }
  const isModal = isPresented(entries, index);
  return {
    headerShown: false,
    presentation: isModal ? 'fullScreenModal' : 'card',
    animation: animations[entry.content.transition],
    gestureEnabled: !isModal,
  };
}

const presented = new WeakMap<NavigatorEntry, boolean>();

/**
 * iOS keeps plain pages below whatever it presents, such as a dialog: what comes above that is presented too, the lock
 * screen included. It stays so when the dialog goes, for iOS can't make a plain page of it.
 */
function isPresented(entries: readonly NavigatorEntry[], index: number): boolean {
  const entry = entries[index];
  if (entry === undefined || index === 0) return false;
  const isAbove = () => entries.slice(0, index).some((_, below) => isPresented(entries, below));
  const isModal = presented.get(entry) ?? (!entry.isPage || entry.content.isFullscreenDialog || isAbove());
  presented.set(entry, isModal);
  return isModal;
}
