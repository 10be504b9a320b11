/*
 * Draws one dot for each page and lays two invisible press areas over the row, the left for the
 * page before and the right for the one after. It keeps no state: a press only hands the wanted
 * index to `onTurn`, and the dots change once the parent passes another `current`.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { useColorTheme } from '../themes/ColorTheme.tsx';
import { touchSize } from '../themes/layout.ts';
import { ownColors } from '../themes/ownColors.ts';
import { useControlNames } from '../utils/useControlNames.ts';

interface PageDotsProps {
  readonly count: number;
  readonly current: number;
  readonly onTurn: (page: number) => void;
}

/**
 * The carousel also lifts its mouse arrows by this much, so that they are centred on the pages
 * alone.
 */
export const pageDotsHeight = 24;

/** Shows where the customer is; its halves turn the pages for those who can't swipe. */
export function PageDots({ count, current, onTurn }: PageDotsProps) {
  const names = useControlNames();
  const { primary, grey4 } = useColorTheme();
  const turn = (label: string, next: number) => {
    // A half without a page to turn to stays in place but is disabled, so `onTurn` gets only
    // indexes from 0 to count - 1. With 3 pages and `current` at 2, next would be 3 and can't be
    // pressed.
    const isEnd = next < 0 || next >= count;
    return (
      <Pressable
        role="button"
        aria-label={label}
        aria-disabled={isEnd}
        disabled={isEnd}
        onPress={() => onTurn(next)}
        style={styles.half}
      />
    );
  };
  return (
    <View style={styles.row}>
      {Array.from({ length: count }, (_, index) => (
        <View
          key={String(index)}
          style={[styles.dot, { backgroundColor: index === current ? primary : grey4 }]}
        />
      ))}
      <View style={styles.halves}>
        {turn(names.previous, current - 1)}
        {turn(names.next, current + 1)}
      </View>
    </View>
  );
}

const size = 8;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    height: pageDotsHeight,
  },
  dot: { ...ownColors, width: size, height: size, borderRadius: size / 2 },
  // The rest of a finger's room is taken from below, so that the page keeps its own.
  halves: { ...StyleSheet.absoluteFill, bottom: pageDotsHeight - touchSize, flexDirection: 'row' },
  half: { flex: 1 },
});
