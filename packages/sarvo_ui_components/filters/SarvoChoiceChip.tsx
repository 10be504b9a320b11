import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SarvoFilterChip, spacing } from 'sarvo_ui';

interface ChipFilterData {
  readonly id: string;
  readonly label: string;
}

interface SarvoChoiceChipProps {
  readonly chips: readonly ChipFilterData[];
  /** Told of the chosen chip on every tap, also on one that is chosen already. */
  readonly onSelected: (chosen: readonly [ChipFilterData]) => void;
  readonly testID?: string | undefined;
}

/** Chips of which one is chosen at a time, none at first. */
export function SarvoChoiceChip({ chips, onSelected, testID }: SarvoChoiceChipProps) {
  const [chosenId, setChosenId] = useState<string>();
  return (
    <View style={styles.chips} testID={testID}>
      {chips.map((chip) => (
        <SarvoFilterChip
          key={chip.id}
          label={chip.label}
          isSelected={chip.id === chosenId}
          onSelected={() => {
            setChosenId(chip.id);
            onSelected([chip]);
          }}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', columnGap: spacing.s, rowGap: spacing.m },
});
