/*
 * Shows a row whose header opens a grey panel below it. A press runs `toggle`, which changes
 * `isExpanded` and tells the owner; the new state turns the arrow over and lets `AnimatedClipRect`
 * unroll the panel. An effect waits until the panel is unrolled and then scrolls the row into
 * view. The link stands between header and panel, outside both, so a tap on it doesn't toggle the
 * row.
 */
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Pressable, StyleSheet, View, type ViewInstance } from 'react-native';
import { scrollIntoView } from '../inputs/scrollIntoView';
import { useColorTheme } from '../themes/ColorTheme.tsx';
import { argb } from '../themes/colors.ts';
import { spacing } from '../themes/layout.ts';
import { AnimatedClipRect } from '../widgets/animation/AnimatedClipRect.tsx';
import type { ChipTheme } from '../widgets/chips/SimpleChip.tsx';
import { SarvoIcon } from '../widgets/icons/SarvoIcon.tsx';
import { SarvoText } from '../widgets/text/SarvoText.tsx';
import { RowValue } from './RowValue.tsx';
import { rowStyles } from './rowStyles.ts';

interface ListItemRowExpandableProps {
  readonly title: string;
  readonly subtitle?: string | undefined;
  readonly value?: string | undefined;
  readonly strikeThrough?: boolean | undefined;
  readonly chipText?: string | undefined;
  readonly chipTheme?: ChipTheme | undefined;
  /** Stays below the title, whether the row is open or not. */
  readonly link?: ReactNode;
  /** With `detailValue`, what the open row tells. */
  readonly detailLabel?: string | undefined;
  /**
   * Label and value are not looked at when `expandedContent` is given.
   */
  readonly detailValue?: string | undefined;
  /** Stands in for label and value. */
  readonly expandedContent?: ReactNode;
  /**
   * Gets the state after the tap: `true` when the row opens.
   */
  readonly onToggle?: ((isExpanded: boolean) => void) | undefined;
}

/** A row that opens to show more of itself. */
export function ListItemRowExpandable({
  title,
  subtitle,
  value,
  strikeThrough,
  chipText,
  chipTheme,
  link,
  detailLabel,
  detailValue,
  expandedContent,
  onToggle,
}: ListItemRowExpandableProps) {
  // A row starts closed, and its owner can hear of the state but not set it.
  const [isExpanded, setIsExpanded] = useState(false);
  const { textSecondary, backgroundGreyDark } = useColorTheme();
  // Points at the box around header, link and panel, so that scrolling takes in the opened part
  // and not just the header.
  const row = useRef<ViewInstance>(null);
  const toggle = () => {
    // Both calls read `isExpanded` from the same draw, as setting state doesn't change it at once.
    // From a closed row, both get `true`.
    setIsExpanded(!isExpanded);
    onToggle?.(!isExpanded);
  };
  // Runs for opening only; a row that closes leaves the page where it is.
  useEffect(() => {
    if (!isExpanded) return undefined;
    // The last row of a page opens below it.
    const timer = setTimeout(() => row.current && scrollIntoView(row.current, 'nearest'), unrollTime);
    // A row closed again or taken away within the 500 ms must not scroll the page afterwards.
    return () => clearTimeout(timer);
  }, [isExpanded]);
  return (
    <View ref={row}>
      <Pressable role="button" aria-expanded={isExpanded} onPress={toggle} style={styles.header}>
        <View style={[rowStyles.texts, styles.texts]}>
          <SarvoText.subtitle2>{title}</SarvoText.subtitle2>
          {subtitle ? (
            <SarvoText.body3 color={textSecondary} style={rowStyles.below}>
              {subtitle}
            </SarvoText.body3>
          ) : null}
        </View>
        <RowValue {...{ value, strikeThrough, chipText, chipTheme }} />
        <View style={styles.arrow}>
          <SarvoIcon
            name={isExpanded ? 'chevron_up_outline' : 'chevron_down_outline'}
            color={black}
            testID="__listItemRowExpandableArrow__"
          />
        </View>
      </Pressable>
      {link}
      <AnimatedClipRect open={isExpanded} duration={unrollTime}>
        <View
          style={[styles.content, { backgroundColor: backgroundGreyDark }]}
          testID="__listItemRowExpandableExpandedContent__"
        >
          {expandedContent ?? (
            <View style={styles.detail}>
              <SarvoText.body2>{detailLabel}</SarvoText.body2>
              <SarvoText.body2 textAlign="right" style={styles.detailValue}>
                {detailValue}
              </SarvoText.body2>
            </View>
          )}
        </View>
      </AnimatedClipRect>
    </View>
  );
}

/**
 * Fixed, so the arrow doesn't follow the colour theme as the subtitle and the panel do.
 */
const black = argb(0xff000000);
/**
 * Shared by the animation and the scroll timer. If the timer ran out sooner, the row would be
 * measured while still growing, and its lower part could stay out of sight.
 */
const unrollTime = 500;

/**
 * `flexShrink` lets a long detail value wrap beside its label; by default React Native doesn't
 * shrink it and it would run out of the row.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', padding: spacing.m },
  texts: { marginRight: spacing.s },
  arrow: { marginLeft: spacing.s },
  content: { paddingHorizontal: spacing.xl, paddingVertical: 12 },
  detail: { flexDirection: 'row', justifyContent: 'space-between', gap: spacing.m },
  detailValue: { flexShrink: 1 },
});
