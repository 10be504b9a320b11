/*
 * Lays the choices over the field that opened them, within the window's margins, and scrolls to
 * the chosen one if it is far down. A tap on a row closes the entry with that item, a tap beside
 * the menu closes it with nothing, and whoever opened the entry tells the two apart by that.
 */
import { useRef } from 'react';
import {
  Pressable,
  ScrollView,
  type ScrollViewInstance,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';
import { useEntry } from 'sarvo_core';
import { useColorTheme } from '../../themes/ColorTheme.tsx';
import { radius, spacing, touchSize } from '../../themes/layout.ts';
import { ToggleArea } from '../selection/ToggleArea.tsx';
import { type DropdownItem, DropdownItemText } from './DropdownItem.tsx';

interface Anchor {
  readonly x: number;
  readonly y: number;
  readonly width: number;
  readonly height: number;
}

interface DropdownMenuProps<T> {
  readonly label: string;
  readonly items: readonly DropdownItem<T>[];
  readonly value: T | undefined;
  /** Where the field stands on the screen: the menu opens over it. */
  readonly anchor: Anchor;
}

/**
 * Height, scroll offset and the rows' least height all count on this one number; a row that grows
 * taller puts the first two off.
 */
const rowHeight = touchSize + spacing.xs;

/** The choices of a dropdown, as an entry of the navigator that closes with the chosen item. */
export function DropdownMenu<T>({ label, items, value, anchor }: DropdownMenuProps<T>) {
  const { close } = useEntry();
  const colors = useColorTheme();
  const window = useWindowDimensions();
  const list = useRef<ScrollViewInstance>(null);

  const room = window.height - 2 * spacing.xl;
  const height = Math.min(items.length * rowHeight + 2 * spacing.s, room);
  // With a margin of 24, a window of 800 and a menu of 300, a field at 600 gets its menu at 476,
  // so that it ends above the lower margin. `height` never exceeds `room`, so both margins can be
  // kept.
  const top = Math.max(spacing.xl, Math.min(anchor.y, window.height - spacing.xl - height));
  // -1 if no item has the value: no row is checked then, and nothing is scrolled.
  const chosen = items.findIndex((item) => item.value === value);
  // Leaves two rows in view above the chosen one: index 5 scrolls by three rows.
  const showChosen = () => list.current?.scrollTo({ y: (chosen - 2) * rowHeight, animated: false });

  return (
    <View style={StyleSheet.absoluteFill}>
      <Pressable style={StyleSheet.absoluteFill} aria-hidden tabIndex={-1} onPress={() => close()} />
      <View
        style={[styles.menu, { top, height, left: anchor.x, width: anchor.width }]}
        onLayout={chosen > 2 ? showChosen : undefined}
      >
        <ScrollView
          ref={list}
          role="radiogroup"
          aria-label={label}
          style={[styles.list, { backgroundColor: colors.surface }]}
          contentContainerStyle={styles.rows}
        >
          {items.map((item, index) => (
            <ToggleArea
              key={index}
              role="radio"
              isChecked={index === chosen}
              onPress={() => {
                // Runs while the menu is still open, so before the field's `onChanged`.
                item.onTap?.();
                close(item);
              }}
              style={[styles.row, index === chosen && { backgroundColor: colors.backgroundGrey }]}
            >
              <DropdownItemText>{item.child}</DropdownItemText>
            </ToggleArea>
          ))}
        </ScrollView>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  menu: { position: 'absolute', borderRadius: radius.s, boxShadow: '0px 4px 16px #00000040' },
  list: { borderRadius: radius.s },
  rows: { paddingVertical: spacing.s },
  row: { minHeight: rowHeight, justifyContent: 'center', paddingHorizontal: spacing.m },
});
