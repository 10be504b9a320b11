import { type Color, TappableIcon, useColorTheme, useControlNames } from 'sarvo_ui';
import { copyText } from './copyText.ts';

interface CopyButtonProps {
  /** What is copied, in words. */
  readonly label: string;
  readonly text: string;
  /** The phone shows nowhere what was copied. */
  readonly isSecret?: boolean;
  /** That of links when left out. */
  readonly color?: Color;
  readonly onPressed?: () => void;
}

/** Puts a text on the clipboard, and says so. For the end of a row. */
export function CopyButton({ label, text, isSecret, color, onPressed }: CopyButtonProps) {
  const names = useControlNames();
  const { primary } = useColorTheme();
  const copy = () => {
    onPressed?.();
    void copyText(text, isSecret);
  };
  return (
    <TappableIcon
      name="copy_outline"
      color={color ?? primary}
      label={`${names.copy}: ${label}`}
      onPress={copy}
    />
  );
}
