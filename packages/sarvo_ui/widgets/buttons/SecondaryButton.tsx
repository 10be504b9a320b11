import { useColorTheme } from '../../themes/ColorTheme.tsx';
import { type ButtonProps, PillButton } from './PillButton.tsx';

/** The outlined button beside or under the primary one. Fills the width it is given. */
export function SecondaryButton(props: ButtonProps) {
  const colors = useColorTheme();
  const isDisabled = props.onPressed === undefined;
  return (
    <PillButton
      {...props}
      fill={colors.white}
      pressedFill={colors.highlight}
      border={isDisabled ? colors.grey6 : colors.primary}
      textColor={isDisabled ? colors.textSecondary : colors.textBrand}
      spinnerColor={colors.primary}
    />
  );
}
