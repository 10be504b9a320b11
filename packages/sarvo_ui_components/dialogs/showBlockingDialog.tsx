import type { ReactNode } from 'react';
import { type EntryHandle, type SarvoNavigator, useEntry } from 'sarvo_core';
import { ModalPage } from 'sarvo_ui';

interface BlockingDialogOptions {
  /** Whether Back and a tap beside the dialog close it. */
  readonly barrierDismissible?: boolean;
}

/** Shows any widget as a dialog; gives what it was closed with, or nothing when it was dismissed. */
export function showBlockingDialog<R>(
  navigator: SarvoNavigator,
  builder: (dialog: EntryHandle) => ReactNode,
  { barrierDismissible = true }: BlockingDialogOptions = {},
): Promise<R | undefined> {
  return navigator.showDialog<R>(() => <DialogPage builder={builder} isDismissible={barrierDismissible} />);
}

interface DialogPageProps {
  readonly builder: (dialog: EntryHandle) => ReactNode;
  readonly isDismissible: boolean;
}

function DialogPage({ builder, isDismissible }: DialogPageProps) {
  const dialog = useEntry();
  return <ModalPage isDismissible={isDismissible}>{builder(dialog)}</ModalPage>;
}
