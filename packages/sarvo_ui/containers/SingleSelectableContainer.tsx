/*
 * Draws one option of a radio group as a bordered card. It keeps no selection itself: the caller
 * passes `groupValue` and hears of a choice through `onChanged`. With `showRadio` a radio beside
 * the texts is the control; without it the whole row becomes a `ToggleArea` in the radio role. A
 * `WideTap` surrounds either form, so a tap on the padding chooses too, and `extendVariant` sits
 * inside it, below the row.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SarvoRadio } from '../inputs/selection/SarvoRadio.tsx';
import { ToggleArea } from '../inputs/selection/ToggleArea.tsx';
import { useColorTheme } from '../themes/ColorTheme.tsx';
import { radius, spacing } from '../themes/layout.ts';
import { SarvoText } from '../widgets/text/SarvoText.tsx';
import { WideTap } from './WideTap.tsx';

interface SingleSelectableContainerProps<T> {
  readonly title: string;
  readonly subtitle?: string | undefined;
  readonly leading?: ReactNode;
  /** What this card stands for. */
  readonly value: T;
  /** What is chosen in its group. */
  readonly groupValue: T | undefined;
  readonly onChanged?: ((value: T) => void) | undefined;
  readonly showRadio: boolean;
  /** `SupplementalInfoVariant`s: the choices that come with this one. */
  readonly extendVariant?: ReactNode;
  readonly isDisabled?: boolean;
  readonly testID?: string | undefined;
}

/** A card for one value of a group; the chosen one has a blue border. */
export function SingleSelectableContainer<T>({
  title,
  subtitle,
  leading,
  value,
  groupValue,
  onChanged,
  showRadio,
  extendVariant,
  isDisabled = false,
  testID,
}: SingleSelectableContainerProps<T>) {
  const { white, info, grey4, textSecondary } = useColorTheme();
  // Strict equality: an object counts as chosen only if the group holds the very same instance,
  // not an equal copy.
  const isSelected = value === groupValue;
  // Switches off the card, the row and the radio in one place; a card without `onChanged` ends up
  // just as inert.
  const change = isDisabled ? undefined : onChanged;
  // Stays undefined when there is nothing to call, so the tap areas get no handler instead of an
  // empty one.
  const select = change && (() => change(value));
  const border = { backgroundColor: white, borderColor: isSelected ? info : grey4 };
  const content = (
    <>
      <View style={styles.leading}>{leading}</View>
      <View style={styles.texts}>
        {/* The radio has the same name. */}
        <SarvoText.subtitle2 aria-hidden={showRadio} style={styles.title}>
          {title}
        </SarvoText.subtitle2>
        {subtitle ? (
          <SarvoText.body2 color={textSecondary} style={styles.subtitle}>
            {subtitle}
          </SarvoText.body2>
        ) : null}
      </View>
    </>
  );
  // With a subtitle the texts can grow taller than the leading box, so the row lines up at the
  // top, not the middle.
  const row = [styles.row, subtitle ? styles.top : null];
  return (
    <WideTap onTap={select} testID={testID} style={[styles.card, border]}>
      {showRadio ? (
        <View style={row}>
          {content}
          <SarvoRadio value={value} groupValue={groupValue} onChanged={change} aria-label={title} />
        </View>
      ) : (
        <ToggleArea role="radio" isChecked={isSelected} label={undefined} onPress={select} style={row}>
          {content}
        </ToggleArea>
      )}
      {extendVariant}
    </WideTap>
  );
}

const styles = StyleSheet.create({
  card: { padding: spacing.m, borderWidth: 1, borderRadius: radius.m },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s },
  top: { alignItems: 'flex-start' },
  leading: { width: 32, height: 32, alignItems: 'center', justifyContent: 'center' },
  texts: { flex: 1 },
  title: { paddingLeft: spacing.s },
  subtitle: { paddingHorizontal: spacing.s, marginTop: spacing.xs },
});
