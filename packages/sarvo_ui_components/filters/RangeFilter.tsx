/*
 * Shows a range with its two values written above a slider. While a thumb moves, the slider writes
 * to a local copy, which the texts follow; the caller hears of it once the thumb is let go. New
 * values from the caller replace the local copy.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type FilterId, formatPrice, Price } from 'sarvo_shared_core';
import { SarvoText, spacing, useColorTheme, useOwnerUpdate } from 'sarvo_ui';
import type { Range } from './Range.ts';
import { RangeSlider } from './RangeSlider.tsx';

interface RangeFilterProps {
  /** The whole range. */
  readonly bounds: Range;
  /** What is chosen of it. */
  readonly values: Range;
  /** Told of the new choice once a thumb has been let go. */
  readonly onChanged: (values: Range) => void;
  readonly label: string;
  readonly id: FilterId;
}

/** A slider with two thumbs, and what they stand at. */
export function RangeFilter(props: RangeFilterProps) {
  const { bounds, values, onChanged, label, id } = props;
  const { white } = useColorTheme();
  // Where the thumbs are now, which may be ahead of the caller's values during a drag.
  const [current, setCurrent] = useState(values);
  // Compared by number, since FilterGroup makes a new values object on each draw; by identity, a
  // redraw during a drag would throw the thumbs back. If the caller keeps its old numbers after a
  // change, nothing differs and the thumbs stay where they were let go.
  useOwnerUpdate(props, (previous) => {
    if (previous.values.start !== values.start || previous.values.end !== values.end) setCurrent(values);
  });
  // Only the text is rounded: 12.6 reads "13", while the caller still gets 12.6. The filter whose
  // id is "prices" is written as a price.
  const format = (value: number) =>
    String(id) === 'prices' ? formatPrice(Price(value, 'totalCost', 'cash')) : String(Math.round(value));
  return (
    <View style={[styles.box, { backgroundColor: white }]}>
      <SarvoText.body3 style={styles.label} testID="__rangeFilterHeader__">
        {label}
      </SarvoText.body3>
      <View style={styles.values}>
        <SarvoText.body2 testID="__rangeFilterStartLabel__">{format(current.start)}</SarvoText.body2>
        <SarvoText.body2 testID="__rangeFilterEndLabel__">{format(current.end)}</SarvoText.body2>
      </View>
      <RangeSlider
        bounds={bounds}
        values={current}
        label={label}
        format={format}
        onChanged={setCurrent}
        onChangeEnd={onChanged}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { paddingBottom: spacing.s },
  label: { paddingHorizontal: spacing.m, paddingTop: spacing.m, paddingBottom: spacing.s },
  values: { flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: spacing.m },
});
