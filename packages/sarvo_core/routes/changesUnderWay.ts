import type { SarvoNavigator } from '../navigator/SarvoNavigator.ts';

/** Requests that change something at the back-end, and have no answer yet. */
export const changesUnderWay = new Set<object>();

/** In milliseconds. Requests that take longer are rare, and end by themselves. */
const longestAnswer = 20_000;

/** Whether the app can start anew without losing an answer, or what the customer typed. */
export async function mayStartAnew({ stack }: SarvoNavigator): Promise<boolean> {
  const end = Date.now() + longestAnswer;
  // Without `sarvo_bloc`, since the app's first file has this one.
  while (changesUnderWay.size > 0 && Date.now() < end)
    await new Promise((resolve) => setTimeout(resolve, 200));
  return changesUnderWay.size === 0 && !stack.hasInput;
}
