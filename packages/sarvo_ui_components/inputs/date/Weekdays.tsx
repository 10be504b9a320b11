/*
 * Draws the row of short weekday names above a month's days. The names are kept Monday first; the
 * row is rotated by lead and each name is then looked up in the translations. Lead means the same
 * as in weeksOf, so both must get the same value or names and days stand in different columns.
 */
import { StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { SarvoText } from 'sarvo_ui';
import { L10nSarvoUiComponents } from '../../l10n/L10nSarvoUiComponents.ts';
import type { WeekLead } from './calendar.ts';

const weekdays = [
  'mondayShort',
  'tuesdayShort',
  'wednesdayShort',
  'thursdayShort',
  'fridayShort',
  'saturdayShort',
  'sundayShort',
] as const;

/**
 * With lead 0 the first slice is empty and Monday stays first. With lead 1 it is slice(6), just
 * Sunday, followed by Monday to Saturday.
 */
export function Weekdays({ lead = 0 }: { readonly lead?: WeekLead }) {
  const l10n = useL10n(L10nSarvoUiComponents);
  return (
    <View style={styles.row}>
      {[...weekdays.slice(7 - lead), ...weekdays.slice(0, 7 - lead)].map((weekday) => (
        <View key={weekday} style={styles.cell}>
          <SarvoText.subtitle2>{l10n[weekday]}</SarvoText.subtitle2>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  cell: { flex: 1, height: 40, alignItems: 'center', justifyContent: 'center' },
});
