import { useRef } from 'react';
import { ScrollView, type ScrollViewInstance, StyleSheet, View } from 'react-native';
import { SarvoText, spacing, ToggleArea, useColorTheme } from 'sarvo_ui';
import { PickHeader } from './PickHeader.tsx';

interface Chip {
  readonly label: string;
  readonly isMarked: boolean;
  /** It is today's month or year. */
  readonly isNow: boolean;
  readonly onPress: () => void;
}

interface PickChipsProps {
  readonly title: string;
  readonly chips: readonly Chip[];
  readonly onBack: () => void;
  readonly testID: string;
}

const chipHeight = 40;
const perRow = 3;

/** Months or years to choose from, with the marked one in view. */
export function PickChips({ title, chips, onBack, testID }: PickChipsProps) {
  const colors = useColorTheme();
  const list = useRef<ScrollViewInstance>(null);
  const markedRow = Math.floor(chips.findIndex((chip) => chip.isMarked) / perRow);
  const showMarked = () => {
    const y = (markedRow - 2) * (chipHeight + spacing.m);
    if (y > 0) list.current?.scrollTo({ y, animated: false });
  };
  return (
    <View style={styles.box} testID={testID}>
      <PickHeader title={title} onBack={onBack} />
      <ScrollView
        ref={list}
        role="radiogroup"
        aria-label={title}
        onContentSizeChange={showMarked}
        contentContainerStyle={styles.chips}
      >
        {chips.map(({ label, isMarked, isNow, onPress }) => {
          const color = isMarked ? colors.textInverse : isNow ? colors.textBrand : colors.textPrimary;
          const look = {
            backgroundColor: isMarked ? colors.primary : colors.white,
            borderColor: isMarked ? colors.primary : colors.grey7,
          };
          return (
            <ToggleArea
              key={label}
              role="radio"
              label={label}
              isChecked={isMarked}
              onPress={onPress}
              style={[styles.chip, look]}
            >
              <SarvoText.body2 color={color}>{label}</SarvoText.body2>
            </ToggleArea>
          );
        })}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flex: 1 },
  chips: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: spacing.s,
    rowGap: spacing.m,
    padding: spacing.m,
  },
  chip: {
    width: 90,
    height: chipHeight,
    borderWidth: 2,
    borderRadius: chipHeight / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
