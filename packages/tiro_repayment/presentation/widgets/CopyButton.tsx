import type { ComponentProps } from 'react';
import { CopyButton as PlainCopyButton, showToast } from 'sarvo_ui';
import { L10nTiroRepayment } from '../../l10n/L10nTiroRepayment.ts';

/** Puts a text on the clipboard, and says so. */
export const CopyButton = (props: Omit<ComponentProps<typeof PlainCopyButton>, 'onCopied'>) => (
  <PlainCopyButton {...props} onCopied={() => showToast(L10nTiroRepayment.transactionDetailsCopySuccess)} />
);
