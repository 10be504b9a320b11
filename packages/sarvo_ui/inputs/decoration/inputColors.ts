/*
 * Picks a field's outline and label colours, with an error before focus and focus before the idle
 * look.
 */
import type { ColorThemeData } from '../../themes/ColorThemeData.ts';
import type { InputDecoration } from './InputDecoration.ts';

interface InputState {
  readonly isError?: boolean;
  readonly hasFocus: boolean;
  readonly isVerified?: boolean;
  readonly enabled?: boolean;
}

/** The colours of a field's outline and label by its state. */
export function inputColors(
  colors: ColorThemeData,
  { isError = false, hasFocus, isVerified = false, enabled = true }: InputState,
): Pick<InputDecoration, 'borderColor' | 'labelColor'> {
  const plain = enabled ? colors.grey4 : colors.grey6;
  const idle = isVerified ? colors.textSuccess : plain;
  const active = isError ? colors.error : hasFocus ? colors.info : idle;
  const label = isError ? colors.textError : hasFocus ? colors.textInfo : colors.textSecondary;
  // A disabled field keeps its idle outline even with an error or focus, while its label still
  // follows both.
  return { borderColor: enabled ? active : idle, labelColor: label };
}
