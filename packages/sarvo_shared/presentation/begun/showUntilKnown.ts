import type { SarvoNavigator } from 'sarvo_core';
import { showNotice } from 'sarvo_ui';
import type { Begun } from '../../infrastructure/begun/Begun.ts';

/** The notices that nobody knows how an order ended, by its mark: what closes each. */
const notices = new Map<string, () => void>();

/** Tells that nobody knows how an order ended, until somebody does. Gives whether the customer closed it. */
export async function showUntilKnown(
  navigator: SarvoNavigator,
  { mark }: Pick<Begun, 'mark'>,
  notice: Parameters<typeof showNotice>[1],
): Promise<boolean> {
  const { stack } = navigator;
  const isRead = showNotice(navigator, notice);
  const entry = stack.top;
  notices.set(mark, () => entry && stack.pop(entry));
  return isRead.finally(() => notices.delete(mark));
}

/** Closes those that are out of date, so that the customer can be told how it ended. */
export async function closeKnown(isKnown: (mark: string) => Promise<boolean>): Promise<void> {
  for (const [mark, close] of notices) if (await isKnown(mark)) close();
}
