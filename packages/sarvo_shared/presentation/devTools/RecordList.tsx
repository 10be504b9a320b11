/*
 * Draws records as a list of header rows that open to show their details. The HTTP inspector and
 * the log console both turn their data into this one shape, so neither needs a list of its own.
 */
import { FlatList } from 'react-native';
import { ExpansionHeaderRow, ListDivider, SarvoPadding, SarvoText, spacing } from 'sarvo_ui';
import { StickyFooterShadow } from 'sarvo_ui_components';

interface ShownRecord {
  /**
   * Must be unique in the list and stay with its record between updates, or React would match an
   * opened row to another record.
   */
  readonly key: string;
  readonly title: string;
  /** Shown once the record is opened. */
  readonly details: string;
}

/** What the app has done lately, for testers. */
export function RecordList({ records }: { readonly records: readonly ShownRecord[] }) {
  return (
    <StickyFooterShadow
      list={
        <FlatList
          data={records}
          keyExtractor={({ key }) => key}
          ItemSeparatorComponent={ListDivider}
          renderItem={({ item }) => (
            <ExpansionHeaderRow title={item.title}>
              <SarvoPadding value={spacing.m} left right bottom>
                <SarvoText.caption2>{item.details}</SarvoText.caption2>
              </SarvoPadding>
            </ExpansionHeaderRow>
          )}
        />
      }
    />
  );
}
