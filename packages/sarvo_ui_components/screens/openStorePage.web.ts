import type { AppForceUpdateScreenArguments } from './AppForceUpdateScreenArguments.ts';

/** In the browser the newest app is the one that loads next. */
export async function openStorePage(_arguments: AppForceUpdateScreenArguments): Promise<void> {
  window.location.reload();
}
