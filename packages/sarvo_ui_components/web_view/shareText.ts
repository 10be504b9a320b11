import { Share } from 'react-native';
import { copyText } from '../buttons/copyText.ts';

/** Browsers that can't share copy the text instead. */
export async function shareText(message: string): Promise<void> {
  try {
    await Share.share({ message });
  } catch (error) {
    const wasClosed = error instanceof Error && error.name === 'AbortError';
    if (!wasClosed) await copyText(message);
  }
}
