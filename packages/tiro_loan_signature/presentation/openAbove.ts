import type { EntryHandle, SarvoNavigator } from 'sarvo_core';

/** Opens a screen or dialog that closes with the one that it is opened from, whatever stands above it by then. */
export function openAbove<R>(
  navigator: SarvoNavigator,
  opener: EntryHandle,
  open: () => Promise<R>,
): Promise<R> {
  const { stack } = navigator;
  const before = stack.entries;
  const result = open();
  const opened = stack.entries.find((entry) => !before.includes(entry));
  if (opened) opener.lease(() => void stack.pop(opened));
  return result;
}
