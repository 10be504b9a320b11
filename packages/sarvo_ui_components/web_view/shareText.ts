import { Share } from 'react-native';
import { showSarvoToast } from 'sarvo_ui';
import { L10nSarvoUiComponents } from '../l10n/L10nSarvoUiComponents.ts';

/** Browsers that can't share copy the text instead. */
export async function shareText(message: string): Promise<void> {
  try {
    await Share.share({ message });
  } catch (error) {
    const wasClosed = error instanceof Error && error.name === 'AbortError';
    if (!wasClosed) await copyText(message);
  }
}

export async function copyText(text: string): Promise<void> {
  const { setStringAsync } = await import('expo-clipboard');
  const isSuccess = await setStringAsync(text).catch(() => false);
  showSarvoToast({ isSuccess, message: isSuccess ? L10nSarvoUiComponents.copiedToClipboard : undefined });
}
