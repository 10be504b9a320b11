/*
 * Puts together the look of a field with hidden text: label, state colours and an eye button at
 * its end. Nothing here remembers whether the text is visible. A tap only calls onToggle, and the
 * caller has to build the decoration again with the other isVisible.
 */
import { useL10n } from 'sarvo_l10n';
import { L10nSarvoUi } from '../../l10n/L10nSarvoUi.ts';
import { useColorTheme } from '../../themes/ColorTheme.tsx';
import type { ColorThemeData } from '../../themes/ColorThemeData.ts';
import { TappableIcon } from '../../widgets/icons/TappableIcon.tsx';
import type { InputDecoration } from './InputDecoration.ts';
import { inputColors } from './inputColors.ts';

interface SecureNumberOptions {
  readonly hasFocus: boolean;
  readonly isError: boolean;
  readonly isVisible: boolean;
  readonly labelText: string;
  readonly onToggle: () => void;
}

export const SarvoInputDecoration = {
  /** A field whose text is hidden until its eye is tapped. */
  secureNumber(colors: ColorThemeData, options: SecureNumberOptions): InputDecoration {
    // This is a plain function without hooks, so the caller hands in the colours; EyeButton is a
    // component and reads the theme itself.
    const { hasFocus, isError, isVisible, labelText, onToggle } = options;
    return {
      label: labelText,
      ...inputColors(colors, { hasFocus, isError }),
      trailing: <EyeButton isVisible={isVisible} onToggle={onToggle} />,
    };
  },
};

function EyeButton({ isVisible, onToggle }: Pick<SecureNumberOptions, 'isVisible' | 'onToggle'>) {
  const { grey2 } = useColorTheme();
  const l10n = useL10n(L10nSarvoUi);
  // Icon and label name what a tap will do, not the current state: visible text gets the
  // crossed-out eye.
  return (
    <TappableIcon
      name={isVisible ? 'eye_off_outline' : 'eye_outline'}
      testID={isVisible ? '__inputEyeOfIcon__' : '__inputEyeIcon__'}
      label={isVisible ? l10n.hidePassword : l10n.showPassword}
      color={grey2}
      onPress={onToggle}
    />
  );
}
