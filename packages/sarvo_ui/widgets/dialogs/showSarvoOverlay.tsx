import type { ReactElement, ReactNode } from 'react';
import type { TextStyle } from 'react-native';
import { type EntryHandle, type SarvoNavigator, useEntry } from 'sarvo_core';
import { ModalPage } from './ModalPage.tsx';
import { SarvoOverlay } from './SarvoOverlay.tsx';

/** Draws a button of the dialog; `dialog.close(result)` closes it. */
type DialogButtonBuilder = (dialog: EntryHandle) => ReactElement;

interface OverlayOptions {
  readonly title?: string;
  readonly titleAlign?: TextStyle['textAlign'];
  readonly body?: ReactNode;
  readonly secondaryButtonBuilder?: DialogButtonBuilder | undefined;
  readonly tertiaryButtonBuilder?: DialogButtonBuilder | undefined;
  /** Whether Back and a tap beside the dialog close it. */
  readonly dismissible?: boolean | undefined;
  readonly testID?: string;
  /** Tells it from others on the navigator's stack. */
  readonly name?: string;
}

interface OverlayPageProps extends OverlayOptions {
  readonly primaryButtonBuilder: DialogButtonBuilder;
}

/** Asks or tells something in a dialog; gives what its button closed it with, or nothing when it was dismissed. */
export function showSarvoOverlay<R>(
  navigator: SarvoNavigator,
  primaryButtonBuilder: DialogButtonBuilder,
  { name = 'dialog', ...options }: OverlayOptions = {},
): Promise<R | undefined> {
  return navigator.showDialog<R>(
    () => <OverlayPage primaryButtonBuilder={primaryButtonBuilder} {...options} />,
    { name },
  );
}

function OverlayPage({
  primaryButtonBuilder,
  secondaryButtonBuilder,
  tertiaryButtonBuilder,
  dismissible = true,
  ...card
}: OverlayPageProps) {
  const dialog = useEntry();
  const primaryButton = primaryButtonBuilder(dialog);
  return (
    <ModalPage isDismissible={dismissible} label={card.title}>
      <SarvoOverlay
        {...card}
        primaryButton={primaryButton}
        secondaryButton={secondaryButtonBuilder?.(dialog)}
        tertiaryButton={tertiaryButtonBuilder?.(dialog)}
      />
    </ModalPage>
  );
}
