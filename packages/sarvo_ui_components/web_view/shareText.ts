import { Share } from 'react-native';
import { copyText } from '../buttons/copyText.ts';

/** `AbortError`: the customer chose nothing. `InvalidStateError`: after a double tap, the choice is open already. */
const needNoCopy = ['AbortError', 'InvalidStateError'];

/** Browsers that can't share copy the text instead. */
export async function shareText(message: string): Promise<void> {
  try {
    await Share.share({ message });
  } catch (error) {
    if (!(error instanceof Error && needNoCopy.includes(error.name))) await copyText(message);
  }
}
