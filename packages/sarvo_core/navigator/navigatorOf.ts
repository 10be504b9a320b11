import type { NavigatorEntry } from './NavigatorEntry.ts';
import type { SarvoNavigator } from './SarvoNavigator.ts';

/** The navigator as one screen or dialog has it: what opens by it is known to come from there, however late. */
export function navigatorOf(opener: NavigatorEntry, navigator: SarvoNavigator): SarvoNavigator {
  return new Proxy(navigator, {
    get(target, key) {
      const value: unknown = Reflect.get(target, key);
      if (typeof value !== 'function') return value;
      return (...args: unknown[]) => target.stack.openFrom(opener, () => value.apply(target, args));
    },
  });
}
