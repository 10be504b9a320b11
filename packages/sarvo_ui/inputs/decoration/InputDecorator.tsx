import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { spacing } from '../../themes/layout.ts';
import { BoxInset } from './BoxInset.ts';
import { FloatingLabel } from './FloatingLabel.tsx';
import type { InputDecoration } from './InputDecoration.ts';
import { NotchedOutline } from './NotchedOutline.tsx';

interface InputDecoratorProps {
  readonly decoration: InputDecoration;
  /** It shows something. */
  readonly isFilled: boolean;
  readonly hasFocus?: boolean;
  /** The box is a button that is named by what it shows, not a text field with a name. */
  readonly isButton?: boolean;
  readonly children: ReactNode;
}

/** The box around a field's text: outline, label and what stands before and after the text. */
export function InputDecorator({
  decoration,
  isFilled,
  hasFocus = false,
  isButton = false,
  children,
}: InputDecoratorProps) {
  const { label, labelColor, borderColor, prefix, suffix, trailing } = decoration;
  // The resting label takes the place of everything but the trailing icon.
  const isFloating = isFilled || hasFocus || label === undefined;
  return (
    <View style={styles.box}>
      <NotchedOutline color={borderColor} label={isFloating ? label : undefined} />
      {label !== undefined && (
        <FloatingLabel
          color={labelColor}
          isFloating={isFloating}
          isOverText={isFilled}
          hasTrailing={trailing !== undefined}
          isRead={isButton}
        >
          {label}
        </FloatingLabel>
      )}
      {isFloating && prefix}
      <BoxInset value={spacing.m}>{children}</BoxInset>
      {isFloating && suffix}
      {trailing}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    width: '100%',
    minHeight: 52,
    paddingHorizontal: spacing.m,
  },
});
