import { waitAtMost } from 'sarvo_bloc';
import { isMissingCode } from '../errors/isMissingCode.ts';
import type { SarvoNavigator } from '../navigator/SarvoNavigator.ts';
import { useEntry } from '../navigator/useEntry.ts';
import { useOnOpened } from '../navigator/useOnOpened.ts';
import { lazyScreen } from './lazyScreen.tsx';

/** In milliseconds. Then a page shows that the tap has done something, and leaves a way back. */
const longestWait = 5000;

/**
 * Brings code that customers wait for and that is no screen, such as what opens a link. Where it does not come, they
 * get what they would get in place of a screen: the new version, or a page that says so. Nothing once they turn back.
 */
export async function loadCode<T>({ stack }: SarvoNavigator, load: () => Promise<T>): Promise<T | undefined> {
  try {
    const arrival = load().then((code) => ({ code }));
    const arrived = await waitAtMost(longestWait, arrival);
    if (arrived) return arrived.code;
  } catch (error) {
    if (!isMissingCode(error)) throw error;
  }
  const { child: draw } = lazyScreen(async () => {
    const code = await load();
    return () => <Arrived code={code} />;
  });
  const page = { kind: 'page', name: '', isFullscreenDialog: false, transition: 'standard' } as const;
  return stack.push({ ...page, draw: () => draw() }).result as Promise<T | undefined>;
}

function Arrived({ code }: { readonly code: unknown }) {
  const { close } = useEntry();
  useOnOpened(() => close(code));
  return null;
}
