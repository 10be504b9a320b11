/*
 * A text button without padding, so that its words line up with the texts above it, labelled with
 * a translated default when `text` is undefined.
 */
import { useL10n } from 'sarvo_l10n';
import { TertiaryButton } from 'sarvo_ui';
import { L10nSarvoUiComponents } from '../l10n/L10nSarvoUiComponents.ts';

interface LearnMoreButtonProps {
  /**
   * An empty string is kept as it is and does not bring in the default.
   */
  readonly text: string | undefined;
  readonly onPressed: (() => void) | undefined;
  readonly testID: string;
}

export function LearnMoreButton({ text, onPressed, testID }: LearnMoreButtonProps) {
  const l10n = useL10n(L10nSarvoUiComponents);
  return (
    <TertiaryButton
      text={text ?? l10n.learnMore}
      onPressed={onPressed}
      padding={{ paddingHorizontal: 0, paddingVertical: 0 }}
      testID={testID}
    />
  );
}
