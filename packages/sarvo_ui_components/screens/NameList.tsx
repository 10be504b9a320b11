/*
 * Draws a list of rows of equal height, with a column of initial letters beside it. Scrolling
 * turns the offset into the index of the top row, from which the highlighted letter follows;
 * pressing a letter goes the other way, to the first row that has it. Both ways use `itsLetters`,
 * which runs parallel to `items`. The caller must give the items in order of name, as nothing is
 * sorted here and the letters appear in the order of the rows.
 */
import { useCallback, useRef, useState } from 'react';
import {
  type FlatList,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Pressable,
  StyleSheet,
  View,
} from 'react-native';
import { SarvoList, SarvoText, spacing, useColorTheme, useIsLowWindow } from 'sarvo_ui';
import { StickyFooterShadow } from '../scaffold/StickyFooterShadow.tsx';

/**
 * The row's style, the list and `follow` have to agree on this, or the highlighted letter drifts
 * away from the row at the top.
 */
const rowHeight = 45;

interface NameListProps<T> {
  /** By name. */
  readonly items: readonly T[];
  readonly nameOf: (item: T) => string;
  readonly onSelect: (item: T) => void;
}

/**
 * NFD splits an accent from its letter, so "Ánh" comes under A. "Đ" has no such split and remains
 * a letter of its own. An empty name gives an empty letter.
 */
const letterOf = (name: string) => name.normalize('NFD').charAt(0).toUpperCase();

/** Things by their names, and beside them the letters that lead to each part of the list. */
export function NameList<T>({ items, nameOf, onSelect }: NameListProps<T>) {
  const { grey7 } = useColorTheme();
  const list = useRef<FlatList<T>>(null);
  // There, nobody could hit one.
  const hasLetters = !useIsLowWindow();
  // An index and not an offset, so scrolling within the same row changes no state.
  const [top, setTop] = useState(0);
  const itsLetters = items.map((item) => letterOf(nameOf(item)));
  // A `Set` keeps the order of first appearance, and makes the letters unique enough to be keys.
  const letters = [...new Set(itsLetters)];
  // A search can shorten the list while `top` is still large: with 20 and three items left, this
  // reads index 2. An empty list gives `undefined`.
  const current = itsLetters[Math.min(top, items.length - 1)];

  // Keeps its identity while scrolling updates `top`, so the list is not handed a new way to draw
  // its rows each time.
  const drawItem = useCallback(
    (item: T) => (
      <Pressable
        role="button"
        onPress={() => onSelect(item)}
        style={[styles.item, { borderBottomColor: grey7 }]}
      >
        <SarvoText.body1 maxLines={2}>{nameOf(item)}</SarvoText.body1>
      </Pressable>
    ),
    [grey7, nameOf, onSelect],
  );
  // An offset of 100 gives row 2 (2.2), and 115 gives row 3 (2.6). The offset is negative while
  // iOS bounces at the top, hence the lower limit.
  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    setTop(Math.max(0, Math.round(nativeEvent.contentOffset.y / rowHeight)));
  // `indexOf` finds the first row of the letter. It can't miss, because the letters shown are
  // taken from the same array.
  const goTo = (letter: string) =>
    list.current?.scrollToIndex({ index: itsLetters.indexOf(letter), animated: false });
  // The index in the row's key tells apart two items of the same name.
  return (
    <View style={styles.row}>
      <StickyFooterShadow
        list={
          <SarvoList
            ref={list}
            data={items}
            keyExtractor={(item, index) => `${index} ${nameOf(item)}`}
            renderItem={drawItem}
            rowHeight={rowHeight}
            onScroll={follow}
            keyboardShouldPersistTaps="handled"
          />
        }
      />
      {hasLetters && (
        <View style={styles.letters}>
          {letters.map((letter) => (
            <Letter
              key={letter}
              letter={letter}
              isCurrent={letter === current}
              onPress={() => goTo(letter)}
            />
          ))}
        </View>
      )}
    </View>
  );
}

interface LetterProps {
  readonly letter: string;
  /**
   * Shown by colour and, for screen readers, by `aria-current`.
   */
  readonly isCurrent: boolean;
  readonly onPress: () => void;
}

function Letter({ letter, isCurrent, onPress }: LetterProps) {
  const { primary, textSecondary } = useColorTheme();
  return (
    <Pressable
      role="button"
      aria-label={letter}
      aria-current={isCurrent}
      onPress={onPress}
      style={styles.letter}
    >
      <SarvoText.caption1 color={isCurrent ? primary : textSecondary}>{letter}</SarvoText.caption1>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row' },
  item: {
    height: rowHeight,
    justifyContent: 'center',
    paddingHorizontal: spacing.m,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  letters: { width: 32, justifyContent: 'center' },
  // As high as a short screen allows with the whole alphabet.
  letter: { flexShrink: 1, flexBasis: 28, alignItems: 'center', justifyContent: 'center' },
});
