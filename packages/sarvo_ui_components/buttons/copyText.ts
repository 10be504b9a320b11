import { showToast } from 'sarvo_ui';
import { L10nSarvoUi } from 'sarvo_ui/texts';
import { L10nSarvoUiComponents } from '../l10n/L10nSarvoUiComponents.ts';

/** Puts a text on the clipboard, and says so. A browser may refuse. Android and its keyboards show no secret there. */
export async function copyText(text: string, isSecret = false): Promise<void> {
  const { setStringAsync } = await import('expo-clipboard');
  const isCopied = await setStringAsync(text, { android: { isSensitive: isSecret } }).catch(() => false);
  if (isCopied) showToast(L10nSarvoUiComponents.copiedToClipboard);
  else showToast(L10nSarvoUi.updatedFailed, { isFailure: true });
}
