/*
 * Draws a box with a header that can be pressed to open or close the content below it. Whether it
 * is open is the box's own state; the caller can neither set it nor hear of it.
 */
import { type ReactNode, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { AnimatedClipRect, SarvoIcon, spacing, useColorTheme } from 'sarvo_ui';

interface FilterPanelProps {
  readonly header: ReactNode;
  readonly children: ReactNode;
}

/** A white box that opens to show its content. */
export function FilterPanel({ header, children }: FilterPanelProps) {
  // Starts closed, and survives redraws with new children, so ticking an entry inside doesn't
  // close the box.
  const [isOpen, setIsOpen] = useState(false);
  const { white } = useColorTheme();
  // The content is handed to AnimatedClipRect in both states, and only its open prop changes.
  return (
    <View style={[styles.box, { backgroundColor: white }]}>
      <Pressable
        role="button"
        aria-expanded={isOpen}
        onPress={() => setIsOpen(!isOpen)}
        style={styles.header}
      >
        <View style={styles.title}>{header}</View>
        <SarvoIcon name={isOpen ? 'chevron_up_outline' : 'chevron_down_outline'} />
      </Pressable>
      <AnimatedClipRect open={isOpen}>
        <View style={styles.body}>{children}</View>
      </AnimatedClipRect>
    </View>
  );
}

/**
 * The title takes the width that is left, which puts the arrow at the end of the row, and wraps
 * when label and count don't fit on one line.
 */
const styles = StyleSheet.create({
  box: { paddingHorizontal: spacing.m, paddingVertical: spacing.s },
  header: { flexDirection: 'row', alignItems: 'center', gap: spacing.s, minHeight: 48 },
  title: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', gap: spacing.xs },
  body: { paddingHorizontal: spacing.s },
});
