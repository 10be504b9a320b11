import { useColorTheme } from '../../themes/ColorTheme.tsx';
import { spacing } from '../../themes/layout.ts';
import { SarvoPadding } from '../../widgets/padding/SarvoPadding.tsx';
import { SarvoText } from '../../widgets/text/SarvoText.tsx';

interface InputHelpTextProps {
  readonly text: string;
  readonly isError?: boolean;
  readonly isVerified?: boolean;
  /** The id by which the field refers to its help. */
  readonly id?: string;
}

/** The line under a field. */
export function InputHelpText({ text, isError = false, isVerified = false, id }: InputHelpTextProps) {
  const { textError, textSuccess, textSecondary } = useColorTheme();
  if (text === '') return null;
  const color = isError ? textError : isVerified ? textSuccess : textSecondary;
  return (
    <SarvoPadding value={spacing.m} left right>
      <SarvoPadding value={spacing.xs} top>
        <SarvoText.caption2 nativeID={id} color={color} aria-live={isError ? 'polite' : 'off'}>
          {text}
        </SarvoText.caption2>
      </SarvoPadding>
    </SarvoPadding>
  );
}
