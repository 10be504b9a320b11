/*
 * Shows a titled list of chips that act as radio buttons, and scrolls to the marked one when the
 * list is laid out. The caller decides which chip is marked and what a press does; nothing is
 * remembered here. The chip size is shared by the styles and the scroll position, which have to
 * agree.
 */
import { useRef } from 'react';
import { ScrollView, type ScrollViewInstance, StyleSheet, View } from 'react-native';
import { type Color, ownColors, SarvoText, spacing, ToggleArea, useColorTheme } from 'sarvo_ui';
import { PickHeader } from './PickHeader.tsx';

interface Chip {
  /**
   * Also the React key, so no two chips in a list may have the same label.
   */
  readonly label: string;
  readonly isMarked: boolean;
  /** It is today's month or year. */
  readonly isNow: boolean;
  readonly onPress: () => void;
}

interface PickChipsProps {
  readonly title: string;
  readonly chips: readonly Chip[];
  /** Of those that are neither marked nor now. */
  readonly color: Color;
  readonly onBack: () => void;
  readonly testID: string;
}

const chip = { width: 90, height: 40 };

/** Months or years to choose from, with the marked one in view. */
export function PickChips({ title, chips, color: otherColor, onBack, testID }: PickChipsProps) {
  const colors = useColorTheme();
  const list = useRef<ScrollViewInstance>(null);
  const showMarked = (width: number) => {
    // Narrow phones have two in a row.
    const perRow = Math.floor((width - 2 * spacing.m + spacing.s) / (chip.width + spacing.s));
    // Without a marked chip the index is -1, the row comes out negative, and nothing scrolls.
    const markedRow = Math.floor(chips.findIndex(({ isMarked }) => isMarked) / perRow);
    // Leaves two rows in sight above the marked one. With three in a row, index 20 is in row 6, so
    // the list moves by four rows; rows 0 to 2 need no scrolling.
    const y = (markedRow - 2) * (chip.height + spacing.m);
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
          // Marked goes before now: a chip that is both has the inverse text, which suits its
          // filled background.
          const color = isMarked ? colors.textInverse : isNow ? colors.textBrand : otherColor;
          const look = {
            backgroundColor: isMarked ? colors.primary : colors.white,
            borderColor: isMarked ? colors.primary : colors.grey4,
          };
          return (
            <ToggleArea
              key={label}
              role="radio"
              label={label}
              isChecked={isMarked}
              onPress={onPress}
              style={[styles.chip, look, isMarked && ownColors]}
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
    ...chip,
    borderWidth: 2,
    borderRadius: chip.height / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
