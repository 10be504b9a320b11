import { useColorTheme } from '../../themes/ColorTheme.tsx';
import { type ButtonProps, PillButton } from './PillButton.tsx';

/** The call to action of a screen or dialog. Fills the width it is given. */
export function PrimaryButton(props: ButtonProps) {
  const colors = useColorTheme();
  const isDisabled = props.onPressed === undefined;
  return (
    <PillButton
      {...props}
      fill={isDisabled && !props.isLoading ? colors.grey6 : colors.primary}
      pressedFill={colors.primaryDark}
      textColor={isDisabled ? colors.textSecondary : colors.textInverse}
      spinnerColor={colors.white}
    />
  );
}
