import type { ReactNode } from 'react';
import { type EntryHandle, type SarvoNavigator, useEntry } from 'sarvo_core';
import { BottomSheet } from './BottomSheet.tsx';

interface BottomSheetOptions {
  /** Lets the sheet grow with its content until just below the top of the screen. */
  readonly isScrollControlled?: boolean;
  /** What the sheet is about, for screen readers; its whole text when left out. */
  readonly label?: string;
  /** Whether a tap beside the sheet closes it, too. */
  readonly dismissible?: boolean;
}

/** Opens a sheet over the current screen; gives what it was closed with, or nothing when it was dismissed. */
export function showSarvoBottomSheet<R>(
  navigator: SarvoNavigator,
  builder: (sheet: EntryHandle) => ReactNode,
  options: BottomSheetOptions = {},
): Promise<R | undefined> {
  // The sheet slides by itself, so that the darkened screen behind it only fades.
  return navigator.showDialog<R>(() => <SheetPage builder={builder} {...options} />, { name: 'sheet' });
}

interface SheetPageProps extends BottomSheetOptions {
  readonly builder: (sheet: EntryHandle) => ReactNode;
}

function SheetPage({ builder, isScrollControlled = true, label, dismissible = true }: SheetPageProps) {
  const sheet = useEntry();
  const dismiss = () => {
    const mayLeave = sheet.entry.mayLeave();
    if (mayLeave) sheet.close();
    return mayLeave;
  };
  return (
    <BottomSheet
      heightShare={isScrollControlled ? 1 : 9 / 16}
      label={label}
      onDismiss={dismiss}
      onTapBeside={dismissible ? dismiss : undefined}
    >
      {builder(sheet)}
    </BottomSheet>
  );
}
