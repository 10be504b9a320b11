/*
 * Shows a failure toast, after fetching its texts on demand and awaiting them.
 */
import { Messages } from 'sarvo_l10n';
import { showToast } from 'sarvo_ui/frame';

export async function tellLinkProblem(): Promise<void> {
  const { L10nTiroUi } = await import('tiro_ui/texts');
  await Messages.ready();
  showToast(L10nTiroUi.deeplinkCantResolve, { isFailure: true });
}
