import type { SarvoNavigator } from './SarvoNavigator.ts';
import type { EntryHandle } from './useEntry.ts';

/**
 * Opens a screen or dialog that closes with the one that it is opened from, whatever stands above it by then. From one
 * that the customer has left, none opens.
 */
export function openAbove<R>(
  navigator: SarvoNavigator,
  opener: EntryHandle,
  open: () => Promise<R | undefined>,
): Promise<R | undefined> {
  const { stack } = navigator;
  if (!stack.entries.includes(opener.entry)) return Promise.resolve(undefined);
  const before = stack.entries;
  const result = open();
  const opened = stack.entries.find((entry) => !before.includes(entry));
  if (opened) opener.lease(() => void stack.pop(opened));
  return result;
}
