/*
 * Shows the month and the year in view as two buttons and hands a press on either to its own
 * callback. It keeps no state: when the parent passes another `month`, both texts follow. The live
 * region gets them as one text, since the month can also change without a press here.
 */
import { Pressable, StyleSheet } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { monthName } from 'sarvo_shared_core';
import { LiveRegion, SarvoIcon, SarvoText, spacing, touchSize, useColorTheme } from 'sarvo_ui';
import type { Temporal } from 'temporal-polyfill';
import { L10nSarvoUiComponents } from '../../l10n/L10nSarvoUiComponents.ts';

interface CalendarHeaderProps {
  /**
   * Only its month and year are read, so any day of the month will do.
   */
  readonly month: Temporal.PlainDate;
  readonly onMonth: () => void;
  readonly onYear: () => void;
}

/** The month and the year in view; each opens its list. */
export function CalendarHeader({ month, onMonth, onYear }: CalendarHeaderProps) {
  const l10n = useL10n(L10nSarvoUiComponents);
  return (
    <LiveRegion text={`${monthName(month)} ${month.year}`} style={styles.header}>
      <Part text={monthName(month)} label={l10n.selectMonth} onPress={onMonth} />
      <Part text={String(month.year)} label={l10n.selectYear} onPress={onYear} />
    </LiveRegion>
  );
}

interface PartProps {
  readonly text: string;
  /**
   * Read out after the text but not shown, because "March" alone doesn't say what a press is for.
   */
  readonly label: string;
  readonly onPress: () => void;
}

function Part({ text, label, onPress }: PartProps) {
  const { textBrand } = useColorTheme();
  return (
    <Pressable role="button" aria-label={`${text}, ${label}`} onPress={onPress} style={styles.part}>
      <SarvoText.header6 color={textBrand}>{text}</SarvoText.header6>
      <SarvoIcon name="chevron_down_outline" />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  header: {
    height: 56,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.m,
  },
  part: { minHeight: touchSize, flexDirection: 'row', alignItems: 'center', gap: spacing.s },
});
