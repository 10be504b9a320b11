/*
 * Shows the chosen item and, when pressed, opens the menu over itself and waits for its answer.
 * The field keeps no choice of its own: it reports the new value, and shows it once the owner
 * passes it back as `value`. Position, menu and answer follow each other in one callback, since
 * the place on the screen is known only after measuring.
 */
import { useId, useRef } from 'react';
import { Pressable, StyleSheet, View, type ViewInstance } from 'react-native';
import { useNavigator } from 'sarvo_core';
import { useColorTheme } from '../../themes/ColorTheme.tsx';
import { spacing } from '../../themes/layout.ts';
import { SarvoIcon } from '../../widgets/icons/SarvoIcon.tsx';
import { SarvoPadding } from '../../widgets/padding/SarvoPadding.tsx';
import { InputDecorator } from '../decoration/InputDecorator.tsx';
import { InputHelpText } from '../decoration/InputHelpText.tsx';
import { inputColors } from '../decoration/inputColors.ts';
import { selectView } from '../forms/ErrorGuide.ts';
import { type DropdownItem, DropdownItemText } from './DropdownItem.tsx';
import { DropdownMenu } from './DropdownMenu.tsx';

interface InputDropdownProps<T> {
  readonly label: string;
  readonly items: readonly DropdownItem<T>[];
  /**
   * A value that no item has leaves the field empty, as `undefined` does unless an item has that
   * value.
   */
  readonly value?: T | undefined;
  /** Without it the field only shows its value. */
  readonly onChanged?: ((value: T) => void) | undefined;
  /** The menu has the focus. Whoever has chosen there has left the field. */
  readonly onFocusChanged?: (state: { readonly hasFocus: false }) => void;
  readonly helpText?: string;
  readonly isError?: boolean;
  readonly testID?: string | undefined;
}

/** Above the outline, in which the label stands: the ring of the focus goes around both. */
const labelRoom = spacing.s;

/** A field whose value is chosen from a menu. */
export function InputDropdown<T>(props: InputDropdownProps<T>) {
  const { label, items, value, onChanged, onFocusChanged, helpText = '', isError = false, testID } = props;
  const colors = useColorTheme();
  const navigator = useNavigator();
  const helpId = useId();
  const field = useRef<ViewInstance>(null);
  // If two items share a value the first one counts, here as in the menu.
  const chosen = items.find((item) => item.value === value);

  const open = () => {
    field.current?.measureInWindow(async (x, y, width, height) => {
      // The measured box includes the padding for the label, which the menu must not cover. With a
      // `labelRoom` of 8, a box at 100 that is 64 high gives an anchor at 108 that is 56 high.
      const anchor = { x, y: y + labelRoom, width, height: height - labelRoom };
      // Label, items and value are those of the render in which the field was pressed; later props
      // don't reach an open menu.
      const menu = () => <DropdownMenu label={label} items={items} value={value} anchor={anchor} />;
      const item = await navigator.showDialog<DropdownItem<T>>(menu, { name: 'dropdown' });
      // Closed without a choice, so neither callback runs. The item is tested and not its value,
      // because 0, false or an empty text can be chosen too.
      if (!item) return;
      // Also called when the item that was already chosen is tapped again. The value goes out
      // before the focus is reported lost, so whoever checks the field on leaving it has been told
      // the new value.
      onChanged?.(item.value);
      onFocusChanged?.({ hasFocus: false });
    });
  };

  // Without `onChanged` the press is disabled as well, not just the colours.
  const isEnabled = onChanged !== undefined;
  const { labelColor, borderColor } = inputColors(colors, { isError, hasFocus: false, enabled: isEnabled });
  return (
    <SarvoPadding value={spacing.m} left right>
      <View style={styles.box}>
        <Pressable
          ref={field}
          testID={testID}
          role="button"
          aria-haspopup="dialog"
          aria-describedby={helpText === '' ? undefined : helpId}
          disabled={!isEnabled}
          onPress={open}
          style={styles.field}
        >
          <InputDecorator
            isFilled={chosen !== undefined}
            isButton
            decoration={{
              label,
              labelColor,
              borderColor,
              trailing: <SarvoIcon name="chevron_down_outline" color={colors.grey2} />,
            }}
          >
            <View style={styles.value}>{chosen && <DropdownItemText>{chosen.child}</DropdownItemText>}</View>
          </InputDecorator>
        </Pressable>
        <InputHelpText
          id={helpId}
          text={helpText}
          isError={isError}
          onSelectField={() => selectView(field.current)}
        />
      </View>
    </SarvoPadding>
  );
}

const styles = StyleSheet.create({
  box: { width: '100%', paddingBottom: spacing.m },
  field: { paddingTop: labelRoom, marginTop: -labelRoom },
  value: { flex: 1 },
});
