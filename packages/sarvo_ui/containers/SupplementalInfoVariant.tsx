/*
 * Shows a nested choice: title, text and optional extra content, then a radio, all under a line
 * that parts it from what stands above. The row is a `WideTap`, and both it and the radio hand
 * `value` to the same `onChanged`; the chosen value stays with the caller. Its group is
 * independent of the surrounding card's, so the two can even use different value types.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SarvoRadio } from '../inputs/selection/SarvoRadio.tsx';
import { spacing } from '../themes/layout.ts';
import { usePlatformTheme } from '../themes/PlatformTheme.tsx';
import { SarvoText } from '../widgets/text/SarvoText.tsx';
import { WideTap } from './WideTap.tsx';

interface SupplementalInfoVariantProps<T> {
  readonly title: string;
  readonly text: string;
  readonly trailingContent?: ReactNode;
  readonly value: T;
  readonly groupValue: T | undefined;
  /**
   * Required, unlike the card's: a variant has no disabled form.
   */
  readonly onChanged: (value: T) => void;
  readonly testID?: string | undefined;
}

/** A choice inside a `SingleSelectableContainer`. */
export function SupplementalInfoVariant<T>({
  title,
  text,
  trailingContent,
  value,
  groupValue,
  onChanged,
  testID,
}: SupplementalInfoVariantProps<T>) {
  const { dividerColor } = usePlatformTheme();
  return (
    <View style={[styles.variant, { borderColor: dividerColor }]}>
      <WideTap onTap={() => onChanged(value)} testID={testID} style={styles.row}>
        <View style={styles.texts}>
          <SarvoText.subtitle2 aria-hidden>{title}</SarvoText.subtitle2>
          <SarvoText.caption2>{text}</SarvoText.caption2>
          {trailingContent}
        </View>
        <SarvoRadio value={value} groupValue={groupValue} onChanged={onChanged} aria-label={title} />
      </WideTap>
    </View>
  );
}

const styles = StyleSheet.create({
  variant: { marginTop: spacing.m, paddingTop: spacing.s, borderTopWidth: 1 },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s },
  texts: { flex: 1, gap: spacing.s, paddingTop: spacing.xs },
});
