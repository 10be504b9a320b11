/*
 * Turns label and value pairs into list items, and makes those with an onTap pressable, with an
 * arrow to show it.
 */
import type { ReactNode } from 'react';
import { Pressable } from 'react-native';
import { ExtendedInfoListItem, SarvoIcon } from 'sarvo_ui';

/** What has no value is not shown. `onTap` tells more about it. */
export type InfoRow = readonly [label: string, value: string | undefined, onTap?: () => void];

/** For a `Section`. */
export const infoRows = (rows: readonly InfoRow[]): ReactNode =>
  rows.map(([label, value, onTap], index) => {
    // Taken from the full list, left-out rows included, so a row keeps its key when one above it
    // gains or loses its value.
    const key = String(index);
    // An empty string is still a value and keeps its row.
    if (value === undefined) return null;
    if (!onTap) return <ExtendedInfoListItem key={key} title={label} value={value} />;
    const arrow = <SarvoIcon name="chevron_forward_outline" size={16} />;
    return (
      <Pressable key={key} role="button" onPress={onTap}>
        <ExtendedInfoListItem title={label} value={value} iconButton={arrow} />
      </Pressable>
    );
  });
