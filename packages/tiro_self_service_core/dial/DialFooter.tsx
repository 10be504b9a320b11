import { useEntry } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { HorizontalButtonsLayout, PrimaryButton, SecondaryButton } from 'sarvo_ui';
import { L10nTiroSelfService } from '../l10n/L10nTiroSelfService.ts';

interface DialFooterProps {
  /** Left out where the amount can't be paid. */
  readonly onPay: (() => void) | undefined;
  readonly onPostpone: () => void;
  readonly testID: string;
}

/** The customer pays what the dial says, or leaves it for another day. */
export function DialFooter({ onPay, onPostpone, testID }: DialFooterProps) {
  const l10n = useL10n(L10nTiroSelfService);
  const { close } = useEntry();
  const postpone = () => {
    onPostpone();
    close();
  };
  return (
    <HorizontalButtonsLayout
      primaryButton={<PrimaryButton text={l10n.payNow} onPressed={onPay} testID={testID} />}
      secondaryButton={<SecondaryButton text={l10n.speedometerPayLater} onPressed={postpone} />}
    />
  );
}
