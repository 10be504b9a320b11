/*
 * Draws one dot per page and lays two unseen buttons over them, left for back and right for next.
 * It keeps no state: the current page comes in as a prop, and a tap only asks the owner for
 * another.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { touchSize, useColorTheme } from 'sarvo_ui';
import { L10nTiroOnboarding } from 'tiro_onboarding_core/parts';

interface PageDotsProps {
  readonly count: number;
  readonly page: number;
  /**
   * Gets the page to go to, within 0 and count - 1, as the button is disabled otherwise.
   */
  readonly onTurn: (page: number) => void;
}

/** Shows where the customer is; its halves turn the pages for those who can't swipe. */
export function PageDots({ count, page, onTurn }: PageDotsProps) {
  const l10n = useL10n(L10nTiroOnboarding);
  const { primary, grey4 } = useColorTheme();
  // With 4 pages, next is 4 on the last page and -1 on the first; both are out of range, so that
  // half is disabled.
  const turn = (label: string, next: number) => {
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
          style={[styles.dot, { backgroundColor: index === page ? primary : grey4 }]}
        />
      ))}
      <View style={styles.halves}>
        {turn(l10n.onboardingPackageBack, page - 1)}
        {turn(l10n.onboardingPackageNext, page + 1)}
      </View>
    </View>
  );
}

const size = 8;
/**
 * The halves start at this height less touchSize: a touchSize of 44 would give -20, which is 20
 * above the row.
 */
const height = 24;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 2, height },
  dot: { width: size, height: size, borderRadius: size / 2 },
  halves: {
    ...StyleSheet.absoluteFill,
    // The rest of a finger's room is taken from the text above, which nobody taps.
    top: height - touchSize,
    flexDirection: 'row',
  },
  half: { flex: 1 },
});
