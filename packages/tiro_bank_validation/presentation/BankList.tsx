/*
 * Draws banks in rows of one fixed height next to a column of letters. Scrolling sets top, from
 * which the current letter follows; pressing a letter scrolls to the first bank that has it. Both
 * ways need the banks sorted by name, or the letters would not follow the list.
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
import { SarvoList, SarvoText, spacing, useColorTheme } from 'sarvo_ui';
import type { BankInfoModel } from '../domain/Bank.ts';

/**
 * Used by the row style, by the list and by follow. If a row were drawn in another height, the
 * marked letter would drift away from the bank on top.
 */
const rowHeight = 45;

interface BankListProps {
  /** By name. */
  readonly banks: readonly BankInfoModel[];
  readonly onSelect: (bank: BankInfoModel) => void;
}

/**
 * NFD splits an accent from its letter, so 'Ánh' falls under 'A'. 'Đ' has no such parts and stays
 * a letter of its own.
 */
const letterOf = ({ bankName }: BankInfoModel) => bankName.normalize('NFD').charAt(0).toUpperCase();

/** The banks, and beside them the letters that lead to each part of the list. */
export function BankList({ banks, onSelect }: BankListProps) {
  const { grey7 } = useColorTheme();
  const list = useRef<FlatList<BankInfoModel>>(null);
  const [top, setTop] = useState(0);
  // A Set keeps the order of first appearance, so the letters stand in the order of the list.
  const letters = [...new Set(banks.map(letterOf))];
  // The list can become shorter than the last scroll position, hence the cap. With no banks the
  // index is -1, and both topBank and current are undefined.
  const topBank = banks[Math.min(top, banks.length - 1)];
  const current = topBank && letterOf(topBank);

  // Scrolling renders this component again through setTop. A stable function spares the list a new
  // renderItem each time.
  const drawBank = useCallback(
    (bank: BankInfoModel) => (
      <Pressable
        role="button"
        onPress={() => onSelect(bank)}
        style={[styles.bank, { borderBottomColor: grey7 }]}
      >
        <SarvoText.body1 overflow="ellipsis">{bank.bankName}</SarvoText.body1>
      </Pressable>
    ),
    [grey7, onSelect],
  );
  // An offset of 100 gives 100 / 45 = 2.2, so row 2; at 70 more than half of row 1 is gone, and
  // row 2 counts as well. Pulling the list beyond its start gives a negative offset, which counts
  // as 0.
  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    setTop(Math.max(0, Math.round(nativeEvent.contentOffset.y / rowHeight)));
  const goTo = (letter: string) => {
    // The letters come from these same banks, so an index is always found.
    const index = banks.findIndex((bank) => letterOf(bank) === letter);
    list.current?.scrollToIndex({ index, animated: false });
  };
  return (
    <View style={styles.row}>
      <SarvoList
        ref={list}
        data={banks}
        keyExtractor={({ bankCode, bankName }) => `${bankCode} ${bankName}`}
        renderItem={drawBank}
        rowHeight={rowHeight}
        onScroll={follow}
        scrollEventThrottle={50}
        keyboardShouldPersistTaps="handled"
      />
      <View style={styles.letters}>
        {letters.map((letter) => (
          <Letter key={letter} letter={letter} isCurrent={letter === current} onPress={() => goTo(letter)} />
        ))}
      </View>
    </View>
  );
}

interface LetterProps {
  readonly letter: string;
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
  bank: {
    height: rowHeight,
    justifyContent: 'center',
    paddingHorizontal: spacing.m,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  letters: { width: 32, justifyContent: 'center' },
  // As high as a short screen allows with the whole alphabet.
  letter: { flexShrink: 1, flexBasis: 28, alignItems: 'center', justifyContent: 'center' },
});
